import { NavigationContext } from "@react-navigation/native";
import {
  hashKey,
  type InfiniteData,
  keepPreviousData,
  type QueryKey,
  useInfiniteQuery,
  useQuery,
  useSuspenseQuery,
} from "@tanstack/react-query";
import { useContext, useEffect, useEffectEvent } from "react";

import type { Page } from "@/api/page";

import { getInfiniteData, getNextPageParam, withoutDoubles } from "./paging";
import { queryClient, type ServerKey, toQueryKey } from "./queryClient";

type Answers<Data> = {
  /** Runs after every successful answer, also one that brought nothing new. */
  onFetched?: (data: Data) => void;
  /** Runs after every failure that is not tried again. */
  onFailed?: (failure: Error) => void;
};

type ServerQuery<Data> = Answers<Data> & {
  key: ServerKey;
  /** Whoever hands the signal on gives calls up whose answer nobody shows any more. */
  queryFn: (call: { signal: AbortSignal }) => Promise<Data>;
  enabled?: boolean;
  retry?: boolean | number;
  retryDelay?: number;
  staleTime?: number;
  /** How long an answer is kept that no screen shows. */
  gcTime?: number;
  refetchInterval?: number | false;
  /** Shows the last entry's data until that of a new key has come. */
  keepPrevious?: boolean;
};

/**
 * The query library tells nobody when an answer equals the last one, yet many screens must act on each.
 * The cache's own events do tell.
 */
const useAnswers = <Data>(queryKey: QueryKey, { onFetched, onFailed }: Answers<Data>) => {
  const tellFetched = useEffectEvent((data: Data) => onFetched?.(data));
  const tellFailed = useEffectEvent((failure: Error) => onFailed?.(failure));
  const hash = hashKey(queryKey);
  const isListening = !!(onFetched || onFailed);
  useEffect(() => {
    if (!isListening) return;
    return queryClient.getQueryCache().subscribe((event) => {
      if (event.type !== "updated" || event.query.queryHash !== hash) return;
      if (event.action.type === "success" && !event.action.manual) tellFetched(event.query.state.data as Data);
      if (event.action.type === "error") tellFailed(event.action.error as Error);
    });
  }, [hash, isListening]);
};

/**
 * A read that failed is made again when its screen comes back to the front, unless something else there has asked for it
 * already. A poll goes on by itself.
 */
const useAnotherTry = (
  queryKey: QueryKey,
  refetch: () => Promise<unknown>,
  { enabled = true, refetchInterval }: Pick<ServerQuery<unknown>, "enabled" | "refetchInterval">,
) => {
  const screen = useContext(NavigationContext);
  const tryAgain = useEffectEvent(() => {
    const state = queryClient.getQueryState(queryKey);
    const isDue = enabled && !refetchInterval && state?.status === "error" && state.fetchStatus === "idle";
    if (isDue) void refetch();
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopListening = screen?.addListener("focus", () => {
      // Once everybody else has heard of it.
      timer = setTimeout(() => tryAgain());
    });
    return () => {
      stopListening?.();
      clearTimeout(timer);
    };
  }, [screen]);
};

/** An answer without its data: the query library would tell the user so in its own words. */
const expectData =
  <Data>(queryFn: ServerQuery<Data>["queryFn"]): ServerQuery<Data>["queryFn"] =>
  async (call) => {
    const data = await queryFn(call);
    if (data === undefined) throw new TypeError("The answer holds no data");
    return data;
  };

/** One cached read of the service: a screen's way to its data. */
export const useServerQuery = <Data>({
  key,
  queryFn,
  onFetched,
  onFailed,
  keepPrevious,
  ...settings
}: ServerQuery<Data>) => {
  const queryKey = toQueryKey(key);
  useAnswers<Data>(queryKey, { onFetched, onFailed });
  const query = useQuery<Data>({
    ...settings,
    queryKey,
    queryFn: expectData(queryFn),
    // What is switched off between two keys, as by signing out, has no last entry.
    ...(keepPrevious &&
      settings.enabled !== false && { placeholderData: (previous: Data | undefined) => previous as never }),
  });
  useAnotherTry(queryKey, query.refetch, settings);
  return query;
};

/** The same for a screen inside `withSuspense`: it is drawn once its data is there. */
export const useSuspenseServerQuery = <Data>({
  key,
  queryFn,
  onFetched,
  onFailed,
  ...settings
}: Omit<ServerQuery<Data>, "enabled" | "keepPrevious">) => {
  const queryKey = toQueryKey(key);
  useAnswers<Data>(queryKey, { onFetched, onFailed });
  return useSuspenseQuery<Data>({ ...settings, queryKey, queryFn: expectData(queryFn) });
};

/** A list that nobody shows any more keeps its first page alone: the next visit would read all of them again. */
const useShortMemory = (queryKey: QueryKey) => {
  const hash = hashKey(queryKey);
  useEffect(
    () => () => {
      const query = queryClient.getQueryCache().get<InfiniteData<unknown>>(hash);
      const { data, dataUpdatedAt: updatedAt } = query?.state ?? {};
      if (!query || !data || data.pages.length < 2 || query.getObserversCount() > 0) return;
      const firstPage = { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) };
      queryClient.setQueryData(query.queryKey, firstPage, { updatedAt });
    },
    [hash],
  );
};

type PagedQuery<Row, Extra> = Omit<ServerQuery<Page<Row>>, "queryFn" | "onFetched"> & {
  queryFn: (page: number) => Promise<Page<Row> & Extra>;
  onFetched?: () => void;
};

/**
 * A list that grows by pages: `rows` joins those that are there, `loadMore` brings the next one, `count` is the
 * service's number of all, and `firstPage` what else came with the first one.
 */
export const usePagedQuery = <Row, Extra = object>({
  key,
  queryFn,
  onFetched,
  onFailed,
  keepPrevious,
  ...settings
}: PagedQuery<Row, Extra>) => {
  const queryKey = toQueryKey(key);
  useAnswers(queryKey, { onFetched, onFailed });
  const query = useInfiniteQuery({
    ...settings,
    ...(keepPrevious && { placeholderData: keepPreviousData }),
    queryKey,
    queryFn: ({ pageParam }) => queryFn(pageParam),
    initialPageParam: 1,
    getNextPageParam,
  });
  useShortMemory(queryKey);
  useAnotherTry(queryKey, query.refetch, settings);
  return {
    ...query,
    rows: withoutDoubles(getInfiniteData(query.data) ?? []),
    count: query.data?.pages[0]?.count,
    firstPage: query.data?.pages[0],
    loadMore: () => {
      if (query.hasNextPage && !query.isFetchingNextPage) void query.fetchNextPage();
    },
  };
};

/** What a list needs of a paged query. A screen may put other rows in, such as those for the user's region. */
export type PagedRows<Row> = Pick<
  ReturnType<typeof usePagedQuery<Row>>,
  "isPending" | "isError" | "isFetching" | "isFetchNextPageError" | "isFetchingNextPage" | "hasNextPage" | "loadMore"
> & {
  rows: Row[];
  error: Error | null;
  refetch: () => Promise<{ isError: boolean }>;
};
