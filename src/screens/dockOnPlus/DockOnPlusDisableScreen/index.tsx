/*
 * Explains why the mission isn't available today, choosing one of three reasons from the route
 * parameters. The pure function reasonOf returns the words, the picture and the analytics events
 * together, and the screen shows and reports them, so a new reason needs no change in the
 * component.
 */
import { useEffect, useLayoutEffect } from "react";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import type { ImageName } from "@/assets";
import { type RootParams, useScreenNavigation, useScreenRoute } from "@/navigation";
import { useDeviceSheetStore } from "@/stores";

import { NoticePage, NoticeText } from "../shared/NoticePage";

/**
 * The view event is optional, since not every reason has one; the confirm event is required
 * because the button always sends it.
 */
type Reason = { title: string; text: string; picture: ImageName; viewEvent?: string; confirmEvent: string };

/**
 * The limits fall back to 3 and 15 only when they are undefined; a passed 0 would appear in the
 * text as 0.
 */
const reasonOf = ({
  isOverFailCount,
  isOverReservationFailCount,
  failLimit = 3,
  successLimit = 15,
}: NonNullable<RootParams["DockOnPlusDisable"]>): Reason => {
  // Tested first, so it wins when both flags are set.
  if (isOverFailCount) {
    return {
      title: "아쉽지만 오늘은 더 이상 zuva 플러스를 할 수 없어요",
      text: `오늘 zuva 총 ${failLimit}회 실패해서 zuva 플러스 기회가 없어요. 내일 다시 참여해 주세요.`,
      picture: "CHARACTER_HELMET_SAD",
      viewEvent: events.PLUS_OVERFAIL,
      confirmEvent: events.PLUS_OVERFAIL_CONFIRM_BTN,
    };
  }
  if (isOverReservationFailCount) {
    return {
      title: "아쉽지만 오늘은 더 이상 zuva 플러스 예약이 안 돼요",
      text: "오늘 예약 한도를 초과했어요. 예약 없이\nzuva 플러스 킥보드 QR 촬영으로 참여해 주세요.",
      picture: "CHARACTER_HELMET_SAD",
      confirmEvent: events.PLUS_OVERSUCCESS_CONFIRM_BTN,
    };
  }
  // The remaining case, also reached when the route has no parameters: the text then speaks of 15
  // successes.
  return {
    title: "오늘 zuva 플러스 성공 횟수를 모두 채웠어요",
    text: `오늘 zuva 플러스 총 ${successLimit}회 성공해서 성공 횟수를 모두 채웠어요. 내일도 활발한 참여 부탁드려요.`,
    picture: "CHARACTER_HELMET_HAPPY",
    viewEvent: events.PLUS_OVERSUCCESS,
    confirmEvent: events.PLUS_OVERSUCCESS_CONFIRM_BTN,
  };
};

/** The user has had all of today's attempts. */
export default function DockOnPlusDisableScreen() {
  const { title, text, picture, viewEvent, confirmEvent } = reasonOf(
    useScreenRoute<"DockOnPlusDisable">().params ?? {},
  );
  const { popToTop } = useScreenNavigation();
  useLayoutEffect(() => useDeviceSheetStore.getState().sheetRef?.close(), []);
  // The reservation case has no view event, so nothing is sent for it.
  useEffect(() => {
    if (viewEvent) sendView(viewEvent);
  }, [viewEvent]);

  return (
    <NoticePage
      title={title}
      picture={picture}
      button="확인"
      onPress={() => {
        sendClick(confirmEvent);
        popToTop();
      }}
    >
      <NoticeText>{text}</NoticeText>
    </NoticePage>
  );
}
