import { identifyBy, reportSignOut } from "@/analytics";
import { disconnect } from "@/platform/wallet";
import { noteDeed, queryClient } from "@/query";
import { onBeforeSignOut, useUserStore } from "@/stores";

/** What goes by the session, however it ends: analytics, and everything that was read from the service in it. */
export const followSession = () => {
  identifyBy(useUserStore.getState);
  onBeforeSignOut(reportSignOut);
  // Else the next user's coins would go to this one's wallet.
  onBeforeSignOut(() => void disconnect());
  useUserStore.subscribe(({ user }, { user: lastUser }) => {
    // What was read between the sign-in and the customer's record is still a guest's.
    if (user && !lastUser) noteDeed();
    if (user || !lastUser) return;
    // By then the screens know that nobody is signed in, and read only what a guest may see.
    setTimeout(() => void queryClient.resetQueries());
  });
};
