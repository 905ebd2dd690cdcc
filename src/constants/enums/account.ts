import type { ValueOf } from "./valueOf";

/** Sign-in providers, in the order of their buttons. */
export const socials = { KAKAO: "kakao", NAVER: "naver", GOOGLE: "google", APPLE: "apple" } as const;
export type Social = ValueOf<typeof socials>;

/** How the guided first use ended. */
export const OnBoardingStatus = { LEAVE: "leave", COMPLETE: "complete" } as const;
export type OnBoardingStatus = ValueOf<typeof OnBoardingStatus>;

/** Badge keys, written as the service writes them. */
export const badgeTemplates = {
  WELCOME: "sign-up",
  SPOT_EXPLORER: "spot-explorer",
  REGULAR_USER: "regular-spot",
  MOUNT_HUNTER: "row-charge-parking",
  UNMOUNT_HUNTER: "full-charge-removal",
  SHARE_MANIA: "share_mania",
  KICK_SCOOTER_CLEANUP_KING: "kick-scooter-cleanup-king",
  BAD_FARMER: "bad-farmer",
  GOOD_FARMER: "good-farmer",
  SWEET_MANIA: "sweet-mania",
  EXPERT_DETECTIVE: "expert-detective",
} as const;
export type BadgeTemplate = ValueOf<typeof badgeTemplates>;

/** How far the installed version lies behind the published one. */
export const versionState = {
  MAJOR_UPDATE_REQUIRED: "MAJOR_UPDATE_REQUIRED",
  MINOR_UPDATE_REQUIRED: "MINOR_UPDATE_REQUIRED",
  PATCH_UPDATE_REQUIRED: "PATCH_UPDATE_REQUIRED",
  LATEST: "LATEST",
} as const;
export type VersionState = ValueOf<typeof versionState>;
