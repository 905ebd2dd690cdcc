import type { Config } from "./types";

/** Each name is written out, since the bundler puts the value in its place. */
export const buildValues: Config = {
  ENV: process.env.EXPO_PUBLIC_ENV || "PRODUCTION",
  BASE_URL: process.env.EXPO_PUBLIC_BASE_URL || "",
  ORVESTA_ANALYTICS_URL: process.env.EXPO_PUBLIC_ORVESTA_ANALYTICS_URL || "",
  ENV_PROJECT_ID: process.env.EXPO_PUBLIC_ENV_PROJECT_ID || "",
  WALLET_APP_URL: process.env.EXPO_PUBLIC_WALLET_APP_URL || "tamrix://",
  WALLET_RETURN_URL: process.env.EXPO_PUBLIC_WALLET_RETURN_URL || "orvesta://",
  GIFT_SHOP_URL: process.env.EXPO_PUBLIC_GIFT_SHOP_URL || "",
  GOOGLE_CLIENT_ID_IOS: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS || "",
  GOOGLE_CLIENT_ID_ANDROID: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_ANDROID || "",
  NAVER_CLIENT_ID: process.env.EXPO_PUBLIC_NAVER_CLIENT_ID || "",
  NAVER_CLIENT_SECRET: process.env.EXPO_PUBLIC_NAVER_CLIENT_SECRET || "",
  NAVER_IOS_URL_SCHEME: process.env.EXPO_PUBLIC_NAVER_IOS_URL_SCHEME || "orvesta-naver",
  KAKAO_NATIVE_APP_KEY: process.env.EXPO_PUBLIC_KAKAO_NATIVE_APP_KEY || "",
  AIRBRIDGE_APP_NAME: process.env.EXPO_PUBLIC_AIRBRIDGE_APP_NAME || "",
  AIRBRIDGE_APP_TOKEN: process.env.EXPO_PUBLIC_AIRBRIDGE_APP_TOKEN || "",
  MAP_TILE_URL: process.env.EXPO_PUBLIC_MAP_TILE_URL || "",
  WEB_SITE_URL: process.env.EXPO_PUBLIC_WEB_SITE_URL || "https://orvesta.example",
  CONTENT_URL: process.env.EXPO_PUBLIC_CONTENT_URL || "https://content.orvesta.example",
  SHORT_LINK_URL: process.env.EXPO_PUBLIC_SHORT_LINK_URL || "https://link.orvesta.example",
  IOS_APP_STORE_ID: process.env.EXPO_PUBLIC_IOS_APP_STORE_ID || "0",
  KAKAO_CHANNEL_ID: process.env.EXPO_PUBLIC_KAKAO_CHANNEL_ID || "_orvesta",
  GBIKE_SHORT_LINK_URL: process.env.EXPO_PUBLIC_GBIKE_SHORT_LINK_URL || "https://link.gbike.example",
  GBIKE_APP_LINK_HOST: process.env.EXPO_PUBLIC_GBIKE_APP_LINK_HOST || "gbike.example",
  ALPACA_QR_MARKER: process.env.EXPO_PUBLIC_ALPACA_QR_MARKER || "alpc.example",
  DOCK_STATUS_KEY: process.env.EXPO_PUBLIC_DOCK_STATUS_KEY || "",
  KELVA_STORE_NAME: process.env.EXPO_PUBLIC_KELVA_STORE_NAME || "켈바 스토어 여의나루점",
  KELVA_STORE_ADDRESS: process.env.EXPO_PUBLIC_KELVA_STORE_ADDRESS || "서울 영등포구 여의동로 343",
  KELVA_STORE_FORM_URL: process.env.EXPO_PUBLIC_KELVA_STORE_FORM_URL || "https://forms.orvesta.example/kelva",
  GUIDE_VIDEO_URLS:
    process.env.EXPO_PUBLIC_GUIDE_VIDEO_URLS ||
    ["all", "zuva", "check-in", "points"].map((name) => `https://films.orvesta.example/${name}`).join(" "),
  GUIDE_FONT_URL: process.env.EXPO_PUBLIC_GUIDE_FONT_URL || "https://fonts.orvesta.example/spoqa-han-sans.css",
  XING_PLAY_STORE_ID: process.env.EXPO_PUBLIC_XING_PLAY_STORE_ID || "xingxing",
  XING_APP_STORE_ID: process.env.EXPO_PUBLIC_XING_APP_STORE_ID || "0",
};
