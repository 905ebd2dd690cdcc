import type { CustomerDetail } from "@/models/dockOnPlus/details";
import { logEvent } from "@/platform/appAnalytics";
import { trackAttribution } from "@/platform/attribution";

import { attempt } from "./attempt";
import { customDockOnPlusEventCategories } from "./eventNames/dockOnPlus";
import { currentIdentity } from "./identity";
import { OrvestaAnalysis } from "./orvestaAnalysis";

type Attributes = Record<string, string | number | undefined>;

type DetailEvent = {
  /** A name of the tables in `eventNames`. */
  key: string;
  /** "click" for a press, "view" for something that came up. */
  action: "click" | "view";
  /** What it is about, such as a spot's name. */
  label?: string;
  value?: number;
  attributes?: Attributes;
};

/** Tells the three analytics services what the user did or saw. Nobody waits for it, and it never fails. */
export const sendCustomDetailEvent = ({ key, action: plainAction, label, value, attributes }: DetailEvent): void => {
  const action = currentIdentity().user ? plainAction : `${plainAction}_anonymous`;
  attempt(() => trackAttribution({ category: key, action, label, value, attributes }));
  attempt(() => OrvestaAnalysis.event.custom(key, { attributes, action, label, value }));
  attempt(() => logEvent(key, { ...attributes, content_type: label, method: plainAction, value }));
};

type Detail = Pick<DetailEvent, "label" | "value" | "attributes">;

export const sendClick = (key: string, detail?: Detail): void =>
  sendCustomDetailEvent({ key, action: "click", ...detail });

export const sendView = (key: string, detail?: Detail): void =>
  sendCustomDetailEvent({ key, action: "view", ...detail });

/** The same for an event that is neither a press nor a view. */
export const sendCustomEvent = ({ key, attributes }: Pick<DetailEvent, "key" | "attributes">): void => {
  attempt(() => trackAttribution({ category: key, attributes }));
  attempt(() => OrvestaAnalysis.event.custom(key, { attributes }));
  attempt(() => logEvent(key, attributes));
};

const reportButtons: Record<CustomerDetail.ProgressStatus, string> = {
  미진행: customDockOnPlusEventCategories.KICKMAP_PLUS_MODAL_NOSTAT_ERROR_BTN,
  예약중: customDockOnPlusEventCategories.KICKMAP_PLUS_MODAL_BOOK_ERROR_BTN,
  진행중: customDockOnPlusEventCategories.KICKMAP_PLUS_MODAL_PROG_ERROR_BTN,
  "타 기기 진행중": customDockOnPlusEventCategories.KICKMAP_PLUS_MODAL_ALRD_ERROR_BTN,
};

/** The press on a scooter's error report, named by how far its mission has come. */
export const sendEventOfDockOnPlusReport = (progressStatus: CustomerDetail.ProgressStatus): void => {
  const key: string | undefined = reportButtons[progressStatus];
  if (key) sendCustomDetailEvent({ key, action: "click" });
};
