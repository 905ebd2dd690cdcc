/*
 * Connects the general reply hook with the comments of one story: how to create, edit and find the
 * viewer's own. After a comment is sent, it is added to the cached list and the story's count is
 * raised, so both show it before the next read.
 */
import {
  type NeighborhoodCommentRow,
  type NeighborhoodRow,
  requestCreateNeighborhoodCommunityComment,
  requestEditComment,
} from "@/api";
import { useReply } from "@/hooks";
import { addRow, changeWriting, queryKeys } from "@/query";
import { useUserStore } from "@/stores";
import { now } from "@/utils";

import { fetchComments } from "./useCommunityStory";

/** The viewer's own comments. */
const fetchOwn = async (storyId: number) => {
  const { rows } = await fetchComments(storyId);
  // Reads the store directly, since this runs outside of rendering and needs the user of this
  // moment.
  const myId = useUserStore.getState().user?.id;
  return rows
    .filter(({ customer }) => customer?.id === myId)
    .map(({ id, description, createdAt }) => ({ id, body: description, createdAt }));
};

/** Counts a story's comments as they are before the story has been read anew. */
export const countComment = (storyId: number, difference: 1 | -1) =>
  changeWriting<NeighborhoodRow>("story", storyId, ({ totalCommentsCnt, ...story }) => ({
    ...story,
    totalCommentsCnt: (totalCommentsCnt || 0) + difference,
  }));

/** What the viewer is writing under a story. */
export const useComment = (storyId: number, { isGone }: { isGone: boolean }) =>
  useReply({
    isGone,
    create: (description, deed) => requestCreateNeighborhoodCommunityComment({ id: storyId, description }, deed),
    readOwn: () => fetchOwn(storyId),
    edit: ({ id, body }) => requestEditComment({ commentId: id, body }),
    onSent: ({ id, body }) => {
      const customer = useUserStore.getState().user;
      // Built here from the sent text, the local time and the stored user, so that the row has a
      // writer and an age at once.
      const comment: NeighborhoodCommentRow = { id, description: body, createdAt: now().toISOString(), customer };
      addRow([queryKeys.neighborhoodComments, "comments", storyId], comment);
      // The list and the count are cached apart, so both have to change. A count of 4 becomes 5,
      // and a missing one is taken as 0 and becomes 1.
      countComment(storyId, 1);
    },
  });
