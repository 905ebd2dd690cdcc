import { type QueryKey, hashKey, useQuery, useSuspenseQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";

import { AppError } from "@/api/AppError";

import { freshEntry, isReadByItself, useFreshness } from "./freshness";
import { queryClient, type ServerKey, toQueryKey } from "./queryClient";

type Answers<Data> = {
  /** Runs after every successful answer, also one that brought nothing new. */
  onFetched?: (data: Data) => void;
  /** Runs after every failure that is not tried again. */
  onFailed?: (failure: Error) => void;
};

export type ServerQuery<Data> = Answers<Data> & {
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

/**
 * The query library tells nobody when an answer equals the last one, yet many screens must act on each.
 * The cache's own events do tell.
 */
export const useAnswers = <Data>(queryKey: QueryKey, { onFetched, onFailed }: Answers<Data>) => {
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
      const isTriedAgain = isReadByItself(hash) && AppError.from(event.action.error).isUncertain;
      if (!isTriedAgain) tellFailed(event.action.error as Error);
    });
  }, [hash, isListening]);
};

const NOT_FOUND = 404;

/**
 * When a refresh fails the last answer stays, and only `error` tells. But once the service says that something has gone,
 * there is no data any more.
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
    ...freshEntry(queryKey, queryFn, settings),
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
    ...freshEntry(queryKey, queryFn, settings),
  });
  useFreshness(queryKey, query.refetch, settings);
  return query;
};
