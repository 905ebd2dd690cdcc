import { useState } from "react";

import { withPromise } from "./wrappers";

/** The state of a pull-to-refresh control; it comes to rest also when the refresh fails. */
export const useRefreshControl = (refresh: () => Promise<unknown>) => {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = withPromise(async () => {
    setRefreshing(true);
    await refresh().catch(() => {});
    setRefreshing(false);
  });
  return { refreshing, onRefresh };
};
