import { requestAnalytics } from "@/api/analytics";
import { uuid } from "@/platform/uuid";

import { currentIdentity } from "./identity";

/** One run of the app. */
const ssuClassify = uuid();

/** A call under way keeps the identity that it started with. */
const identity = () => {
  const { user, authorization = "" } = currentIdentity();
  return { ssu: JSON.stringify({ customerId: user?.id }), auth: authorization, ssuClassify };
};

/** Nobody waits for an event, and one that is lost stays lost. */
const send = async (operation: string, requestBody: object): Promise<void> => {
  try {
    await requestAnalytics(identity(), { method: "post", url: `/analytics/orvesta/${operation}`, requestBody });
  } catch {
    // The app goes on without it.
  }
};

type Attributes = Record<string, unknown>;
type AnalysedUser = { ID?: string; attributes?: Attributes };
type EventOption = { attributes?: Attributes; action?: string; label?: string; value?: number };

/** The service's own analytics server. Its calls never fail. */
export const OrvestaAnalysis = {
  state: {
    startTracking: () => send("state/startTracking", {}),
    setUser: (user: AnalysedUser) => send("state/setUser", user),
    updateUser: (user: AnalysedUser) => send("state/updateUser", user),
  },
  event: {
    signIn: (user: AnalysedUser = {}, option: EventOption = {}) => send("event/signIn", { user, option }),
    signUp: (user: AnalysedUser = {}, option: EventOption = {}) => send("event/signUp", { user, option }),
    signOut: (option: EventOption = {}) => send("event/signOut", { option }),
    custom: (category: string, option: EventOption = {}) => send("event/custom", { category, option }),
  },
  deeplink: {
    setDeeplinkListener: (listener: () => void) => send("deeplink/setDeeplinkListener", { listener }),
  },
};
