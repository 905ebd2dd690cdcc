import { queryClient } from "@/query";

import { navigationRef } from "./navigationRef";

/** After a session has ended: everything is read anew, as a guest, from the Home tab. */
export const goHomeAnew = () => {
  // By then the screens below know that nobody is signed in, and read only what a guest may see.
  setTimeout(() => {
    void queryClient.resetQueries();
    navigationRef.navigate("MainTab", { screen: "Home" });
  });
};
