/*
 * Checks suggested names on both sides of the longest nick that fits uncut.
 */
import { SPOT_NAME_LIMIT, suggestedSpotName } from "./spotNames";

// The ending takes 5 of the 12 characters, which leaves 7 for the nick. Six give 11 and seven give
// exactly 12; eight are cut to 4 plus three dots, which is 12 again.
test("a suggested name fits its field, whatever its maker is called", () => {
  expect(suggestedSpotName("여의도산책러")).toBe("여의도산책러님의 스팟");
  expect(suggestedSpotName("일곱글자이름임")).toHaveLength(SPOT_NAME_LIMIT);
  expect(suggestedSpotName("여덟글자의이름임")).toBe("여덟글자...님의 스팟");
});
