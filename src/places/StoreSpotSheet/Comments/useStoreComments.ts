import { requestFetchStoreReviews } from "@/api";
import { queryKeys, usePagedQuery } from "@/query";

/** What visitors say about a store; `comments` is undefined until the first answer, and after a failure. */
export const useStoreComments = (storeId: number) => {
  const { rows, isPending, error, isFetchingNextPage, loadMore, refetch } = usePagedQuery({
    key: [queryKeys.storeReviews, storeId],
    queryFn: (page) => requestFetchStoreReviews(storeId, page),
    retry: false,
    gcTime: 0,
  });
  const failure = rows.length ? null : error;
  return { comments: isPending || failure ? undefined : rows, failure, isFetchingNextPage, loadMore, refetch };
};
