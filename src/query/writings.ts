import { changeRow } from "./changeRow";
import { queryKeys } from "./keys";
import type { ServerKey } from "./queryClient";

/** What people write, by the entries that show it. Different kinds may have the same ids. */
const shownIn = {
  /** With its comments and replies, whose ids are of one kind with it. */
  post: [queryKeys.post, queryKeys.postLists, queryKeys.hotPosts],
  missionComment: [queryKeys.missionComment, queryKeys.missionComments, queryKeys.missionCommentsWithCustomer],
  /** A story or review of the neighbourhood. */
  story: [queryKeys.neighborhoodCommunity, queryKeys.neighborhoodMap],
  storyComment: [queryKeys.neighborhoodComments],
  /** At a shared spot, with its replies. */
  spotComment: [queryKeys.spotComment, queryKeys.mySharedSpotComments],
  /** At a spot of one's own. */
  spotNote: [queryKeys.myPersonalSpotComments],
  storeReview: [queryKeys.storeReviews, queryKeys.myStoreReviews],
} satisfies Record<string, ServerKey[]>;

export type Writing = keyof typeof shownIn;

let lastProvisionalId = 0;

/** For what the service has accepted without telling its id, until it is read: nothing can be done with it yet. */
export const provisionalId = (): number => (lastProvisionalId -= 1);
export const isProvisional = (id: number): boolean => id < 0;

/**
 * Shows what the service has accepted, wherever the writing stands, before any of it is read anew. The change gives nothing
 * for what has been taken away.
 */
export const changeWriting = <Row extends object>(
  kind: Writing,
  id: number,
  change: (row: Row) => Row | undefined,
): void => {
  for (const key of shownIn[kind]) changeRow(key, id, change);
};
