/*
 * Shows a notice for a failed unlock, reports the view once on mount, and leads back to the first
 * screen of the stack from its button, where the tap is reported as well.
 */
import { useEffect } from "react";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { useScreenNavigation } from "@/navigation";

import { SadNotice } from "../components/SadNotice";
import { useDockOnHeader } from "../useDockOnHeader";

/** The kickboard didn't unlock. */
export default function DockOnUnlockFailureScreen() {
  const { popToTop } = useScreenNavigation();
  useDockOnHeader({ event: events.STAND_UNLOCKFAIL_BACK_BTN });
  useEffect(() => sendView(events.STAND_UNLOCKFAIL), []);

  return (
    <SadNotice
      title="앗! 잠금이 풀리지 않았어요."
      text="일시적인 킥보드 통신오류 등으로 잠금이 풀리지 않았어요. 잠시 후 다시 한번 시도해 보세요."
      pictureWidth="50%"
      onPress={() => {
        popToTop();
        sendClick(events.STAND_UNLOCKFAIL_GOTOMAP_BTN);
      }}
    />
  );
}
