import { config } from "@/platform/config";

/** How the service knows this app. */
export const SERVICE_NAME = "ORVESTA_APP";

/** Android package name and iOS bundle id. */
export const APPLICATION_ID = config.ENV === "DEVELOPMENT" ? "com.vrk.orvesta.dev" : "com.vrk.orvesta";

export const { IOS_APP_STORE_ID } = config;

export const INTENT_GOOGLE_PLAY_STORE = `market://details?id=${APPLICATION_ID}`;
export const URL_GOOGLE_PLAY_STORE = `https://play.google.com/store/apps/details?id=${APPLICATION_ID}`;
export const URL_IOS_APP_STORE = `https://apps.apple.com/app/id${IOS_APP_STORE_ID}`;

/** The chat with customer service. */
export const URL_KAKAO_BIZ_CONSULT = `https://pf.kakao.com/${config.KAKAO_CHANNEL_ID}/chat`;

/** The service's web site, where what the app shares can be read without it. */
export const URL_WEB_SITE = config.WEB_SITE_URL;
/** Where the pictures lie that messages of the app show in a chat. */
export const URL_CONTENT = config.CONTENT_URL;
/** Where the short links begin that lead from a message into the app. */
export const URL_SHORT_LINKS = config.SHORT_LINK_URL;
