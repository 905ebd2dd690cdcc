import { requestFetchPersonalSpot } from "@/api/personalSpots";

import { queryKeys } from "./keys";

/** One of the user's own spots. Whoever reads their list anew reaches it too. */
export const personalSpotQuery = (id?: number) => ({
  key: [queryKeys.personalSpots, id],
  queryFn: () => requestFetchPersonalSpot(id as number),
  enabled: typeof id === "number",
});
