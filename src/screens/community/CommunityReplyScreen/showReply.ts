/*
 * Writes a sent reply into the cached mission comment as the user's own, stamped with the present
 * time, and sets the reply count from the resulting list.
 */
import { changed, type MissionComment, type MissionCommentReply } from "@/models";
import { changeWriting } from "@/query";
import { useUserStore } from "@/stores";
import { now } from "@/utils";

/** Below the comment that it answers, where the newest stands last. */
export const showReply = (commentId: number, sent: Pick<MissionCommentReply, "id" | "body">) => {
  const customer = useUserStore.getState().user;
  const reply = { ...sent, customer, createdAt: now().toISOString(), isMyComment: true };
  changeWriting<MissionComment>("missionComment", commentId, (comment) => {
    // An entry with the same id is dropped first, so it can't stand twice: replies 3, 5 and 8 with
    // 5 sent again become 3, 8, 5.
    const replies = [...comment.childMissionComments.filter(({ id }) => id !== reply.id), reply];
    return changed(comment, { childMissionComments: replies, childMissionCommentsCount: replies.length });
  });
};
