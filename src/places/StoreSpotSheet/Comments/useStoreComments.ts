import { requestFetchStoreReviews } from "@/api";
import { queryKeys, usePagedQuery } from "@/query";

/** What visitors say about a store; `comments` is undefined until the first answer, and after a failure. */
export const useStoreComments = (storeId: number) => {
  const { rows, isPending, isError, isFetchingNextPage, loadMore, refetch } = usePagedQuery({
    key: queryKeys.storeReviews(storeId),
    queryFn: (page) => requestFetchStoreReviews(storeId, page),
    retry: false,
    gcTime: 0,
  });
  const hasFailed = isError && !rows.length;
  return { comments: isPending || hasFailed ? undefined : rows, hasFailed, isFetchingNextPage, loadMore, refetch };
};
