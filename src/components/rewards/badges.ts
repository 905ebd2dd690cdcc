/*
 * Finds the pair of pictures for a badge by its template key, and tells from the user's progress
 * whether the badge is earned. The two functions don't call each other: the lookup returns both
 * pictures, and choosing between them is left to its caller. A key without an entry gets the share
 * pictures, so a pair comes back for every key.
 */
import { images } from "@/assets";
import { badgeTemplates } from "@/constants";

/**
 * Both fields borrow the type of one sample image, so each picture in the table must be assignable
 * to it.
 */
type BadgePictures = { activeIcon: typeof images.BADGE_SHARE_ACTIVE; inactiveIcon: typeof images.BADGE_SHARE_ACTIVE };

/**
 * Kept out of the table because it is the fallback: a template that is added without pictures
 * shows these.
 */
const shareMania: BadgePictures = { activeIcon: images.BADGE_SHARE_ACTIVE, inactiveIcon: images.BADGE_SHARE_INACTIVE };

/**
 * The `undefined` in the value type makes the compiler ask for a fallback at the lookup, since a
 * plain string may match no key.
 */
const pictures: Record<string, BadgePictures | undefined> = {
  [badgeTemplates.WELCOME]: { activeIcon: images.BADGE_WELCOME_ACTIVE, inactiveIcon: images.BADGE_WELCOME_INACTIVE },
  [badgeTemplates.SPOT_EXPLORER]: {
    activeIcon: images.BADGE_EXPLORER_ACTIVE,
    inactiveIcon: images.BADGE_EXPLORER_INACTIVE,
  },
  [badgeTemplates.REGULAR_USER]: {
    activeIcon: images.BADGE_REGULER_ACTIVE,
    inactiveIcon: images.BADGE_REGULER_INACTIVE,
  },
  [badgeTemplates.MOUNT_HUNTER]: { activeIcon: images.BADGE_MOUNT_ACTIVE, inactiveIcon: images.BADGE_MOUNT_INACTIVE },
  [badgeTemplates.UNMOUNT_HUNTER]: {
    activeIcon: images.BADGE_UNMOUNT_ACTIVE,
    inactiveIcon: images.BADGE_UNMOUNT_INACTIVE,
  },
  [badgeTemplates.BAD_FARMER]: {
    activeIcon: images.BADGE_BAD_FARMER_ACTIVE,
    inactiveIcon: images.BADGE_BAD_FARMER_INACTIVE,
  },
  [badgeTemplates.GOOD_FARMER]: {
    activeIcon: images.BADGE_GOOD_FARMER_ACTIVE,
    inactiveIcon: images.BADGE_GOOD_FARMER_INACTIVE,
  },
  [badgeTemplates.SWEET_MANIA]: {
    activeIcon: images.BADGE_SWEET_MANIA_ACTIVE,
    inactiveIcon: images.BADGE_SWEET_MANIA_INACTIVE,
  },
  [badgeTemplates.EXPERT_DETECTIVE]: {
    activeIcon: images.BADGE_EXPERT_DETECTIVE_ACTIVE,
    inactiveIcon: images.BADGE_EXPERT_DETECTIVE_INACTIVE,
  },
  [badgeTemplates.KICK_SCOOTER_CLEANUP_KING]: {
    activeIcon: images.BADGE_KICK_SCOOTER_CLEANUP_KING_ACTIVE,
    inactiveIcon: images.BADGE_KICK_SCOOTER_CLEANUP_KING_INACTIVE,
  },
};

/** A badge's pictures, once it is earned and before. */
export const getBadgeIconInfo = (key: string): BadgePictures => pictures[key] ?? shareMania;

/**
 * Missing counts are taken as 0, so an activated badge without a threshold is earned at once (0 <=
 * 0). With a threshold of 3, a count of 2 is not enough and 3 is. Without `activated` no count
 * helps.
 */
type BadgeProgress = { activated?: boolean; exchangeAvailableCount?: number; count?: number };

/** Whether the user has earned the badge; one that is still to come never counts. */
export const getIsAcquiredBadge = ({ activated, exchangeAvailableCount = 0, count = 0 }: BadgeProgress): boolean =>
  !!activated && exchangeAvailableCount <= count;
