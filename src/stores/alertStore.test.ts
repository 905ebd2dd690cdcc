/*
 * Checks where a 401 leads: to the sign-in modal, or to an alert if its error code names a sign-in
 * elsewhere.
 */
import { sendView } from "@/analytics";
import { AppError } from "@/api/AppError";

import { tellFailure, useAlertStore } from "./alertStore";
import { useBottomSheetModalStore } from "./bottomSheetModalStore";

jest.mock("@/analytics", () => ({ customOnboardingCategories: {}, sendView: jest.fn() }));

test("a guest who is refused is asked to sign in; who was signed out from elsewhere reads why", async () => {
  const refusal = AppError.of({ statusCode: 401, message: "로그인이 필요합니다" });
  tellFailure(refusal);
  // Told twice on purpose: one modal view may be reported, not two.
  tellFailure(refusal);
  // Lets pending microtasks run before the stores are read.
  await Promise.resolve();
  expect(useBottomSheetModalStore.getState().signInModalVisible).toBe(true);
  expect(sendView).toHaveBeenCalledTimes(1);
  expect(useAlertStore.getState().visible).toBe(false);
  // The status stays 401; the code alone changes the outcome.
  tellFailure(Object.assign(refusal, { errorCode: "alreadyLogOutedBecauseOfDuplicateLogin" }));
  await Promise.resolve();
  expect(useAlertStore.getState().visible).toBe(true);
});
