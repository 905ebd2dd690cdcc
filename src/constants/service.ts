import { config } from "@/platform/config";

/** How the service knows this app. */
export const SERVICE_NAME = "ORVESTA_APP";

/** Android package name and iOS bundle id. */
export const APPLICATION_ID = config.ENV === "DEVELOPMENT" ? "com.vrk.orvesta.dev" : "com.vrk.orvesta";

export const IOS_APP_STORE_ID = "1600000000";

export const INTENT_GOOGLE_PLAY_STORE = `market://details?id=${APPLICATION_ID}`;
export const URL_GOOGLE_PLAY_STORE = `https://play.google.com/store/apps/details?id=${APPLICATION_ID}`;
export const URL_IOS_APP_STORE = `https://apps.apple.com/app/id${IOS_APP_STORE_ID}`;

/** The chat with customer service. */
export const URL_KAKAO_BIZ_CONSULT = "https://pf.kakao.com/_orvesta/chat";
