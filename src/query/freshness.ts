import { NavigationContext } from "@react-navigation/native";
import { hashKey, type QueryKey } from "@tanstack/react-query";
import { useContext, useEffect, useEffectEvent } from "react";

import { AppError } from "@/api/AppError";
import { inBackground, isInBackground } from "@/api/request";

import { getDeedCount, isDeedUnderWay, lookAround, onDeed } from "./deeds";
import { isWorthAnotherTry, queryClient, type ServerKey, toQueryKey } from "./queryClient";

/** Entries that were last read without being asked for. Nobody is told when such a read fails: it is made again. */
const readByItself = new Set<string>();
export const isReadByItself = (hash: string) => readByItself.has(hash);

/** After how many deeds an entry was last read. */
const readAfter = new Map<string, number>();
queryClient.getQueryCache().subscribe(({ type, query }) => {
  if (type !== "removed") return;
  readAfter.delete(query.queryHash);
  readByItself.delete(query.queryHash);
});

const isOutdated = (hash: string) => readAfter.get(hash) !== getDeedCount();

/** Notes when an entry is read, and whether somebody has asked for it. An answer without its data is a failure. */
const noteRead =
  <Data, Call extends object>(queryKey: QueryKey, queryFn: (call: Call) => Promise<Data>) =>
  async (call: Call): Promise<Data> => {
    const hash = hashKey(queryKey);
    const countBefore = getDeedCount();
    const isFurtherPage = "pageParam" in call && call.pageParam !== 1;
    if (!isFurtherPage) {
      const isByItself = isInBackground() && queryClient.getQueryData(queryKey) !== undefined;
      if (isByItself) readByItself.add(hash);
      else readByItself.delete(hash);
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

/** What the library is told of an entry that is read anew after deeds; `useFreshness` does so. */
export const freshEntry = <Data, Call extends object>(
  queryKey: QueryKey,
  queryFn: (call: Call) => Promise<Data>,
  { retry, staleTime = 0 }: { retry?: boolean; staleTime?: number },
) => ({
  queryKey,
  queryFn: noteRead(queryKey, queryFn),
  // What nobody has asked for is made again by `useFreshness` alone, which waits until nothing else is being done.
  retry: (failures: number, failure: Error) =>
    !readByItself.has(hashKey(queryKey)) && (retry ?? isWorthAnotherTry(failures, failure)),
  // Nothing counts as fresh that a deed may have changed since, but for what never changes.
  staleTime: ({ queryHash }: { queryHash: string }) =>
    staleTime !== Infinity && isOutdated(queryHash) ? 0 : staleTime,
});

type Freshness = { enabled?: boolean; refetchInterval?: number | false; staleTime?: number };

const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 30_000;

/**
 * Reads an entry anew after each deed, which may have changed it: at once if its screen is in front, otherwise when the
 * screen comes there. A read that fails is made again, and until there is an answer the last one stays on show. Polls go on
 * by themselves, and what never changes is kept.
 */
export const useFreshness = (
  queryKey: QueryKey,
  refetch: (options: { cancelRefetch: boolean }) => Promise<{ data: unknown; error: Error | null }>,
  { enabled = true, refetchInterval, staleTime }: Freshness,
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
 * For what others may have changed: every entry whose key begins with one of these is outdated. Those in front have been read
 * anew at the end.
 */
export const outdate = async (keys: ServerKey[]): Promise<void> => {
  const entries = keys.flatMap((key) => queryClient.getQueryCache().findAll({ queryKey: toQueryKey(key) }));
  for (const { queryHash, state } of entries) if (state.fetchStatus === "idle") readAfter.delete(queryHash);
  lookAround();
  await Promise.allSettled(entries.map(({ promise }) => promise));
};
