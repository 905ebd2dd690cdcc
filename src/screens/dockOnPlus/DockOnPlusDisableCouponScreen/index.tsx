/*
 * Shows a fixed notice that today's coupons are used up, closes the device sheet on arrival and
 * reports the view once per mount. The only button records the click and returns to the first
 * screen of the stack.
 */
import { useEffect, useLayoutEffect } from "react";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import { useScreenNavigation } from "@/navigation";
import { useDeviceSheetStore } from "@/stores";

import { NoticePage, NoticeText } from "../shared/NoticePage";

/** The partner has no coupons left for today. */
export default function DockOnPlusDisableCouponScreen() {
  const { popToTop } = useScreenNavigation();
  // The sheet may have no ref at this moment, in which case nothing is closed.
  useLayoutEffect(() => useDeviceSheetStore.getState().sheetRef?.close(), []);
  useEffect(() => sendView(events.PLUS_FAIL_NOCOUPON), []);

  return (
    <NoticePage
      title={"아쉽지만 오늘은 더 이상\nzuva 플러스를 할 수 없어요"}
      picture="CHARACTER_HELMET_SAD"
      button="확인"
      onPress={() => {
        sendClick(events.PLUS_FAIL_NOCOUPON_CONFIRM_BTN);
        popToTop();
      }}
    >
      <NoticeText>{"오늘 쿠폰이 모두 소진되어 zuva 플러스\n기회가 없어요. 내일 다시 참여해 주세요."}</NoticeText>
    </NoticePage>
  );
}
