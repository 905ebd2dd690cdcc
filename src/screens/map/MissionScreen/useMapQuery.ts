import { useRef } from "react";

import { useEvent } from "@/hooks";
import { queryClient, type ServerKey, toQueryKey, useServerQuery } from "@/query";

type MapQuery<View, Data> = {
  key: ServerKey;
  /** What of the map is asked for at this moment. It is no part of the key, so that a moved map alone loads nothing. */
  getView: () => View;
  load: (view: View) => Promise<Data>;
  enabled: boolean;
  retry?: false;
  /** What the map shows at this moment has been loaded, whoever asked for it. */
  onLoaded: () => void;
  onFailed: () => void;
};

/** A cached read of what the map shows, with the last answer kept until the next has come. */
export const useMapQuery = <View, Data>({ key, getView, load, onLoaded, ...settings }: MapQuery<View, Data>) => {
  const loadingView = useRef<string>(undefined);
  const { data, isFetching, isError, refetch } = useServerQuery({
    key,
    queryFn: async () => {
      const view = getView();
      loadingView.current = JSON.stringify(view);
      const answer = await load(view);
      if (JSON.stringify(getView()) === loadingView.current) onLoaded();
      return { view, answer };
    },
    keepPrevious: true,
    ...settings,
  });

  /** Loads for the view as it is now, in place of a load for an earlier one. Gives nothing when it fails or is replaced. */
  const reload = useEvent(async (): Promise<Data | undefined> => {
    const view = JSON.stringify(getView());
    const queryKey = toQueryKey(key);
    const isUnderWay = queryClient.isFetching({ queryKey, exact: true }) > 0 && loadingView.current === view;
    // The cache would rather wait for a first load than replace it.
    if (!isUnderWay) await queryClient.cancelQueries({ queryKey, exact: true });
    const { data: loaded, isError: isFailed } = await refetch({ cancelRefetch: false });
    return isFailed || JSON.stringify(loaded?.view) !== view ? undefined : loaded?.answer;
  });

  return { data: data?.answer, loadedView: data?.view, isFetching, isError, reload };
};
