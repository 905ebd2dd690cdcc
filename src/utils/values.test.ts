/*
 * Checks that just null and undefined count as having no value.
 */
import { checkPropsIsValid, toString } from "./values";

// Empty text and 0 pass, and an empty list of names holds trivially.
test.each([
  [["uri", "type"], true],
  [["size"], true],
  [["uri", "name"], false],
  [["uri", "missing"], false],
  [[], true],
])("a picture with %j: %s", (names, isValid) => {
  const picture: Record<string, unknown> = { uri: "file:///1.jpg", type: "", size: 0, name: null };
  expect(checkPropsIsValid(picture, names)).toBe(isValid);
});

test("only no value has no text", () => {
  expect([0, false, "", null, undefined].map(toString)).toEqual(["0", "false", "", undefined, undefined]);
});
