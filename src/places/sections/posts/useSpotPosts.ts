import { requestFetchCommunityPostsOnlyUser } from "@/api";
import { queryKeys, usePagedQuery } from "@/query";

const PAGE_SIZE = 5;

/** What was written at a shared spot or a station; `posts` is undefined until the first answer. */
export const useSpotPosts = (spotGroupId: number) => {
  const { rows, isPending, isFetchingNextPage, loadMore } = usePagedQuery({
    key: [queryKeys.placePosts, spotGroupId],
    queryFn: (page) => requestFetchCommunityPostsOnlyUser({ spotGroupId, page, pageSize: PAGE_SIZE }),
    retry: false,
  });
  return { posts: isPending ? undefined : rows, isFetchingNextPage, loadMore };
};
