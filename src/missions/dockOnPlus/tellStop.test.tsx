import { renderAsync as render, screen } from "@testing-library/react-native";

import { type PlusActivityRow, type PlusParkingStatusRow, requestFetchPlusActivity } from "@/api";
import { Alert } from "@/components/overlays/Alert";
import { LayerHost } from "@/components/overlays/Layer";
import { useAlertStore, useUserStore } from "@/stores";

import { tellStop } from "./tellStop";

jest.mock("@/api/analytics");
jest.mock("@/api", () => ({ ...jest.requireActual<object>("@/api"), requestFetchPlusActivity: jest.fn() }));
// All components together need a browser.
jest.mock("@/components", () => jest.requireActual<object>("@/components/primitives/Typo"));

const mockOpen = jest.fn();
jest.mock("@/navigation/outcomes", () => ({
  outcomeSteps: () => ({ openOverTabs: mockOpen }),
  tellOutcome: (tell: () => void) => tell(),
}));

const row = {
  reservationStatus: "예약확정",
  activityStatus: undefined,
  eventTargetId: 501,
  spotGroupId: 7,
  activityId: 9,
  reason: undefined,
} as PlusParkingStatusRow;

beforeEach(() => {
  mockOpen.mockClear();
  useAlertStore.getState().dismiss();
  useUserStore.setState({ refetchUser: async () => {} });
});

test.each<[Partial<PlusParkingStatusRow>, string, boolean]>([
  [{ reservationStatus: "타임아웃" }, "예약 시간이 종료됐어요", true],
  [{ reservationStatus: "강제취소", reason: "COUPON_EXHAUSTED" }, "오늘은 더 이상 zuva 플러스를 할 수 없어요.", false],
  [{ reservationStatus: "강제취소" }, "다른 킥보드를 찾아 이용해 주세요.", false],
])("a reservation that the service ended is explained: %j", async (change, text, dismissable) => {
  void tellStop({ ...row, ...change });
  await render(
    <>
      <Alert />
      <LayerHost />
    </>,
  );
  expect(screen.getByText(text)).toBeTruthy();
  expect(useAlertStore.getState().dismissable).toBe(dismissable);
  expect(mockOpen).not.toHaveBeenCalled();
});

test("the end of a ride opens its result over the tabs, whatever became of the reservation", () => {
  void tellStop({ ...row, activityStatus: "활동종료" });
  void tellStop({ ...row, activityStatus: "타임아웃", reservationStatus: "타임아웃" });
  expect(mockOpen.mock.calls).toEqual([
    ["DockOnPlusResult", { targetPmId: 501, spotGroupId: 7, isSuccess: true }],
    ["DockOnPlusResult", { targetPmId: 501, activityId: 9, isSuccess: false }],
  ]);
});

test("a kickboard that stayed locked is told as that, and once", async () => {
  const answerWith = (ride: Partial<PlusActivityRow>) =>
    jest
      .mocked(requestFetchPlusActivity)
      .mockResolvedValue({ row: { activeStartAt: undefined, ...ride } as PlusActivityRow });
  answerWith({ deviceStatus: "언락실패", status: "강제취소" });
  await tellStop(row, { ...row, activityStatus: "활동중" });
  await tellStop({ ...row, activityStatus: "강제취소" });
  // Long known: now a reservation has been given up.
  await tellStop({ ...row, activityId: 8, reservationStatus: "예약취소" }, { ...row, activityId: 8 });
  answerWith({ activeStartAt: "2026-12-23T00:00:00Z", deviceStatus: undefined, status: "강제취소" });
  await tellStop({ ...row, activityId: 10, activityStatus: "강제취소" });
  expect(mockOpen.mock.calls).toEqual([
    ["DockOnPlusUnlockFailure", { targetPmId: 501 }],
    ["DockOnPlusResult", { targetPmId: 501, activityId: 10, isSuccess: false }],
  ]);
});

test("what the user has ended opens nothing, nor does a ride to a station that isn't wanted", () => {
  void tellStop({ ...row, reservationStatus: "예약취소" });
  void tellStop({ ...row, activityStatus: "활동취소", reservationStatus: "타임아웃" });
  void tellStop({ ...row, activityStatus: "주차실패" });
  expect(mockOpen).not.toHaveBeenCalled();
  expect(useAlertStore.getState().visible).toBe(false);
});
