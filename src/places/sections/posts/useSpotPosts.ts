import { requestFetchCommunityPostsOnlyUser } from "@/api";
import { queryKeys, usePagedQuery } from "@/query";

const PAGE_SIZE = 5;

/**
 * What was written at a shared spot or a station; `posts` is undefined until the first answer, and `retry` is there
 * when that was a failure.
 */
export const useSpotPosts = (spotGroupId: number) => {
  const { rows, isPending, isError, isFetchingNextPage, loadMore, refetch } = usePagedQuery({
    key: [queryKeys.placePosts, spotGroupId],
    queryFn: (page) => requestFetchCommunityPostsOnlyUser({ spotGroupId, page, pageSize: PAGE_SIZE }),
    retry: false,
  });
  const hasFailed = isError && !rows.length;
  return {
    posts: isPending || hasFailed ? undefined : rows,
    retry: hasFailed ? refetch : undefined,
    isFetchingNextPage,
    loadMore,
  };
};
