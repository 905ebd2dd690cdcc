/*
 * Sends clicks and views of community events, looking up the key by name, so that callers can pass
 * only names the table has.
 */
import { customRenewalCommunityEventCategories as events, sendCustomDetailEvent } from "@/analytics";

export const sendClick = (name: keyof typeof events, label?: string) =>
  sendCustomDetailEvent({ key: events[name], action: "click", label });

export const sendView = (name: keyof typeof events, label?: string) =>
  sendCustomDetailEvent({ key: events[name], action: "view", label });

/** How a post is named in an event. */
export const labelOf = (body: string) => body.slice(0, 10);
