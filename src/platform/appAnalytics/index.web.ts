import { record } from "../testControls.web";
import type { AppAnalytics } from "./types";

export const logScreenView: AppAnalytics["logScreenView"] = async (routeName) =>
  record("appAnalytics", "screenView", routeName);

export const logEvent: AppAnalytics["logEvent"] = async (name, parameters) =>
  record("appAnalytics", "event", { name, parameters });

export const logLogin: AppAnalytics["logLogin"] = async (method) => record("appAnalytics", "login", method);

export const logSignUp: AppAnalytics["logSignUp"] = async (method) => record("appAnalytics", "signUp", method);

export const logTutorialComplete: AppAnalytics["logTutorialComplete"] = async () =>
  record("appAnalytics", "tutorialComplete");

export const setAnalyticsUserId: AppAnalytics["setAnalyticsUserId"] = async (id) =>
  record("appAnalytics", "userId", id);

export const setAnalyticsUserProperties: AppAnalytics["setAnalyticsUserProperties"] = async (properties) =>
  record("appAnalytics", "userProperties", properties);
