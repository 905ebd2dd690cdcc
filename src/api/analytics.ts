import { create } from "axios";

import { config } from "@/platform/config";

import { serializeQuery } from "./queryString";
import { requestBy, type RequestSettings } from "./request";

/** The client of the service's analytics server. It gives up at once, and none of the app's steps reach it. */
const analyticsClient = create({
  baseURL: config.ORVESTA_ANALYTICS_URL,
  timeout: 300,
  withCredentials: true,
  paramsSerializer: { serialize: serializeQuery },
});

export const requestAnalytics = (headers: Record<string, string>, settings: RequestSettings) =>
  requestBy(analyticsClient, { "Content-Type": "application/json", ...headers })(settings);
