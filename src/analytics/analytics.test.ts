/*
 * Runs the event senders against mocked services and reads what would have gone out from the calls
 * that the mocks recorded. Deliveries start synchronously within the sending call, so the
 * expectations need no waiting. The last test works on the name tables alone.
 */
import { requestAnalytics } from "@/api/analytics";
import { logEvent } from "@/platform/appAnalytics";
import { trackAttribution } from "@/platform/attribution";

import { identifyBy, OrvestaAnalysis, sendCustomDetailEvent, sendEventOfDockOnPlusReport } from ".";
import * as tables from "./eventNames";

jest.mock("@/api/analytics", () => ({ requestAnalytics: jest.fn() }));
jest.mock("@/platform/attribution", () => ({ trackAttribution: jest.fn() }));
jest.mock("@/platform/appAnalytics", () => ({ logEvent: jest.fn() }));

const server = jest.mocked(requestAnalytics);

// Resetting also drops implementations, so a service made to fail in one test doesn't fail in the
// next. The identity source is module state that Jest's reset doesn't touch, so it is set back by
// hand.
beforeEach(() => {
  jest.resetAllMocks();
  identifyBy(() => ({}));
});

test("an event reaches all three services, marked where nobody is signed in, and no failure gets out", () => {
  jest.mocked(trackAttribution).mockImplementation(() => {
    throw new Error("broken");
  });
  server.mockRejectedValue(new Error("too late"));
  sendCustomDetailEvent({ key: "home", action: "view", attributes: { value: 1, spot: "park" } });

  expect(trackAttribution).toHaveBeenCalledWith(
    expect.objectContaining({ category: "home", action: "view_anonymous" }),
  );
  // With nobody signed in, `customerId` is undefined and `JSON.stringify` leaves it out, hence
  // "{}"; the missing authorization falls back to an empty text.
  expect(server).toHaveBeenCalledWith(
    expect.objectContaining({ ssu: "{}", auth: "" }),
    expect.objectContaining({
      url: "/analytics/orvesta/event/custom",
      requestBody: { category: "home", option: expect.objectContaining({ action: "view_anonymous" }) as object },
    }),
  );
  // App analytics gets the plain action, without "_anonymous". The event's own `value` is
  // undefined and is written after the spread attributes, so it displaces their 1; the matcher
  // treats undefined keys as absent.
  expect(logEvent).toHaveBeenCalledWith("home", { method: "view", spot: "park" });
});

test("the analytics server learns who is signed in when the call starts", () => {
  identifyBy(() => ({ user: { id: 42 }, authorization: "token" }));
  void OrvestaAnalysis.event.signOut();
  expect(server).toHaveBeenCalledWith(
    { ssu: '{"customerId":42}', auth: "token", ssuClassify: expect.stringMatching(/^[\da-f-]{36}$/) as string },
    { method: "post", url: "/analytics/orvesta/event/signOut", requestBody: { option: {} } },
  );
});

test("an error report is named by how far the mission has come", () => {
  sendEventOfDockOnPlusReport("예약중");
  expect(logEvent).toHaveBeenCalledWith("kickmap_plus_modal_book_error_btn", { method: "click" });
});

test("an event's name is its key in lower case, but for two that were gathered otherwise", () => {
  // The badge labels are values for a popup's events, not event names, so they must stay out of
  // the comparison.
  const { badgeContentType: _labels, ...categories } = tables;
  const others = Object.values(categories)
    .flatMap((table) => Object.entries<string>(table))
    .filter(([key, name]) => name !== key.toLowerCase());
  expect(others).toEqual([
    ["MAP_STAND_QR_OTHERKICK_USED_BTN", "map_stand_qr_otherkick_used"],
    ["CHECKIN_TOWNSPOT_SUCCESS_AD_COUPON_DOWN_BTN", "checkin_townspot_ad_coupon_down_btn"],
  ]);
});
