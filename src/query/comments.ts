import { requestFetchSharedSpotComment } from "@/api/comments";

/** A comment at a shared spot, with its replies. */
export const sharedSpotCommentQuery = (id: number) => ({
  key: `/comments/${id}`,
  queryFn: () => requestFetchSharedSpotComment(id),
});
