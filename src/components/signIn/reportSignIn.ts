import { OrvestaAnalysis, sendSignInEvent } from "@/analytics";
import type { CustomerRow } from "@/api";
import { trackAttribution, updateAttributionUser } from "@/platform/attribution";

/** Tells the three analytics services who has signed in. None of them holds up the others, or the user. */
export const reportSignIn = ({ aId, nick, account }: CustomerRow) => {
  const attributes = { user_id: aId, social_signup: account.providers[0]?.provider, nickname: nick };
  const reports = [
    () => updateAttributionUser({ id: aId, attributes }),
    () => trackAttribution({ category: "airbridge.user.signin", attributes }),
    () => OrvestaAnalysis.state.setUser({ ID: aId, attributes }),
    () => OrvestaAnalysis.event.signIn({ attributes }),
    () => sendSignInEvent({ ...attributes, user_id: aId ?? null }),
  ];
  for (const report of reports) void (async () => report())().catch(() => {});
};
