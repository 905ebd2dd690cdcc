import { record } from "../testControls.web";
import type { Attribution } from "./types";

export type { AttributionEvent, AttributionUser } from "./types";

export const startAttribution: Attribution["startAttribution"] = () => record("attribution", "start");

export const trackAttribution: Attribution["trackAttribution"] = (event) => record("attribution", "event", event);

export const updateAttributionUser: Attribution["updateAttributionUser"] = (user) =>
  record("attribution", "user", user);

export const clearAttributionUser: Attribution["clearAttributionUser"] = () => record("attribution", "clearUser");
