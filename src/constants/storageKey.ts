/** Names of everything the app keeps on the device between runs. */
export const storageKey = {
  /** Single values. The dates are moments as RFC 1123 text. */
  common: {
    /** The route of a push that was tapped before the app was ready, as JSON. */
    PUSH: "push",
    /** The kickboard that was last to be walked to a station, and when, as JSON. */
    RUNNING_WALK: "running-walk",
    /** What was being written when its user went for a photo, as JSON. */
    BEGUN_FORM: "begun-form",
    ANDROID_PUSH_REQUESTED: "android-push-requested",
    LATEST_EVENT_SAW: "latest-event-saw",
    AREA_POPUP_LATEST_SAW_DATE: "area-popup-latest-saw-date",
    PICKUP_PLUS_POPUP_LATEST_SAW_DATE: "pickup-plus-popup-latest-saw-date",
    GOLDEN_CHANCE_POPUP_LATEST_SAW_DATE: "golden-chance-popup-latest-saw-date",
    STORE_ONBOARDING_POPUP_LATEST_SAW_DATE: "store-onboarding-popup-latest-saw-date",
    /** One key for each day, written YYYY-MM-DD. */
    AREA_POPUP: (day: string) => `area-popup-${day}`,
  },
  /** Whole states of stores. */
  stores: {
    INITIALIZATION_STORE: "initialization-store",
    VERSION_STORE: "version-store",
    /** Holds the sign-in token, so it lives in the protected storage. */
    USER_STORE: "user-store",
    DYNAMICLINK_STORE: "dynamiclink-store",
    /** The reservation or ride that was last known to run. */
    PLUS_MISSION_STORE: "plus-mission-store",
    CAN_CREATE_SHARED_FARM: "can-create-shared-farm",
  },
} as const;
