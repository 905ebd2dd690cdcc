// Keys whose files are not simply the key in lower case with "-" for "_".

const exceptions: Record<string, Record<string, string>> = {
  icons: {
    ACCEPTED_CHECK: "accepted-check-primary",
    ACCEPTED_RADIO: "accepted-radio-primary",
    BENEFIT: "benefit-24x24",
    CALENDER: "calendar",
    DELETE_CIRCLE: "delete-circle-gray",
    ERROR_CIRCLE: "error-circle-red",
    GRAY_FRUITS: "fruits-gray",
    INFO_CIRCLE: "info-circle-gray",
    NEW_CIRCLE: "new-circle-red",
    NEW_CIRCLE2: "new-circle-red2",
    QR: "png",
    REWARD: "reward-24x24",
    STORE_GRAPE_PLANTED: "store-grape-platned",
    VERIFIED_CIRCLE: "verified-circle-primary",
  },
  images: {
    CHARACTER_COUPON_52_52: "character-coupon-52x52",
    CHARACTER_DRUNK: "character-drunk-",
    CHARACTER_HEART_52_52: "character-heart-52x52",
    STATION_AND_MOUNDED_KICKBOARDS: "station-and-mounted-kickboards",
    TUTORIAL1_586_460: "tutorial1-586x460",
    TUTORIAL2_586_460: "tutorial2-586x460",
    TUTORIAL3_586_460: "tutorial3-586x460",
    TUTORIAL4_586_460: "tutorial4-586x460",
  },
  markers: {
    COMMUNITY_STORY: "community-story-no-space",
    COMMUNITY_REVIEW: "community-review-no-space",
    SAHRED_SPOT_POINT_OWNER_INACTIVE: "shared-spot-point-owner-inactive",
  },
  goldmarkers: {},
};

/** The emotions keep the underscore of their key in the file's name. */
const keepsUnderscore = (key: string) => key.startsWith("EMOTION_");

/**
 * An exception wins, then the rule for emotions, then the general one: "QR" of `icons` gives
 * "png", "EMOTION_FUN" gives "emotion_fun" and "ARROW_LEFT" gives "arrow-left". A table that
 * `exceptions` doesn't know, such as the folders in `generate.ts`, falls through to the rules.
 * Scale and ending are added by the caller. Both the drawn files and the `require` lines take
 * their names from here, so they agree as long as neither builds a name by itself.
 */
export const fileName = (table: string, key: string) =>
  exceptions[table]?.[key] ?? (keepsUnderscore(key) ? key.toLowerCase() : key.toLowerCase().replaceAll("_", "-"));
