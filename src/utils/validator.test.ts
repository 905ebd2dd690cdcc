/*
 * Runs the field rules and the licence formatter on typed texts, comparing the kind of result
 * rather than its message.
 */
import { formateDriversLicenseString, validator } from "./validator";

// An undefined type means that the validator returned null, as it does for a well-formed phone
// number or birthday. Banned nicknames are compared whole, so "Orvesta1" passes.
test.each([
  ["email", "a.b-c@mail.co.kr", "verified"],
  ["email", "a@mail", "error"],
  ["email", "a@mail.info", "error"],
  ["email", "a..b@mail.com", "error"],
  ["email", "", "plain"],
  ["nickname", "별이", "verified"],
  ["nickname", "별이abc12", "verified"],
  ["nickname", "별이abc1234", "error"],
  ["nickname", "ㅋㅋ", "error"],
  ["nickname", "별 이", "error"],
  ["nickname", "Orvesta", "error"],
  ["nickname", "Orvesta1", "verified"],
  ["phone", "010-123-4567", undefined],
  ["phone", "01212345678", "error"],
  ["birthday", "990101", undefined],
  ["birthday", "99010a", "error"],
] as const)("%s %j is %s", (kind, value, type) => {
  expect(validator(kind, value)?.type).toBe(type);
});

// The closing "!" forces a failed match, which would expose a pattern that backtracks heavily.
test("a long text that is no e-mail address is refused at once", () => {
  const start = Date.now();
  expect(validator("email", `${"a".repeat(50_000)}!`)?.type).toBe("error");
  expect(Date.now() - start).toBeLessThan(500);
});

// Digits past the twelfth are cut, and a trailing hyphen is dropped without regrouping the rest.
test.each([
  ["1", "1"],
  ["112", "11-2"],
  ["11-223", "11-22-3"],
  ["112233445566", "11-22-334455-66"],
  ["11223344556677", "11-22-334455-66"],
  ["11-22-", "11-22"],
  ["", ""],
])("the licence number %j reads %j", (typed, shown) => {
  expect(formateDriversLicenseString(typed)).toBe(shown);
});
