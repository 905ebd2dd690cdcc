/*
 * Checks how slots, stations and kickboards are presented: colours, images, texts and counts.
 * Slots are tried one state at a time, each alone in a station, so that the look of a slot and the
 * counts of its station are held against each other. Kickboards are built from one complete
 * default, of which a case replaces just the fields it is about.
 */
import { icons } from "@/assets";
import { colors } from "@/constants";
import type { PmDeviceRow, SlotRow } from "@/models";

import {
  getDeviceBatteryColor,
  getDeviceBatteryText,
  getDeviceFee,
  getDeviceIsRxDevice,
  getDeviceSerial,
  getParkableSlotCount,
  getSlotColor,
  getSlotDescription,
  getSlotImage,
  getSlots,
  getUseableSlotCount,
  isOperating,
} from ".";

const xing = { name: "씽씽", pmCompanyEnum: "xingxing" } as const;
const gbike = { name: "지쿠", pmCompanyEnum: "gbike" } as const;
/**
 * The given fields are spread last, so an explicit undefined, as in pmId: undefined, removes a
 * default.
 */
const board = (fields: Partial<PmDeviceRow> = {}): PmDeviceRow => ({
  id: 1,
  pmId: "K7M2Q9",
  activated: true,
  pmCompany: xing,
  ...fields,
});
/**
 * A kickboard that its operator reports on; fare and battery are read from this part, and without
 * it they are unknown.
 */
const reported = (fields: object): PmDeviceRow =>
  board({ pmServerDevice: { serial_number: "K7M2Q9", lat: 37, lng: 127, ...fields } });

const OUT_OF_ORDER = "이 슬롯은 이용할 수 없어요";
/**
 * A stopped kickboard can't be ridden, but it still counts as useable when it is to be docked out.
 */
const stopped = board({ activated: false });

// Each row gives the slot, its colour, image and description, and the counts for its station. The
// first row holds an active, charged kickboard in a disabled slot, to show that the slot's status
// goes before all else.
it.each<[string, Omit<SlotRow, "id">, string, number, string, { useable: number; parkable: number }]>([
  [
    "out of order",
    { slotStatus: "disable", pmDevice: board(), shouldDockOut: true },
    colors.SLOT_RED,
    icons.SLOT_ERROR as number,
    OUT_OF_ORDER,
    { useable: 0, parkable: 0 },
  ],
  [
    "out of order and empty",
    { slotStatus: "disable" },
    colors.SLOT_RED,
    icons.SLOT_ERROR as number,
    OUT_OF_ORDER,
    { useable: 0, parkable: 0 },
  ],
  [
    "empty",
    { slotStatus: "enable", pmDevice: undefined },
    colors.GRAY4,
    icons.PROVIDER_NONE as number,
    "이 슬롯에 킥보드를 주차하고 포인트를 받으세요!",
    { useable: 0, parkable: 1 },
  ],
  [
    "stopped, charged",
    { slotStatus: "enable", pmDevice: stopped, shouldDockOut: true },
    colors.SLOT_BLUE,
    icons.PROVIDER_XING_ACTIVE as number,
    "이 킥보드는 떼어놓기만 가능해요!",
    { useable: 1, parkable: 0 },
  ],
  [
    "stopped",
    { slotStatus: "enable", pmDevice: stopped },
    colors.SLOT_GREEN,
    icons.PROVIDER_XING_ACTIVE as number,
    "이 킥보드는 이용할 수 없어요",
    { useable: 0, parkable: 0 },
  ],
  [
    "charged",
    { slotStatus: "enable", pmDevice: board(), shouldDockOut: true },
    colors.SLOT_BLUE,
    icons.PROVIDER_XING_ACTIVE as number,
    "빌려타거나 떼어놓기만 해도 포인트를 드려요!",
    { useable: 1, parkable: 0 },
  ],
  [
    "charging",
    { slotStatus: "enable", pmDevice: board({ pmCompany: gbike }) },
    colors.SLOT_GREEN,
    icons.PROVIDER_XING_ACTIVE as number,
    "이 킥보드를 이용해 보세요",
    { useable: 1, parkable: 0 },
  ],
])("presents a slot that is %s", (_, fields, color, image, description, counts) => {
  const slot = { id: 1, ...fields };
  // The empty first spot makes sure that slots are gathered across spots, not read from the first
  // one.
  const station = { spots: [{ spotSlots: [] }, { spotSlots: [slot] }] };
  expect([getSlotColor(slot), getSlotImage(slot), getSlotDescription(slot)]).toEqual([color, image, description]);
  expect({ useable: getUseableSlotCount(station), parkable: getParkableSlotCount(station) }).toEqual(counts);
  // The slot is the station's only one, so the station operates exactly when that slot works.
  expect(isOperating(station)).toBe(fields.slotStatus === "enable");
});

it("lists the slots of all spots in their order, and takes a station without any for closed", () => {
  // The ids are out of order on purpose: a sorted result would fail.
  const slots = [3, 1, 2].map((id) => ({ id, slotStatus: "enable" as const }));
  expect(getSlots({ spots: [{ spotSlots: slots.slice(0, 2) }, { spotSlots: slots.slice(2) }] })).toEqual(slots);
  expect(isOperating({ spots: [] })).toBe(false);
});

// The limits themselves belong to the lower colour: 95 is still green and 30 already red. Null and
// 0 are both red, because an unknown charge is taken as 0, but only 0 is shown as a percentage.
it.each([
  [96, "96%", colors.SLOT_BLUE],
  [95, "95%", colors.SLOT_GREEN],
  [31, "31%", colors.SLOT_GREEN],
  [30, "30%", colors.SLOT_RED],
  [0, "0%", colors.SLOT_RED],
  [null, "-", colors.SLOT_RED],
])("shows a battery at %s as %s", (battery_rate, text, color) => {
  const device = reported({ battery_rate });
  expect([getDeviceBatteryText(device), getDeviceBatteryColor(device)]).toEqual([text, color]);
});

it.each([
  ["a docking module", { rxId: "RX-1" }, true],
  ["none", { rxId: "" }, false],
  ["one that its operator doesn't know", { rxId: "RX-1", pmId: undefined }, false],
])("tells whether a kickboard has a docking module: %s", (_, fields, hasModule) => {
  // The rule returns the last value it looked at, such as an empty string, and not a boolean,
  // hence the conversion.
  expect(Boolean(getDeviceIsRxDevice(board(fields)))).toBe(hasModule);
});

it("hides the end of a serial number unless its operator shows it", () => {
  expect(getDeviceSerial(board())).toBe("K7M***");
  // An id of three characters or fewer disappears entirely, and the three asterisks remain.
  expect(getDeviceSerial(board({ pmId: "K7" }))).toBe("***");
  expect(getDeviceSerial(board({ pmCompany: gbike }))).toBe("K7M2Q9");
  // Without an id there is nothing to cut, so the dash comes before any question about the
  // operator.
  expect(getDeviceSerial(board({ pmId: undefined }))).toBe("-");
});

it("gives a dash for what the operator doesn't tell", () => {
  expect(getDeviceFee(reported({ fare_policy: "1분당 130원" }))).toBe("1분당 130원");
  // An empty fare counts as untold, just like a missing one.
  expect(getDeviceFee(reported({ fare_policy: "" }))).toBe("-");
  expect([getDeviceFee(board()), getDeviceBatteryText(board())]).toEqual(["-", "-"]);
});
