import { hashKey, type InfiniteData, keepPreviousData, type QueryKey, useInfiniteQuery } from "@tanstack/react-query";
import { useEffect, useState } from "react";

import type { Page } from "@/api/page";

import { freshEntry, useFreshness } from "./freshness";
import { getInfiniteData, getNextPageParam, withoutDoubles } from "./paging";
import { queryClient, toQueryKey } from "./queryClient";
import { type ServerQuery, useAnswers } from "./useServerQuery";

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
 * The library would refresh a long list page after page. This reads all pages in one call, and hands them out when the
 * library asks for them. If the service gives fewer rows than that, the rest is read page by page.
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
    ...freshEntry(queryKey, ({ pageParam }: { pageParam: number }) => readPage(pageParam), settings),
    ...(keepPrevious && { placeholderData: keepPreviousData }),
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
