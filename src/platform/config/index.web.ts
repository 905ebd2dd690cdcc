import { buildValues } from "./buildValues";
import type { Config } from "./types";

const { origin } = window.location;

/** The service that serves the page also answers the app. */
export const config: Config = {
  ...buildValues,
  BASE_URL: buildValues.BASE_URL || `${origin}/api`,
  ORVESTA_ANALYTICS_URL: buildValues.ORVESTA_ANALYTICS_URL || origin,
  GIFT_SHOP_URL: buildValues.GIFT_SHOP_URL || `${origin}/gift-shop`,
};
