import { buildValues } from "./buildValues";
import type { Config } from "./types";

const { origin } = window.location;

/** The browser build is for development; the service that serves the page also answers the app. */
export const config: Config = {
  ...buildValues,
  ENV: process.env.EXPO_PUBLIC_ENV || "DEVELOPMENT",
  BASE_URL: buildValues.BASE_URL || `${origin}/api`,
  ORVESTA_ANALYTICS_URL: buildValues.ORVESTA_ANALYTICS_URL || origin,
  GIFT_SHOP_URL: buildValues.GIFT_SHOP_URL || `${origin}/gift-shop`,
  GUIDE_VIDEO_URLS: buildValues.GUIDE_VIDEO_URLS.replaceAll("https://films.orvesta.example", `${origin}/films`),
};
