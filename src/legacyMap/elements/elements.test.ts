/** @jest-environment node */
import type { MissionRow, PmDeviceRow, SlotRow } from "@/models";

import { testService } from "../../../server/testing";
import { filterDevices } from "./devices";
import { deviceQueryOf, farmsOf, requestFarms, requestMapElements } from "./requests";
import { filterSpotGroups, type SpotGroupConditions } from "./spotGroups";
import type { GoAroundSpotGroupInfo, MapElementSpotGroup } from "./types";

/**
 * Has no activated field, since the conditions for places look only at whether a slot holds a
 * kickboard and whether that is to be taken out.
 */
const board: PmDeviceRow = { id: 9, pmCompany: { name: "씽씽", pmCompanyEnum: "xingxing" } };
/**
 * With a slot the place is a station of one spot, without one a virtual spot that has no spots at
 * all and so fails every condition on slots.
 */
const spotGroup = (id: number, slot?: Omit<SlotRow, "id">, storeType = "Normal"): MapElementSpotGroup => ({
  id,
  spotGroupType: slot ? "stationOnly" : "virtualSpotOnly",
  lat: 37,
  lng: 127,
  stores: [{ id: 1, storeType }],
  spots: slot && [{ spotSlots: [{ id: 1, ...slot }] }],
});
/**
 * Shares its id with the second place below, which is how filterSpotGroups joins a farm to its
 * place.
 */
const farm: GoAroundSpotGroupInfo = { id: 2, requires: ["apple"], fruit: "apple", fruitCount: 2, clear: false };

// Conditions add up: places 2 and 3 are premium, 3 and 6 have a free slot, so both together leave
// 3. Place 5 equals place 4 but for its disabled slot, which keeps it out of the benefit row.
it.each<[string, SpotGroupConditions, number[]]>([
  ["nothing", {}, [1, 2, 3, 4, 5, 6]],
  ["a premium store", { premiumSpot: true }, [2, 3]],
  ["a free slot that works", { mountableSpot: true }, [3, 6]],
  ["both", { premiumSpot: true, mountableSpot: true }, [3]],
  ["a charged kickboard in a slot that works", { benefitSpot: true }, [4]],
  ["a farm", { aroundSpot: true }, [2]],
])("a place may be asked for %s", (_, conditions, ids) => {
  const places = [
    spotGroup(1),
    spotGroup(2, undefined, "Premium"),
    spotGroup(3, { slotStatus: "enable" }, "Premium"),
    spotGroup(4, { slotStatus: "enable", pmDevice: board, shouldDockOut: true }),
    spotGroup(5, { slotStatus: "disable", pmDevice: board, shouldDockOut: true }),
    spotGroup(6, { slotStatus: "enable", pmDevice: undefined }),
  ];
  // The farm is passed in every row, so its fruit may show up only where aroundSpot asks for it.
  const shown = filterSpotGroups(places, [farm], conditions);
  expect(shown.map(({ id }) => id)).toEqual(ids);
  expect(shown.some(({ fruit }) => fruit === "apple")).toBe(!!conditions.aroundSpot);
});

describe("kickboards", () => {
  // All kickboards stand on longitude 127, so latitude alone decides which are in view.
  const device = (id: number, lat: number, rxId?: string) => ({
    id,
    rxId,
    pmServerDevice: { serial_number: `S${id}`, lat, lng: 127 },
  });
  // The operators are listed in another order than in kickboardFilters, so that a result in the
  // filter's order can't come from the input. Kickboard 4 has an empty rxId, which counts as no
  // module, and 7 has no server data and hence no place, so it is never shown.
  const infos = [
    { pmCompany: { name: "지쿠", pmCompanyEnum: "gbike" as const }, devices: [device(1, 37.5, "RX"), device(2, 37)] },
    {
      pmCompany: { name: "알파카", pmCompanyEnum: "alpaca" as const },
      devices: [device(3, 37.5, "RX"), device(4, 37.5, "")],
    },
    {
      pmCompany: { name: "씽씽", pmCompanyEnum: "xingxing" as const },
      devices: [device(5, 37.5), device(6, 39), { id: 7, pmServerDevice: undefined }],
    },
  ];
  // Two opposite corners, spanning latitudes 37 to 38 and longitudes 126 to 128. Kickboard 2 lies
  // on the southern edge at 37 and 6 beyond the northern one at 39, so both are out of view.
  const bounds = [
    { latitude: 38, longitude: 128 },
    { latitude: 37, longitude: 126 },
  ];
  // Alpaca is switched on in the first row and still left out, because kickboardFilters doesn't
  // list it. With rxDeviceOnly the switches are passed over, so its kickboard 3 appears, and the
  // order is that of the input.
  it.each([
    [
      "by operator in the order of the filter",
      { kickboardFilter: { gbike: true, xingxing: true, alpaca: true } },
      [5, 6, 1, 2],
    ],
    ["in view, without its edge", { kickboardFilter: { gbike: true, xingxing: true }, bounds }, [5, 1]],
    ["none with every switch off", { kickboardFilter: { gbike: false } }, []],
    ["with a module, of every operator", { kickboardFilter: {}, rxDeviceOnly: true, bounds }, [1, 3]],
  ])("are shown %s", (_, conditions, ids) => expect(filterDevices(infos, conditions).map(({ id }) => id)).toEqual(ids));

  // Asking for modules needs kickboards even with every switch off, hence withDevice without any
  // operator in the second row. In the third, playmoby is on but dropped from the query, and
  // xingxing is off.
  it.each([
    [false, {}, { withDevice: false, pmCompanyEnums: [] }],
    [true, { gbike: false }, { withDevice: true, pmCompanyEnums: [] }],
    [false, { gbike: true, playmoby: true, xingxing: false }, { withDevice: true, pmCompanyEnums: ["gbike"] }],
  ])("are asked for by the switches", (rxDeviceOnly, filter, query) =>
    expect(deviceQueryOf(rxDeviceOnly, filter)).toEqual(query),
  );
});

describe("farms", () => {
  // The goals carry different bonuses, 2 and 5, to show which one is used.
  const mission: MissionRow = {
    id: 41,
    key: "goAroundTown",
    eventFromDate: "2026-05-01T00:00:00.000Z",
    eventToDate: "2026-05-02T00:00:00.000Z",
    goAroundMissionAdditionalInfos: [
      { missionAcquireGoods: "apple", acquireNumber: 1, eventAdditionalAcquisition: 2 },
      { missionAcquireGoods: "banana", acquireNumber: 1, eventAdditionalAcquisition: 5 },
    ],
  };
  // A harvest is recorded at spot group 8 alone, so only that farm comes out as clear.
  const stats: MissionRow = {
    ...mission,
    missionSpotGroup: [
      { missionId: 41, spotGroupId: 7, missionKey: "apple" },
      { missionId: 41, spotGroupId: 8, missionKey: "banana" },
    ],
    spotGroupIdStats: [{ spotGroupId: 8 }],
  };
  // Both ends of the event are exclusive: at the very start a harvest gives 1, a millisecond later
  // 1 + 2 = 3, and at the very end 1 again. The banana farm gets 3 as well, not 1 + 5, since the
  // first goal's bonus holds for all farms.
  it.each([
    ["2026-05-01T00:00:00.000Z", 1],
    ["2026-05-01T00:00:00.001Z", 3],
    ["2026-05-02T00:00:00.000Z", 1],
  ])("give the first goal's bonus during the event alone: %s", (now, fruitCount) => {
    const requires = ["apple", "banana"];
    expect(farmsOf(mission, stats, new Date(now))).toEqual([
      { id: 7, requires, fruit: "apple", fruitCount, clear: false },
      { id: 8, requires, fruit: "banana", fruitCount, clear: true },
    ]);
  });
});

describe("the service", () => {
  const service = testService();
  const location = { latitude: 37.528042, longitude: 126.929325 };
  // The device part of a query that wants no kickboards, as deviceQueryOf would give it with
  // everything off.
  const none = { withDevice: false, pmCompanyEnums: [] };
  beforeEach(async () => {
    await service.reset();
    await service.signIn("rich");
  });

  // The zoom is rounded first and then kept within 7 to 21: 6.4 becomes 6 and is raised to 7, 13.5
  // becomes 14, and 21.6 becomes 22 and is lowered to 21.
  it.each([
    [6.4, "7"],
    [13.5, "14"],
    [21.6, "21"],
  ])("is asked for the zoom %s as %s", async (zoomLevel, sent) => {
    await requestMapElements({ location, zoomLevel, spotGroupType: "both", ...none });
    // Signing in may have left requests of its own, so only the last one is looked at.
    const [call] = (await service.received()).slice(-1);
    expect(Object.fromEntries(new URLSearchParams(call.query))).toMatchObject({ zoomLevel: sent, withDevice: "false" });
    // For both kinds the list of types is empty, and the parameter must then be missing from the
    // query altogether.
    expect(call.query).not.toContain("spotGroupTypes");
  });

  it("gives stations, shared spots with their stores, or both", async () => {
    const kindsOf = async (spotGroupType: "real" | "virtual" | "both") => {
      const { spotGroups } = await requestMapElements({ location, zoomLevel: 15, spotGroupType, ...none });
      // Many places share a kind, so duplicates are removed, and sorting makes the result
      // independent of the service's order.
      return [...new Set(spotGroups.map((place) => place.spotGroupType))].sort();
    };
    expect(await kindsOf("real")).toEqual(["stationOnly"]);
    expect(await kindsOf("virtual")).toEqual(["virtualSpotOnly"]);
    expect(await kindsOf("both")).toEqual(["stationOnly", "virtualSpotOnly"]);
    const farms = await requestFarms();
    const { spotGroups } = await requestMapElements({ location, zoomLevel: 15, spotGroupType: "both", ...none });
    // Farms and places come from separate requests and meet by id, so this also shows that the ids
    // of the two answers belong together.
    expect(filterSpotGroups(spotGroups, farms, { aroundSpot: true })).toHaveLength(3);
    expect(filterSpotGroups(spotGroups, farms, { premiumSpot: true }).length).toBeGreaterThan(0);
  });
});
