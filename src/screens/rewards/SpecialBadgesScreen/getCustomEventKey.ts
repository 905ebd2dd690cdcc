/*
 * Finds the analytics event for a badge by its template key. It sends nothing itself, so the
 * caller has to skip the sending when undefined comes back.
 */
import { customRewardEventCategories as events } from "@/analytics";
import { badgeTemplates } from "@/constants";

/**
 * Naming undefined in the value type makes the compiler insist that callers handle a key without
 * an entry.
 */
const eventKeys: Record<string, string | undefined> = {
  [badgeTemplates.WELCOME]: events.REWARD_SPECIALBADGE_WELCOME_BTN,
  [badgeTemplates.KICK_SCOOTER_CLEANUP_KING]: events.REWARD_SPECIALBADGE_TEN_BTN,
  [badgeTemplates.UNMOUNT_HUNTER]: events.REWARD_SPECIALBADGE_RENT_BTN,
  [badgeTemplates.MOUNT_HUNTER]: events.REWARD_SPECIALBADGE_PARKING_BTN,
  [badgeTemplates.REGULAR_USER]: events.REWARD_SPECIALBADGE_SPOTTER_BTN,
  [badgeTemplates.SPOT_EXPLORER]: events.REWARD_SPECIALBADGE_TENTOWNSPOT_BTN,
  [badgeTemplates.SHARE_MANIA]: events.REWARD_SPECIALBADGE_SHARE_BTN,
};

/** Tells that a badge was pressed; the newer ones have no event. */
export const getCustomEventKey = (badgeKey: string): string | undefined => eventKeys[badgeKey];
