import { renderAsync as render, screen } from "@testing-library/react-native";

import type { PlusParkingStatusRow } from "@/api";
import { Alert } from "@/components/overlays/Alert";
import { LayerHost } from "@/components/overlays/Layer";
import { navigationRef } from "@/navigation";
import { useAlertStore } from "@/stores";

import { tellStop } from "./tellStop";

jest.mock("@/api/analytics");
// All components together need a browser.
jest.mock("@/components", () => jest.requireActual<object>("@/components/primitives/Typo"));

const openOverTabs = jest.spyOn(navigationRef, "openOverTabs").mockReturnValue();

const row = {
  reservationStatus: "예약확정",
  activityStatus: null,
  eventTargetId: 501,
  spotGroupId: 7,
  activityId: 9,
  reason: null,
} as PlusParkingStatusRow;

beforeEach(() => {
  openOverTabs.mockClear();
  useAlertStore.getState().dismiss();
});

test.each<[Partial<PlusParkingStatusRow>, string, boolean]>([
  [{ reservationStatus: "타임아웃" }, "예약 시간이 종료됐어요", true],
  [{ reservationStatus: "강제취소", reason: "COUPON_EXHAUSTED" }, "오늘은 더 이상 zuva 플러스를 할 수 없어요.", false],
  [{ reservationStatus: "강제취소" }, "다른 킥보드를 찾아 이용해 주세요.", false],
])("a reservation that the service ended is explained: %j", async (change, text, dismissable) => {
  tellStop({ ...row, ...change });
  await render(
    <>
      <Alert />
      <LayerHost />
    </>,
  );
  expect(screen.getByText(text)).toBeTruthy();
  expect(useAlertStore.getState().dismissable).toBe(dismissable);
  expect(openOverTabs).not.toHaveBeenCalled();
});

test("the end of a ride opens its result over the tabs, whatever became of the reservation", () => {
  tellStop({ ...row, activityStatus: "활동종료" });
  tellStop({ ...row, activityStatus: "타임아웃", reservationStatus: "타임아웃" });
  expect(openOverTabs.mock.calls).toEqual([
    ["DockOnPlusResult", { targetPmId: 501, spotGroupId: 7, isSuccess: true }],
    ["DockOnPlusResult", { targetPmId: 501, activityId: 9, isSuccess: false }],
  ]);
});

test("what the user has ended needs no word", () => {
  tellStop({ ...row, reservationStatus: "예약취소" });
  tellStop({ ...row, activityStatus: "활동취소", reservationStatus: "타임아웃" });
  expect(openOverTabs).not.toHaveBeenCalled();
  expect(useAlertStore.getState().visible).toBe(false);
});
