import { act, renderHookAsync as renderHook } from "@testing-library/react-native";

import { requestTodaysSpotActivities } from "@/api";
import { strings } from "@/constants";
import { useAlertStore, useStationActivityStore } from "@/stores";

import { useSlotActions } from "./useSlotActions";

const mockNavigate = jest.fn();
jest.mock("@/navigation", () => ({ useScreenNavigation: () => ({ navigate: mockNavigate }) }));
jest.mock("@/api", () => ({ ...jest.requireActual("@/api"), requestTodaysSpotActivities: jest.fn() }));

const board = {
  id: 5,
  pmId: "XG1",
  rxId: "RX1",
  activated: true,
  pmCompany: { name: "씽씽", pmCompanyEnum: "xingxing" },
};
const charged = { id: 1, slotStatus: "enable", shouldDockOut: true, pmDevice: board };
const charging = { ...charged, shouldDockOut: false };
const empty = { ...charging, pmDevice: null };
const stationOf = (slot: object) => ({ id: 9, name: "역", spots: [{ spotSlots: [slot] }] });

/** Presses one of the two on a slot as it was drawn, while the station stands as `fresh` says. */
const press = async (action: "dockOff" | "rent", slot: object, fresh: () => Promise<{ data?: object }>) => {
  const acted = { spotGroup: stationOf(slot), slot, position: 0, refetch: fresh };
  const { result } = await renderHook(() => useSlotActions(acted as never));
  await act(() => result.current[action]());
  expect(result.current.isRunning).toBe(false);
};
const standsAs = (slot: object) => async () => ({ data: stationOf(slot) });

beforeEach(() => {
  mockNavigate.mockClear();
  useAlertStore.getState().dismiss();
  useStationActivityStore.getState().resetAll();
});

const place = { spotGroupId: 9, selectedSlotNumber: 0, fromStation: true };
const rental = { ...place, deviceViewActivity: "rental", isGbike: false };
const dockOff = { ...place, deviceViewActivity: "dockOff" };

test.each([
  ["dockOff", charged, 0, ["DeviceActivityGuide", { ...dockOff, isBonusDevice: true }]],
  ["dockOff", charged, 1, ["DeviceActivityConfirm", { ...dockOff, previous: "DockOut" }]],
  ["rent", charged, 0, ["DeviceActivityGuide", { ...rental, isBonusDevice: true }]],
  [
    "rent",
    charged,
    1,
    ["DeviceActivityConfirm", { ...rental, previous: "DockOutForPmService", isParked: expect.any(Function) }],
  ],
  ["rent", { ...charged, pmDevice: { ...board, rxId: null } }, 0, ["QrCamera", { isRental: true }]],
] as const)("%s leads on by what the kickboard has paid today", async (action, slot, paidCount, way) => {
  jest.mocked(requestTodaysSpotActivities).mockResolvedValue({ rows: Array(paidCount).fill({}) });
  await press(action, slot, standsAs(slot));
  expect(mockNavigate.mock.calls).toEqual([way]);
});

test("a kickboard that has left is neither docked off nor, when charged, rented", async () => {
  jest.mocked(requestTodaysSpotActivities).mockResolvedValue({ rows: [] });
  for (const action of ["dockOff", "rent"] as const) {
    await press(action, charged, standsAs(empty));
    expect(useAlertStore.getState()).toMatchObject({ visible: true, title: strings.RETRY_ON_PARKED_STATE });
    useAlertStore.getState().dismiss();
  }
  expect(mockNavigate).not.toHaveBeenCalled();
  await press("rent", charging, standsAs(empty));
  expect(mockNavigate).toHaveBeenCalledTimes(1);
});

test("a failed refresh is told, and leads nowhere", async () => {
  await press("rent", charged, () => Promise.reject(new Error("끊겼어요")));
  expect(useAlertStore.getState()).toMatchObject({ visible: true, description: expect.stringContaining("끊겼어요") });
  expect(mockNavigate).not.toHaveBeenCalled();
});
