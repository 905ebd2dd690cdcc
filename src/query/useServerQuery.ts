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
import { useContext, useEffect, useEffectEvent, useState } from "react";

import { AppError } from "@/api/AppError";
import type { Page } from "@/api/page";
import { inBackground, isInBackground } from "@/api/request";

import { getInfiniteData, getNextPageParam, withoutDoubles } from "./paging";
import { getDeedCount, isDeedUnderWay, lookAround, onDeed } from "./deeds";
import { isWorthAnotherTry, queryClient, type ServerKey, toQueryKey } from "./queryClient";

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
  retry?: boolean;
  retryDelay?: number;
  staleTime?: number;
  /** How long an answer is kept that no screen shows. */
  gcTime?: number;
  refetchInterval?: number | false;
  /** Shows the last entry's data until that of a new key has come. */
  keepPrevious?: boolean;
};

/** Entries on show that are read anew without anybody having asked for it. Nobody is told when that fails: it is made again. */
const readByItself = new Set<string>();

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
      if (event.action.type !== "error") return;
      const isTriedAgain = readByItself.has(hash) && AppError.from(event.action.error).isUncertain;
      if (!isTriedAgain) tellFailed(event.action.error as Error);
    });
  }, [hash, isListening]);
};

/** After how many deeds an entry was last read. */
const readAfter = new Map<string, number>();
queryClient.getQueryCache().subscribe(({ type, query }) => {
  if (type !== "removed") return;
  readAfter.delete(query.queryHash);
  readByItself.delete(query.queryHash);
});

const isOutdated = (hash: string) => readAfter.get(hash) !== getDeedCount();

/** An answer without its data is a failure: the query library would tell the user so in its own words. */
const noteRead =
  <Data, Call extends object>(queryKey: QueryKey, queryFn: (call: Call) => Promise<Data>) =>
  async (call: Call): Promise<Data> => {
    const hash = hashKey(queryKey);
    const countBefore = getDeedCount();
    const isFurtherPage = "pageParam" in call && call.pageParam !== 1;
    if (!isFurtherPage) {
      const isByItself = isInBackground() && queryClient.getQueryData(queryKey) !== undefined;
      readByItself[isByItself ? "add" : "delete"](hash);
      readAfter.set(hash, countBefore);
    }
    try {
      const data = await (readByItself.has(hash) ? inBackground(() => queryFn(call)) : queryFn(call));
      if (data === undefined) throw new TypeError("The answer holds no data");
      return data;
    } catch (failure) {
      if (readAfter.get(hash) === countBefore) readAfter.delete(hash);
      throw failure;
    }
  };

/** What nobody has asked for is made again by `useFreshness` alone, which waits until nothing else is being done. */
const retryOf = (queryKey: QueryKey, retry?: boolean) => (failures: number, failure: Error) =>
  !readByItself.has(hashKey(queryKey)) && (retry ?? isWorthAnotherTry(failures, failure));

/** Nothing counts as fresh that a deed may have changed since, but for what never changes. */
const untilDeed = (staleTime?: number) =>
  staleTime === Infinity || !staleTime
    ? staleTime
    : ({ queryHash }: { queryHash: string }) => (isOutdated(queryHash) ? 0 : staleTime);

const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 30_000;

/**
 * A deed may have changed whatever was read before it. What is in front is read anew then, until there is an answer,
 * everything else when its screen next comes to the front; so is a read that failed. Until the answer is there, what was
 * known stays on show. A poll goes on by itself, and what never changes is kept.
 */
const useFreshness = (
  queryKey: QueryKey,
  refetch: (options: { cancelRefetch: boolean }) => Promise<{ data: unknown; error: Error | null }>,
  {
    enabled = true,
    refetchInterval,
    staleTime,
  }: Pick<ServerQuery<unknown>, "enabled" | "refetchInterval" | "staleTime">,
) => {
  const screen = useContext(NavigationContext);
  const hash = hashKey(queryKey);
  const isDue = () => staleTime !== Infinity && isOutdated(hash);
  /** Tells how long to wait before the next look, while there is still something to be read. */
  const look = useEffectEvent(async (pause: number): Promise<number | undefined> => {
    const state = queryClient.getQueryState(queryKey);
    if (!state || !enabled || refetchInterval || screen?.isFocused() === false) return undefined;
    // The end of that is another reason to look.
    if (isDeedUnderWay()) return undefined;
    if (!isDue() && state.fetchStatus === "idle" && state.status !== "error") return undefined;
    // What somebody else has begun to read since serves as well.
    const { data, error } = await inBackground(() => refetch({ cancelRefetch: isDue() }));
    // The first read can't be given up, though it may have begun before the deed.
    if (!error) return isDue() ? 0 : undefined;
    // Whoever has nothing to show offers another try instead.
    return data !== undefined && AppError.from(error).isUncertain ? pause : undefined;
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let hasGone = false;
    const lookIn = (time: number, nextPause = FIRST_PAUSE) => {
      clearTimeout(timer);
      timer = setTimeout(() => void lookNow(nextPause), time);
    };
    const lookNow = async (pause = FIRST_PAUSE) => {
      const time = await look(pause);
      if (time !== undefined && !hasGone) lookIn(time, time ? Math.min(time * 2, LONGEST_PAUSE) : pause);
    };
    // What is known from earlier may be outdated.
    if (queryClient.getQueryCache().get(hash)?.state.data !== undefined) lookIn(0);
    const stops = [
      onDeed(() => void lookNow()),
      // Once everybody else has heard of it.
      screen?.addListener("focus", () => lookIn(0)),
    ];
    return () => {
      hasGone = true;
      for (const stop of stops) stop?.();
      clearTimeout(timer);
    };
  }, [hash, screen]);
};

/** Reads anew what nobody has asked for, such as when a screen comes to the front; not what is being read already. */
export const readAnew = (refetch: (options: { cancelRefetch: boolean }) => Promise<unknown>): void =>
  void inBackground(() => refetch({ cancelRefetch: false }));

/**
 * Outdates every entry that begins with one of these keys: for what changes by others' deeds. What is in front is read by
 * the end of this.
 */
export const outdate = async (keys: ServerKey[]): Promise<void> => {
  const entries = keys.flatMap((key) => queryClient.getQueryCache().findAll({ queryKey: toQueryKey(key) }));
  for (const { queryHash, state } of entries) if (state.fetchStatus === "idle") readAfter.delete(queryHash);
  lookAround();
  await Promise.allSettled(entries.map(({ promise }) => promise));
};

const NOT_FOUND = 404;

/**
 * Whoever has something to show goes on showing it: a refresh that failed is told by `error` alone. What has gone from the
 * service is no old answer, though.
 */
const withLastAnswer = <Query extends { data: unknown; error: Error | null; isLoadingError: boolean }>(
  query: Query,
): Query => {
  const isGone = () => !!query.error && AppError.from(query.error).statusCode === NOT_FOUND;
  // The library draws a screen anew only for what it reads of the query, so nothing may be copied here.
  return new Proxy(query, {
    get: (_query, field) => {
      if (field === "isError") return query.isLoadingError || isGone();
      return field === "data" && isGone() ? undefined : Reflect.get(query, field);
    },
  });
};

/** One cached read of the service: a screen's way to its data. */
export const useServerQuery = <Data>({
  key,
  queryFn,
  onFetched,
  onFailed,
  keepPrevious,
  known,
  ...settings
}: ServerQuery<Data> & {
  /** What is on show elsewhere, until the answer has come. */
  known?: Data;
}) => {
  const queryKey = toQueryKey(key);
  useAnswers<Data>(queryKey, { onFetched, onFailed });
  const query = useQuery<Data>({
    ...settings,
    retry: retryOf(queryKey, settings.retry),
    staleTime: untilDeed(settings.staleTime),
    queryKey,
    queryFn: noteRead(queryKey, queryFn),
    initialData: known as undefined,
    // What is switched off between two keys, as by signing out, has no last entry.
    ...(keepPrevious &&
      settings.enabled !== false && { placeholderData: (previous: Data | undefined) => previous as never }),
  });
  useFreshness(queryKey, query.refetch, settings);
  return withLastAnswer(query);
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
  const query = useSuspenseQuery<Data>({
    ...settings,
    retry: retryOf(queryKey, settings.retry),
    staleTime: untilDeed(settings.staleTime),
    queryKey,
    queryFn: noteRead(queryKey, queryFn),
  });
  useFreshness(queryKey, query.refetch, settings);
  return query;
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
  queryFn: (page: number, pageSize?: number) => Promise<Page<Row> & Extra>;
  /** Given where the service takes any size: all pages on show are then read anew by one call. */
  pageSize?: number;
  onFetched?: () => void;
};

/**
 * The library reads a long list anew page by page. This reads all of it as one page, and hands out its parts as they are
 * asked for; where the service has given fewer, the rest is read as before.
 */
const useOneCall = <Answer extends Page<unknown>>(
  queryKey: QueryKey,
  queryFn: (page: number, pageSize?: number) => Promise<Answer>,
  pageSize?: number,
) => {
  const [parts] = useState(() => new Map<number, Answer>());
  return async (page: number): Promise<Answer> => {
    const part = parts.get(page);
    if (part && page > 1) {
      parts.delete(page);
      return part;
    }
    const shown = queryClient.getQueryData<InfiniteData<Answer>>(queryKey)?.pages.length ?? 0;
    if (!pageSize || page > 1 || shown < 2) return queryFn(page, pageSize);
    const asked = shown * pageSize;
    const all = await queryFn(1, asked);
    // The service may give fewer rows a call: then the list goes on, and its pages are read as before from there.
    const isWhole = all.rows.length >= Math.min(asked, all.count ?? asked);
    const count = Math.max(1, (isWhole ? Math.ceil : Math.floor)(all.rows.length / pageSize));
    parts.clear();
    for (let number = 1; number <= count; number++) {
      const rows = all.rows.slice((number - 1) * pageSize, number * pageSize);
      parts.set(number, { ...all, rows, nextPage: number + 1, isLast: isWhole && number === count && all.isLast });
    }
    return parts.get(1) as Answer;
  };
};

/**
 * A list that grows by pages: `rows` joins those that are there, `loadMore` brings the next one, `count` is the
 * service's number of all, and `firstPage` what else came with the first one.
 */
export const usePagedQuery = <Row, Extra = object>({
  key,
  queryFn,
  pageSize,
  onFetched,
  onFailed,
  keepPrevious,
  ...settings
}: PagedQuery<Row, Extra>) => {
  const queryKey = toQueryKey(key);
  const readPage = useOneCall(queryKey, queryFn, pageSize);
  useAnswers(queryKey, { onFetched, onFailed });
  const query = useInfiniteQuery({
    ...settings,
    retry: retryOf(queryKey, settings.retry),
    staleTime: untilDeed(settings.staleTime),
    ...(keepPrevious && { placeholderData: keepPreviousData }),
    queryKey,
    queryFn: noteRead(queryKey, ({ pageParam }: { pageParam: number }) => readPage(pageParam)),
    initialPageParam: 1,
    getNextPageParam,
  });
  useShortMemory(queryKey);
  useFreshness(queryKey, query.refetch, settings);
  return {
    ...query,
    isError: query.isLoadingError || query.isFetchNextPageError,
    rows: withoutDoubles(getInfiniteData(query.data) ?? []),
    count: query.data?.pages[0]?.count,
    firstPage: query.data?.pages[0],
    loadMore: () => {
      if (!query.hasNextPage || query.isFetchingNextPage) return;
      const bringNext = () => void query.fetchNextPage({ cancelRefetch: false });
      // The next page would cut off what is being read.
      const reading = query.isFetching && queryClient.getQueryCache().get(hashKey(queryKey))?.promise;
      if (reading) void reading.then(bringNext, bringNext);
      else bringNext();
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
