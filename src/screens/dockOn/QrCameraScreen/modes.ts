/*
 * Keeps the scanner's texts and analytics events per mission in one table, so that the screen and
 * its frame read them from the chosen entry and need no branches of their own.
 */
import {
  customDockOffEventCategories as dockOff,
  customDockOnEventCategories as dockOn,
  customDockOnPlusEventCategories as dockOnPlus,
} from "@/analytics";

export type Mode = {
  title?: string;
  text: string;
  /** Added in development mode. */
  developmentText: string;
  viewEvent: string;
  torchEvent: string;
  /**
   * Left out for dockOnPlus, where the screen then passes undefined to the back arrow.
   */
  backEvent?: string;
};

/**
 * Shared by dockOn and dockOnPlus; the frame puts it on a new line below the text.
 */
const UNCHECKED = "(개발용)\nzuva 불가능 케이스 조건부 무시";

/** What the scanner says and reports for each mission. */
export const modes: Record<"dockOn" | "dockOnPlus" | "rental", Mode> = {
  dockOn: {
    text: "zuva용 QR이에요\nQR 코드를 촬영하고 zuva를 해보세요",
    developmentText: UNCHECKED,
    viewEvent: dockOn.MAP_KICK_STAND_QR,
    torchEvent: dockOn.MAP_KICK_STAND_QR_BTN,
    backEvent: dockOn.MAP_KICK_STAND_QR_BACK_BTN,
  },
  dockOnPlus: {
    title: "zuva 플러스 QR",
    text: "QR 찍기 전 실제 킥보드 번호와 앱에서 확인한 번호가 동일한지 확인해 주세요",
    developmentText: UNCHECKED,
    viewEvent: dockOnPlus.PLUS_QR,
    torchEvent: dockOnPlus.PLUS_QR_LIGHT_BTN,
  },
  rental: {
    text: "빌려타기용 QR이에요.\nQR 코드를 촬영하고 빌려타기를 해보세요.",
    developmentText: "(개발용)\n타고심기 QR스캔 결과 얼럿 노출",
    viewEvent: dockOff.MAP_KICK_RENT_QR,
    torchEvent: dockOff.MAP_KICK_RENT_QR_BTN,
    backEvent: dockOff.MAP_KICK_RENT_QR_BACK_BTN,
  },
};
