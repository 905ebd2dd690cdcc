/*
 * Checks the rules for an amount and the coin calculation, at their limits as well as in the plain
 * cases.
 */
import { coinsFor, refusalOf } from "./amount";

test.each([
  ["", 500, ""],
  ["0", 500, ""],
  ["2500", 9999, "2,000P 내로 입력해 주세요."],
  ["150", 500, "100P 단위로 입력해주세요."],
  ["300", 200, expect.stringContaining("부족합니다")],
  ["100", undefined, expect.stringContaining("부족합니다")],
  ["200", 200, undefined],
  ["2000", 2000, undefined],
])("%s of %s points", (text, availablePoint, refusal) => {
  // toEqual is needed here, as some expected values are stringContaining matchers, which toBe
  // would compare by identity.
  expect(refusalOf(text, availablePoint)).toEqual(refusal);
});

test("coins have six decimals, and none are promised without a price", () => {
  expect(coinsFor(3000, 125)).toBe("24.000000");
  expect(coinsFor(3000)).toBe("-");
  expect(coinsFor(3000, 0)).toBe("-");
});
