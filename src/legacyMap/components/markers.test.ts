/*
 * Checks which picture, kickboard count and caption offset a marker gets, and how kickboards and
 * places are grouped. Small builders make the least data a case needs, and each case overrides a
 * few fields. Pictures are looked up by name in the exported records and compared by identity. No
 * component is rendered; the tests call the plain functions behind the markers.
 */
import { icons } from "@/assets";
import type { MissionDto, PmDeviceRow, SlotRow } from "@/models";

import { getCentroids, getCountText, getLoneDevices, getOverview } from "../clustering";
import type { MapElementSpotGroup } from "../elements/types";
import { getClusterImage } from "./ClusteredSpotGroupMarker";
import { getMarkerImage as getDeviceImage } from "./DeviceMarker/getMarkerImage";
import * as devicePictures from "./DeviceMarker/markers";
import {
  countKickboards,
  getCaptionOffset,
  getMarkerImage,
  getMarkerOptions,
  type MarkerSituation,
  spotGroupMarkerImages,
} from "./SpotGroupMarker/getMarkerImage";

// Jest lifts this above the imports, so the modules under test load with an empty map module. That
// is enough as long as nothing here renders a Marker.
jest.mock("@/platform/map", () => ({}));

/**
 * A plain copy of the module's exports, so that pictures can be found by a string.
 */
const deviceMarkerImages: Record<string, unknown> = { ...devicePictures };

const board = (pmCompanyEnum: "xingxing" | "gbike" | "alpaca", activated = true): PmDeviceRow => ({
  id: 1,
  activated,
  pmCompany: { name: "", pmCompanyEnum },
});
/**
 * Slots get their place in the list as id and are enabled unless a case says otherwise, as slot is
 * spread last. The coordinates are strings here but numbers in spot, so both forms are exercised.
 */
const station = (...slots: Omit<SlotRow, "id">[]): MapElementSpotGroup => ({
  id: 1,
  spotGroupType: "stationOnly",
  lat: "37.5",
  lng: "127.1",
  spots: [{ spotSlots: slots.map((slot, id) => ({ id, slotStatus: "enable", ...slot })) }],
});
const spot: MapElementSpotGroup = { id: 2, spotGroupType: "virtualSpotOnly", lat: 37.5, lng: 127.1 };
/**
 * Requires its own fruit, so setting clear to true is enough to have it drawn as disabled.
 */
const farm: MapElementSpotGroup = {
  ...spot,
  fruit: "strawBerry",
  fruitCount: 2,
  requires: ["strawBerry"],
  clear: false,
};
/**
 * Enabled by default and marked shouldDockOut, which together bring the KICKBOARD sign.
 */
const charged = station({ shouldDockOut: true });
const on = { xingxing: true };
/**
 * Holds just the two fields that getMarkerOptions reads, hence the cast. A leftCount of 0 means
 * that the fruit is no longer wanted.
 */
const wanting = (leftCount: number, isGoAroundMissionSuccess = false) =>
  ({ goAroundMissionLeftFruits: [{ goods: "strawBerry", leftCount }], isGoAroundMissionSuccess }) as MissionDto;

// The names follow the order kind, GRAPE or NORMAL, sign, COUNTER, ACTIVE, DISABLED. The farm's
// two strawberries give VIRTUAL_NORMAL_STRAWBERRY_2, a fruitCount of 0 is drawn as 1, and 5 has no
// picture and falls back to VIRTUAL_NORMAL.
it.each<[string, Partial<MarkerSituation> & { spotGroup: MapElementSpotGroup }]>([
  ["STATION_NORMAL", { spotGroup: station() }],
  ["STATION_NORMAL", { spotGroup: station(), kickboardFilter: { xingxing: false } }],
  ["STATION_NORMAL_COUNTER", { spotGroup: station(), kickboardFilter: { playmoby: true } }],
  [
    "STATION_GRAPE_KICKBOARD_COUNTER_ACTIVE",
    { spotGroup: charged, kickboardFilter: on, hasPlantedGrapes: true, active: true },
  ],
  ["STATION_NORMAL", { spotGroup: charged, mapFilter: "GRAPE" }],
  ["STATION_NORMAL", { spotGroup: station({ shouldDockOut: true, slotStatus: "disable" }) }],
  ["VIRTUAL_NORMAL", { spotGroup: spot, kickboardFilter: on }],
  ["VIRTUAL_NORMAL", { spotGroup: farm, stats: wanting(1) }],
  ["VIRTUAL_NORMAL_STRAWBERRY_2", { spotGroup: farm, mapFilter: "GO_AROUND_TOWN", stats: wanting(1) }],
  [
    "VIRTUAL_NORMAL_STRAWBERRY_1",
    { spotGroup: { ...farm, fruitCount: 0 }, mapFilter: "GO_AROUND_TOWN", stats: wanting(1) },
  ],
  ["VIRTUAL_NORMAL", { spotGroup: farm, mapFilter: "GO_AROUND_TOWN", stats: wanting(0) }],
  ["VIRTUAL_NORMAL", { spotGroup: farm, mapFilter: "GO_AROUND_TOWN", stats: wanting(1, true) }],
  ["VIRTUAL_NORMAL", { spotGroup: farm, mapFilter: "GO_AROUND_TOWN" }],
  [
    "VIRTUAL_NORMAL_ACTIVE_DISABLED",
    { spotGroup: { ...farm, clear: true }, mapFilter: "GO_AROUND_TOWN", active: true },
  ],
  ["VIRTUAL_NORMAL", { spotGroup: { ...farm, clear: true, requires: [] }, mapFilter: "GO_AROUND_TOWN" }],
  // Without a picture of its own.
  ["VIRTUAL_NORMAL", { spotGroup: { ...farm, fruitCount: 5 }, mapFilter: "GO_AROUND_TOWN", stats: wanting(1) }],
])("a place is drawn as %s", (name, fields) => {
  // The defaults come first so that a case can replace them. A misspelt name can't pass: its
  // lookup gives undefined, while getMarkerImage falls back to a plain picture.
  const options = getMarkerOptions({ mapFilter: "ALL", kickboardFilter: {}, ...fields });
  expect(getMarkerImage(fields.spotGroup, options)).toBe(spotGroupMarkerImages[name]);
});

it("has a picture for every combination that can come up", () => {
  // The Set counts different pictures, so two names that share one would lower the number. Adding
  // or removing a drawing means changing these totals.
  expect(new Set(Object.values(spotGroupMarkerImages)).size).toBe(232);
  expect(new Set(Object.values(deviceMarkerImages)).size).toBe(12);
});

it("counts the kickboards of the chosen operators that can be taken", () => {
  // For xingxing the first two slots count, the second through shouldDockOut although it is not
  // activated; the third has neither. With gbike it is 3. The alpaca kickboard is activated but
  // gives 0, as only operators in kickboardFilters can be chosen, and the last slot holds no
  // kickboard.
  const spotGroup = station(
    { pmDevice: board("xingxing") },
    { pmDevice: board("xingxing", false), shouldDockOut: true },
    { pmDevice: board("xingxing", false) },
    { pmDevice: board("gbike") },
    { pmDevice: board("alpaca") },
    { shouldDockOut: true },
  );
  const count = (kickboardFilter: Record<string, boolean>) =>
    countKickboards({ spotGroup, mapFilter: "ALL", kickboardFilter });
  expect([count(on), count({ xingxing: true, gbike: true }), count({ alpaca: true })]).toEqual([2, 3, 0]);
});

// Starts from -67, goes to -83 when active, and a badge takes off another 10: -83 - 10 = -93.
// Under GO_AROUND_TOWN the fruit alone counts as a badge, even without stats.
it.each<[number, Partial<MarkerSituation>]>([
  [-67, {}],
  [-83, { active: true }],
  [-77, { spotGroup: charged }],
  [-93, { spotGroup: { ...station(), fruit: "apple" }, mapFilter: "GO_AROUND_TOWN", active: true }],
])("writes the count at %s", (offset, fields) =>
  expect(getCaptionOffset({ spotGroup: station(), mapFilter: "ALL", kickboardFilter: on, ...fields })).toBe(offset),
);

// An rxId alone gives PLUS, and together with isLowBatt PLUSPLUS. A device without any company is
// drawn from the XINGXING family, like one of alpaca.
it.each([
  ["XINGXING", { ...board("alpaca"), isLowBatt: true, rxId: "" }, false],
  ["XINGXING_PLUS", { ...board("alpaca"), rxId: "RX" }, false],
  ["XINGXING_ACTIVE", {}, true],
  ["GCOOTER_PLUSPLUS_ACTIVE", { ...board("gbike"), isLowBatt: true, rxId: "RX" }, true],
])("a kickboard is drawn as %s", (name, device, active) =>
  expect(getDeviceImage(device, active)).toBe(deviceMarkerImages[name]),
);

describe("groups", () => {
  // Passed straight to map, which hands over the index as id; the ids are then 0, 1, 2 and so on.
  const at = (longitude: number, id = 0) => ({ id, latitude: 37.5, longitude });
  // The south-west and north-east corners of the view. The western edge at 127.0999 is the one
  // that the groups below are laid across.
  const bounds = [
    { latitude: 37.4, longitude: 127.0999 },
    { latitude: 37.6, longitude: 127.2 },
  ];

  it("take four kickboards, also those beyond the edge, while their middle is in view", () => {
    const three = [127.1, 127.1001, 127.1002].map(at);
    expect(getCentroids(three, 16, bounds)).toEqual([]);
    expect(getLoneDevices(three, 16, bounds)).toHaveLength(3);
    // Two lie west of the edge and two inside, with their middle at 127.1, so they form one group
    // and none is left alone. Moved west by 0.0004 the middle is 127.0996, out of view, and the
    // group is gone.
    const across = [127.0997, 127.0998, 127.1002, 127.1003].map(at);
    expect(getCentroids(across, 16, bounds)).toEqual([expect.objectContaining({ id: 0, included: 4 })]);
    expect(getLoneDevices(across, 16, bounds)).toEqual([]);
    expect(
      getCentroids(
        across.map(({ longitude }) => at(longitude - 0.0004)),
        16,
        bounds,
      ),
    ).toEqual([]);
  });

  it("keep stations and shared spots apart from far away", () => {
    // All three places lie on the same point, so only their kind can keep them apart.
    const { spotGroups } = getOverview(
      { spotGroups: [spot, { ...spot, id: 3 }, station()], devices: [] },
      { zoomLevel: 12, bounds },
    );
    expect(spotGroups.map(({ type, count }) => [type, count])).toEqual([
      ["stationOnly", 1],
      ["virtualOnly", 2],
    ]);
  });

  // A group of one keeps the ordinary station picture, up to 9 takes the small cluster and 10 the
  // big one. Counts are rounded down to tens, so 57 reads 50+, and 250 is capped at 99+. The
  // second argument matters here only for exactly 10, which then loses its plus.
  it.each([
    [1, "1", "1", spotGroupMarkerImages.STATION_NORMAL],
    [9, "9", "9", icons.STATION_SPOT_GROUP_CLUSTER_SMALL],
    [10, "10+", "10", icons.STATION_SPOT_GROUP_CLUSTER_BIG],
    [57, "50+", "50+", icons.STATION_SPOT_GROUP_CLUSTER_BIG],
    [99, "90+", "90+", icons.STATION_SPOT_GROUP_CLUSTER_BIG],
    [250, "99+", "99+", icons.STATION_SPOT_GROUP_CLUSTER_BIG],
  ])("of %s are told in tens", (count, text, countedText, image) => {
    expect([getCountText(count), getCountText(count, 10)]).toEqual([text, countedText]);
    expect(getClusterImage({ type: "stationOnly", count })).toBe(image);
  });
});
