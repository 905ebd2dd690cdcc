import { attributionLibrary } from "./library";
import type { Attribution } from "./types";

export type { AttributionEvent, AttributionUser } from "./types";

const withoutGaps = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

export const startAttribution: Attribution["startAttribution"] = () => attributionLibrary()?.Airbridge.startTracking();

export const trackAttribution: Attribution["trackAttribution"] = ({ category, action, label, value, attributes }) => {
  const library = attributionLibrary();
  if (!library) return;
  const { Airbridge, AirbridgeAttribute } = library;
  Airbridge.trackEvent(
    category,
    withoutGaps({
      [AirbridgeAttribute.ACTION]: action,
      [AirbridgeAttribute.LABEL]: label,
      [AirbridgeAttribute.VALUE]: value,
    }),
    withoutGaps(attributes ?? {}),
  );
};

export const updateAttributionUser: Attribution["updateAttributionUser"] = ({ id, attributes = {} }) => {
  const { Airbridge } = attributionLibrary() ?? {};
  if (id) Airbridge?.setUserID(id);
  for (const [name, value] of Object.entries(attributes)) {
    if (value !== undefined) Airbridge?.setUserAttribute(name, value);
  }
};

export const clearAttributionUser: Attribution["clearAttributionUser"] = () =>
  attributionLibrary()?.Airbridge.clearUser();
