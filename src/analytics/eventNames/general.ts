import { type BadgeTemplate, badgeTemplates } from "@/constants/enums/account";

import { namesOf } from "./namesOf";

/** What belongs to no screen. */
export const customEventCategories = namesOf([
  "TIME_OUT",
  "KICK_DETACH_DONE",
  "ADIMAGE_SCREEN_COUNT",
  "GIFTSHIP_WEBVIEW_LOAD_FAIL",
]);

/** How a badge is labelled in the events of its popup; the others have no label. */
export const badgeContentType: Partial<Record<BadgeTemplate, string>> = {
  [badgeTemplates.WELCOME]: "welcome",
  [badgeTemplates.KICK_SCOOTER_CLEANUP_KING]: "stand",
  [badgeTemplates.UNMOUNT_HUNTER]: "rent",
  [badgeTemplates.MOUNT_HUNTER]: "parking",
  [badgeTemplates.REGULAR_USER]: "spotpeople",
  [badgeTemplates.SPOT_EXPLORER]: "spotexp",
  [badgeTemplates.SHARE_MANIA]: "share",
};
