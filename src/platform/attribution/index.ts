import { Airbridge, AirbridgeAttribute } from "airbridge-react-native-sdk";

import type { Attribution } from "./types";

export type { AttributionEvent, AttributionUser } from "./types";

const withoutGaps = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

export const startAttribution: Attribution["startAttribution"] = () => Airbridge.startTracking();

export const trackAttribution: Attribution["trackAttribution"] = ({ category, action, label, value, attributes }) =>
  Airbridge.trackEvent(
    category,
    withoutGaps({
      [AirbridgeAttribute.ACTION]: action,
      [AirbridgeAttribute.LABEL]: label,
      [AirbridgeAttribute.VALUE]: value,
    }),
    withoutGaps(attributes ?? {}),
  );

export const updateAttributionUser: Attribution["updateAttributionUser"] = ({ id, attributes = {} }) => {
  if (id) Airbridge.setUserID(id);
  for (const [name, value] of Object.entries(attributes)) {
    if (value !== undefined) Airbridge.setUserAttribute(name, value);
  }
};

export const clearAttributionUser: Attribution["clearAttributionUser"] = () => Airbridge.clearUser();
