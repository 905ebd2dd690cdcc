/*
 * Picks one set of texts and analytics events from the failure code in the route, and shows it as
 * a sad notice with one way out, to the first screen. The same choice feeds the notice, the view
 * event, the back arrow and the button, so the events match the text on show.
 */
import { useEffect, useLayoutEffect } from "react";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { useBackArrow } from "@/components";
import { dockOnFailureErrorCode, dockOnFailureReferenceCode } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useDeviceSheetStore } from "@/stores";

import { SadNotice } from "../components/SadNotice";

const reasons = {
  [dockOnFailureReferenceCode.YEONGTONG_LIMIT_EXCEED]: {
    title: "아쉽지만 이 지역에서 zuva 가능 횟수를 초과했어요",
    text: "다른 지역으로 이동하여 zuva 진행 시 포인트를 받을 수 있어요.",
    viewEvent: events.STAND_OVERFAIL,
    backEvent: events.STAND_OVERFAIL_BACK_BTN,
    mapEvent: events.STAND_OVERFAIL_GOTOMAP_BTN,
  },
  [dockOnFailureErrorCode.ALREADY_FAIL_TODAY]: {
    title: "아쉽지만 오늘 이 킥보드는\nzuva를 더 이상 할 수 없어요",
    text: "zuva 실패해서 오늘 이 킥보드는 zuva\n기회가 없어요. 다른 킥보드로 시도해 주세요.",
    viewEvent: events.STAND_NOCHANCE,
    backEvent: events.STAND_NOCHANCE_BACK_BTN,
    mapEvent: events.STAND_NOCHANCE_GOTOMAP_BTN,
  },
};

/**
 * Has no code of its own: it answers for whatever code is missing from the table above.
 */
const threeFailures = {
  title: "아쉽지만 오늘은 zuva를\n더 이상 할 수 없어요",
  text: "zuva 3회 연속 실패해서 오늘은 zuva 기회가 없어요.",
  viewEvent: events.STAND_THIRDFAIL,
  backEvent: events.STAND_THIRDFAIL_BACK_BTN,
  mapEvent: events.STAND_THIRDFAIL_GOTOMAP_BTN,
};

/** Why no dock-on is possible any more today. */
export default function DockOnFailureScreen() {
  const { dockOnFailureCode } = useScreenRoute<"DockOnFailure">().params;
  // A Map finds just the listed keys, whereas indexing the object with an arbitrary string could
  // also hit inherited names such as "toString".
  const reason = new Map(Object.entries(reasons)).get(dockOnFailureCode) ?? threeFailures;
  const { popToTop } = useScreenNavigation();

  useBackArrow({ event: reason.backEvent });
  useLayoutEffect(() => useDeviceSheetStore.getState().sheetRef?.close(), []);
  // The reasons are module constants, so re-rendering with the same code keeps the same object and
  // doesn't send the view again.
  useEffect(() => sendView(reason.viewEvent), [reason]);

  return (
    <SadNotice
      title={reason.title}
      text={reason.text}
      pictureWidth={166}
      onPress={() => {
        popToTop();
        sendClick(reason.mapEvent);
      }}
    />
  );
}
