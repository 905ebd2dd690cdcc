/*
 * Checks `readParams` against pairs of raw and expected parameters, with the same kinds for every
 * pair.
 */
import { readParams } from "./readParams";

test.each([
  [
    { id: 7, spotId: "8", mine: false },
    { id: 7, spotId: 8, mine: false },
  ],
  [
    { isFromOutside: true, id: "7", mine: true },
    { isFromOutside: true, id: 7 },
  ],
  [{ id: "abc", spotId: "", targetPmId: null, previous: "More" }, { previous: "More" }],
  [{ spot: "[object Object]", address: { id: 1 } }, { address: { id: 1 } }],
  [
    { word: 123, pmId: 45 },
    { word: "123", pmId: "45" },
  ],
])("of %j a screen is given what it can use", (params, given) => {
  const kinds = { objects: ["spot", "address"], texts: ["word", "pmId"], internal: ["mine"] };
  // `toEqual` passes over keys that are undefined, so a refused id is simply left out of the
  // expected object.
  expect(readParams(params, kinds)).toEqual(given);
});
