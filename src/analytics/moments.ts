/*
 * Reports the turning points of an account and of the app's run to attribution, the service's own
 * analytics server and, for some of them, app analytics. Each delivery is started by `attempt`,
 * one after another but without waiting, so a failure in one neither stops the rest nor reaches
 * the caller. Steps that must follow each other within app analytics are awaited inside a single
 * delivery.
 */
import type { CustomerRow } from "@/api/account";
import { logLogin, logSignUp, setAnalyticsUserId, setAnalyticsUserProperties } from "@/platform/appAnalytics";
import {
  clearAttributionUser,
  startAttribution,
  trackAttribution,
  updateAttributionUser,
} from "@/platform/attribution";

import { attempt } from "./attempt";
import { customEventCategories } from "./eventNames/general";
import { OrvestaAnalysis } from "./orvestaAnalysis";

type AccountAttributes = { user_id: string | null; social_signup: string; nickname: string };

/**
 * Runs outside `attempt`, so an error here would reach the caller; the optional chaining lets a
 * row without an account or providers through with an undefined `social_signup`. Where there are
 * several providers, the first one counts.
 */
const attributesOf = ({ aId, nick, account }: CustomerRow) => ({
  user_id: aId,
  social_signup: account?.providers?.[0]?.provider,
  nickname: nick,
});

/** App analytics only, like the two after it. */
const sendSignInEvent = async (attributes: AccountAttributes): Promise<void> => {
  // The three calls run strictly in turn, and a failing one skips those after it: if the login
  // can't be logged, the user id isn't set either.
  try {
    await logLogin(attributes.social_signup);
    await setAnalyticsUserId(attributes.user_id);
    await setAnalyticsUserProperties(attributes);
  } catch {
    // A lost event is nobody's concern.
  }
};

const sendSignUpEvent = async (method: string): Promise<void> => {
  await logSignUp(method).catch(() => {});
};

/** The gathered data knows a signed-out user by the text "null". */
const sendSignOutEvent = async (): Promise<void> => {
  try {
    await setAnalyticsUserId("null");
    await setAnalyticsUserProperties({ user_id: "null", social_signup: "null", nickname: "null" });
  } catch {
    // As above.
  }
};

/** Once, when the process starts. */
export const reportStart = (): void => {
  attempt(startAttribution);
  // Can be handed over unbound because it is an arrow function that doesn't use `this`.
  attempt(OrvestaAnalysis.state.startTracking);
};

export const reportSignIn = (user: CustomerRow): void => {
  const attributes = attributesOf(user);
  // The user is set before the event is tracked, so that the calls start in this order; neither
  // waits for the other to finish.
  attempt(() => updateAttributionUser({ id: user.aId, attributes }));
  attempt(() => trackAttribution({ category: "airbridge.user.signin", attributes }));
  attempt(() => OrvestaAnalysis.state.setUser({ ID: user.aId, attributes }));
  attempt(() => OrvestaAnalysis.event.signIn({ attributes }));
  attempt(() => sendSignInEvent({ ...attributes, user_id: user.aId ?? null }));
};

export const reportSignUp = (user: CustomerRow): void => {
  const attributes = attributesOf(user);
  attempt(() => updateAttributionUser({ id: user.aId, attributes }));
  attempt(() => trackAttribution({ category: "airbridge.user.signup" }));
  attempt(() => OrvestaAnalysis.event.signUp({ ID: user.aId, attributes }));
  // App analytics learns only the method here; unlike a sign-in, a sign-up sets no user id or
  // properties there.
  attempt(() => sendSignUpEvent(attributes.social_signup));
};

/**
 * Sends the nickname alone, without an id, to two services; app analytics isn't told.
 */
export const reportNickname = (nickname: string): void => {
  attempt(() => updateAttributionUser({ attributes: { nickname } }));
  attempt(() => OrvestaAnalysis.state.updateUser({ attributes: { nickname } }));
};

/** While the session is still there: the event names the user who leaves. */
export const reportSignOut = (): void => {
  // Must start before the next line clears the user to whom the event belongs.
  attempt(() => trackAttribution({ category: "airbridge.user.signout" }));
  attempt(clearAttributionUser);
  // Reads the identity during this call, before its first wait, so the session may be ended as
  // soon as `reportSignOut` returns.
  attempt(() => OrvestaAnalysis.event.signOut());
  attempt(sendSignOutEvent);
};

/** A call of the service took too long; `error` describes it without its headers and body. */
export const reportTimeOut = (error: string): void => {
  const attributes = { error };
  attempt(() => trackAttribution({ category: customEventCategories.TIME_OUT, attributes }));
  attempt(() => OrvestaAnalysis.event.custom(customEventCategories.TIME_OUT, { attributes }));
};
