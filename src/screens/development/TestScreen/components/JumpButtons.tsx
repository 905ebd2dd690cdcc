/*
 * Turns a table of labels and targets into buttons that open screens directly, with the params
 * they would otherwise get from earlier steps. An entry's second element decides what a press
 * does: a string is a route to navigate to, a function is run.
 */
import { requestExit } from "@/api";
import { Button } from "@/components";
import { navigationRef, type RouteName } from "@/navigation";
import { reloadApp } from "@/platform/app";
import { shareText } from "@/platform/links";
import { useUserStore } from "@/stores";

import { MOCK_BADGE_LIST, MOCK_PM_DEVICE } from "../samples";

/**
 * Acts on the account signed in at the moment, and starts on the press with no question asked.
 */
const deleteAccount = async () => {
  // Must succeed before the rest: if it rejects, the local user is kept and the app does not
  // reload. The button's catch drops the rejection.
  await requestExit();
  useUserStore.getState().clearUser();
  reloadApp();
};

/**
 * The two tuple forms let a `typeof` check on the target tell a route from an action. Actions take
 * no params.
 */
type Jump = [label: string, route: RouteName, params?: object] | [label: string, action: () => Promise<void>];

/**
 * Labels are also the React keys, so each must differ, even where two entries open the same route,
 * as the two for "Camera" do.
 */
const jumps: Jump[] = [
  ["주심플 성공", "DockOnPlusResult", { targetPmId: 621, isSuccess: true }],
  ["주심플 실패", "DockOnPlusResult", { targetPmId: 621, activityId: 454, isSuccess: false }],
  ["MissionGuide", "MissionGuide", { previous: "dockOnPlus" }],
  ["PlusNoParkingZoneGuideScreen", "PlusNoParkingZoneGuide"],
  ["PlusPointDeductionConfirmScreen", "PlusPointDeductionConfirm"],
  ["PlusLowPointsScreen", "PlusLowPoints"],
  ["오류제보하기 1", "ErrorReport", { targetPmId: 373 }],
  ["현장 사진 촬영", "ParkingCamera", { activityId: 454 }],
  ["탈퇴", deleteAccount],
  ["룰렛", "Roulette", { previous: "Camera" }],
  ["QR 카메라", "QrCamera"],
  ["주차 카메라", "Camera", { previous: "DockOn" }],
  ["탈거 카메라", "Camera", { previous: "DockOut" }],
  ["킥보드 정보", "DeviceInfo", { pmDevice: MOCK_PM_DEVICE }],
  ["탈거 타이머", "DockOutTimer", { id: 0 }],
  ["주차 타이머", "DockOnTimer", { id: 0 }],
  ["포인트 지급", "QrPoint", { spotActivityId: 146 }],
  ["교환 신청 완료", "BadgeOrderComplete", { badgeList: MOCK_BADGE_LIST }],
  ["좋아요 팜", "SpotFavorite"],
  ["스팟 수확", "SpotHarvestHistory"],
  ["튜토리얼", "Tutorial"],
  ["룰렛 횟수 소진", "RouletteConsumed", {}],
  ["공유하기", () => shareText("https://orvesta.page.link/share")],
];

/** Straight to screens that lie deep in a mission or an order. */
export const JumpButtons = () =>
  jumps.map(([label, target, params]) => (
    <Button
      key={label}
      type="outline-black"
      size="H_48"
      label={label}
      onPress={() =>
        typeof target === "string" ? navigationRef.navigateTo({ name: target, params }) : target().catch(() => {})
      }
    />
  ));
