import { useRef } from "react";

import { useEvent } from "@/hooks";
import { queryClient, type ServerKey, toQueryKey, useServerQuery } from "@/query";

type MapQuery<Data> = {
  key: ServerKey;
  /** What of the map is asked for. It is no part of the key, so that a moved map alone loads nothing. */
  view: object;
  load: () => Promise<Data>;
  enabled: boolean;
  retry?: false;
};

/** A cached read of what the map shows, with the last answer kept until the next has come. */
export const useMapQuery = <Data>({ key, view, load, ...settings }: MapQuery<Data>) => {
  const latestView = JSON.stringify(view);
  const loadingView = useRef<string>(undefined);
  const { data, isFetching, refetch } = useServerQuery({
    key,
    queryFn: () => {
      loadingView.current = latestView;
      return load();
    },
    keepPrevious: true,
    ...settings,
  });

  /** Loads for the view as it is now, in place of a load for an earlier one. */
  const reload = useEvent(async (): Promise<Data | undefined> => {
    const queryKey = toQueryKey(key);
    const isUnderWay = queryClient.isFetching({ queryKey, exact: true }) > 0 && loadingView.current === latestView;
    // The cache would rather wait for a first load than replace it.
    if (!isUnderWay) await queryClient.cancelQueries({ queryKey, exact: true });
    const answer = await refetch({ cancelRefetch: false });
    if (answer.isError) throw answer.error;
    return answer.data;
  });

  return { data, isFetching, reload };
};
