import { requestFetchStoreReviews } from "@/api";
import { queryKeys, usePagedQuery } from "@/query";

/** What visitors say about a store; `comments` is undefined until the first answer. */
export const useStoreComments = (storeId: number) => {
  const { rows, isPending, isFetchingNextPage, loadMore, refetch } = usePagedQuery({
    key: queryKeys.storeReviews(storeId),
    queryFn: (page) => requestFetchStoreReviews(storeId, page),
    retry: false,
    gcTime: 0,
  });
  return { comments: isPending ? undefined : rows, isFetchingNextPage, loadMore, refetch };
};
