import * as Analytics from "@react-native-firebase/analytics";

import type { AppAnalytics } from "./types";

const { getAnalytics } = Analytics;

export const logScreenView: AppAnalytics["logScreenView"] = async (routeName) =>
  Analytics.logScreenView(getAnalytics(), { screen_name: routeName, screen_class: routeName });

export const logEvent: AppAnalytics["logEvent"] = async (name, parameters = {}) => {
  const given = Object.entries(parameters).filter(([, value]) => value !== undefined);
  Analytics.logEvent(getAnalytics(), name, Object.fromEntries(given));
};

export const logLogin: AppAnalytics["logLogin"] = async (method) => Analytics.logLogin(getAnalytics(), { method });

export const logSignUp: AppAnalytics["logSignUp"] = async (method) => Analytics.logSignUp(getAnalytics(), { method });

export const logTutorialComplete: AppAnalytics["logTutorialComplete"] = async () =>
  Analytics.logTutorialComplete(getAnalytics());

export const setAnalyticsUserId: AppAnalytics["setAnalyticsUserId"] = async (id) =>
  Analytics.setUserId(getAnalytics(), id);

export const setAnalyticsUserProperties: AppAnalytics["setAnalyticsUserProperties"] = async (properties) =>
  Analytics.setUserProperties(getAnalytics(), properties);
