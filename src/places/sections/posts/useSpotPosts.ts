import { requestFetchCommunityPostsOnlyUser } from "@/api";
import { queryKeys, usePagedQuery } from "@/query";

/**
 * What was written at a shared spot or a station; `posts` is undefined until the first answer, and `failure` is there
 * when that was one.
 */
export const useSpotPosts = (spotGroupId: number) => {
  const { rows, isPending, error, isFetchingNextPage, loadMore, refetch } = usePagedQuery({
    key: [...queryKeys.placePosts, spotGroupId],
    pageSize: 5,
    queryFn: (page, pageSize) => requestFetchCommunityPostsOnlyUser({ spotGroupId, page, pageSize }),
    retry: false,
  });
  const failure = rows.length ? null : error;
  return {
    posts: isPending || failure ? undefined : rows,
    failure,
    refetch,
    isFetchingNextPage,
    loadMore,
  };
};
