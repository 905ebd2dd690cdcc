/** Where the map starts while the position of the phone is unknown. */
export const DEFAULT_LOCATION = { latitude: 37.528042, longitude: 126.929325, zoom: 16 } as const;

// Distances, in metres
/** A spot allows check-in when it is nearer than this. */
export const SPOT_CHECKIN_BOUNDARY_METER = 100;
/** Circle around the user on the check-in tab of the map. */
export const SPOT_CHECKIN_BOUNDARY_RADIUS = 100;
/** Circle around the user on the kickboard tab of the map. */
export const SPOT_KICKBOARD_BOUNDARY_RADIUS = 130;
/** A new personal spot must be farther than this from the others. */
export const PERSONAL_SPOT_BOUNDARY_METER = 110;
/** A new shared spot must be farther than this from the others. */
export const SHARED_SPOT_BOUNDARY_METER = 210;
/** The farthest a user may be from a kickboard to dock it on. */
export const MOUNTABLE_DISTANCE_BETWEEN_USER_AND_KICKBOARD = 200;
/** The farthest a user may be from a dock-on plus kickboard to reserve it. */
export const RESERVATION_LIMIT_BOUNDARY_METER = 30000;

/** Personal spots that one user may have at a time. */
export const MOST_PERSONAL_SPOTS = 5;

// Speeds and times
/** Walking speed in metres per second. */
export const WORKING_SPEED = 1.29;
/** Walking speed in metres per minute, whatever the name says. */
export const AVERAGE_ADULT_MALE_WALKING_SPEED_METER_PER_HOUR = 75;
/** Minutes within which the QR code of a reserved kickboard must be scanned. */
export const RESERVATION_LIMIT_TIME = 10;
/** Days between two offers of the same notification reminder. */
export const notificationReEnableDate = { ATTENDANCE_PUZZLE: 7, STORE: 14, ALL: 30, ETC: 7 } as const;

// Points
export const PERSONAL_SPOT_CHECK_IN_POINT = 10;
/** Paid each day to the first-ranked user of a shared spot. */
export const SHARED_SPOT_OWNER_BONUS_POINT = 10;
export const INVITE_FRIEND_POINT = 500;

/** The youngest age that may sign up, in full years. */
export const SERVICE_AGE_LIMIT = 14;
/** The largest re-encoded picture that is uploaded, in bytes. */
export const IMAGE_SIZE_LIMIT = 5_000_000;
/** The largest file that is taken from the photo library for the profile, in bytes. */
export const IMAGE_SIZE_MAXIMUM_LIMIT = 10_000_000;
export const GOLD_SPOT_MAX_LEVEL = 6;

// Space kept free under scrolled content
export const BOTTOM_TAB_NAVIGATION_HEIGHT = 107;
export const FLOATING_BUTTON_HEIGHT = 108;
