import { requestFetchSharedSpotComment } from "@/api/comments";

import { queryKeys } from "./keys";

/** A comment at a shared spot, with its replies. */
export const sharedSpotCommentQuery = (id: number) => ({
  key: [queryKeys.spotComment, id],
  queryFn: () => requestFetchSharedSpotComment(id),
});
