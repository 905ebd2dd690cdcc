/*
 * Checks which picture and caption a marker gets, without drawing anything. Rows as the server's
 * types describe them go through build first, so the reading of a row is tested along with the
 * choice of its picture. The tables concentrate on cases where two conditions compete, such as a
 * gold event with a visit, or a pending spot with a gold level.
 */
import { goldmarkers, markers } from "@/assets";
import { build, MapElements } from "@/models";

import { getCheckInMissionClusterImage, getSpotClusterCaption } from "./ClusterMarker";
import { pictureOf as personalPictureOf } from "./PersonalSpotMarker";
import { pictureOf as sharedPictureOf } from "./SharedSpotMarker";
import { pictureOf as storePictureOf } from "./StoreSpotMarker";

// The marker components import the map, but the functions tested here don't need it; an empty
// module keeps the real one from loading.
jest.mock("@/platform/map", () => ({}));

const place = { id: 1, name: "공원", lat: 37.5, lng: 127, rewardAvailable: true };
/**
 * The event is always on; level 3 serves where the level doesn't matter.
 */
const gold = (goldLevel = 3) => ({ isGoldSpotEventOn: true, goldLevel });

// The rows with none_gray belong together: with a gold event the name loses its CHECKIN. Gold
// shows in the name for gray alone.
test.each([
  ["yellow", undefined, true, "PERSONAL_SPOT_POINT_ACTIVE"],
  ["none_gray", undefined, false, "PERSONAL_SPOT_WITHOUT_POINT_CHECKIN_INACTIVE"],
  ["none", undefined, false, "PERSONAL_SPOT_WITHOUT_POINT_INACTIVE"],
  ["yellow", gold(), false, "PERSONAL_SPOT_POINT_INACTIVE"],
  ["gray", gold(), true, "PERSONAL_SPOT_GOLD_POINT_CHECKIN_ACTIVE"],
  ["none_gray", gold(), false, "PERSONAL_SPOT_WITHOUT_POINT_INACTIVE"],
] as const)("an own spot that is %s, gold %j, selected %s: %s", (rewardStatus, goldSpot, isSelected, name) => {
  const spot = build(MapElements.PersonalSpot, { ...place, type: "personalSpot", rewardStatus, goldSpot });
  expect(personalPictureOf(spot, isSelected)).toBe(name);
});

describe("a shared spot", () => {
  // Starts from a visible, unvisited spot with points, so each case names just what differs.
  const spot = (row: Partial<MapElements.SharedSpotRow>) =>
    build(MapElements.SharedSpot, { ...place, type: "spotGroup", status: "visible", rewardStatus: "yellow", ...row });

  // Covers the one misspelt name, level 7 falling back to 1, and a requested spot whose picture
  // ignores gold, owner and selection.
  test.each([
    [{}, true, false, markers.SAHRED_SPOT_POINT_OWNER_INACTIVE],
    [{}, false, true, markers.SHARED_SPOT_POINT_ACTIVE],
    [{ rewardStatus: "none_gray" }, true, true, markers.SHARED_SPOT_WITHOUT_POINT_OWNER_CHECKIN_ACTIVE],
    [{ rewardStatus: "none" }, false, false, markers.SHARED_SPOT_WITHOUT_POINT_INACTIVE],
    [
      { goldSpot: gold(5), rewardStatus: "gray" },
      true,
      false,
      goldmarkers.SHARED_SPOT_GOLD_LEVEL5_POINT_CHECKIN_INACTIVE,
    ],
    [{ goldSpot: gold(7) }, false, true, goldmarkers.SHARED_SPOT_GOLD_LEVEL1_POINT_ACTIVE],
    [
      { goldSpot: gold(2), rewardStatus: "none_gray" },
      false,
      true,
      goldmarkers.SHARED_SPOT_GOLD_LEVEL2_WITHOUT_POINT_ACTIVE,
    ],
    [{ goldSpot: gold(), status: "request" }, true, true, markers.SHARED_SPOT_COMMING_SOON],
  ] as const)("%j, owned %s, selected %s", (row, isMine, isSelected, picture) => {
    // Compares the pictures themselves, as this function returns an entry of markers or
    // goldmarkers and not a name.
    expect(sharedPictureOf(spot(row), isMine, isSelected)).toBe(picture);
  });
});

// The none_gray row stands for the default branch; none is the one status that leads to BASIC.
test.each([
  ["none", true, false, "STORE_SPOT_BASIC_COUPON_INACTIVE"],
  ["none_gray", false, true, "STORE_SPOT_ACTIVE"],
  ["gray", true, false, "STORE_SPOT_COUPON_STAMP_RECEIVED_INACTIVE"],
  ["yellow_with_point", false, false, "STORE_SPOT_RECEIVABLE_INACTIVE"],
  ["gray_with_point", true, true, "STORE_SPOT_COUPON_RECEIVED_ACTIVE"],
] as const)("a store that is %s, with a coupon %s, selected %s: %s", (rewardStatus, existCoupon, isSelected, name) => {
  // The row says existCoupon while the picture's function reads hasCoupon, so the model's
  // translation is covered too.
  const store = build(MapElements.StoreSpot, { ...place, type: "store", rewardStatus, existCoupon });
  expect(storePictureOf(store, isSelected)).toBe(name);
});

test("clusters look by zoom, then by size", () => {
  // The zooms 9 and 9.5 lie on both sides of MAX_CLUSTER_ZOOM, and the counts 9, 99 and 150 fall
  // into the three sizes.
  const pictureAt = (zoom: number, count: number) => getCheckInMissionClusterImage({ zoom, type: "spotGroup", count });
  expect([pictureAt(9, 150), pictureAt(9.5, 150), pictureAt(12, 99), pictureAt(12, 9)]).toEqual([
    markers.SHARED_SPOT_MAX_CLUSTER,
    markers.SHARED_SPOT_CLUSTER,
    markers.SHARED_SPOT_CLUSTER_UNDER_100,
    markers.SHARED_SPOT_CLUSTER_UNDER_10,
  ]);
  // 99 is the last count written out.
  expect([99, 100].map((count) => getSpotClusterCaption(count).text)).toEqual(["99", "99+"]);
});
