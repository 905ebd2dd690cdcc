import { requestCreateSharedSpotComment, requestEditComment, requestFetchSharedSpotComment } from "@/api";
import { useReply } from "@/hooks";
import { build, changed, SharedSpot } from "@/models";
import { changeWriting } from "@/query";
import { useUserStore } from "@/stores";
import { now } from "@/utils";

/** The viewer's own replies. */
const fetchOwn = async (commentId: number) => {
  const { replies } = await requestFetchSharedSpotComment(commentId);
  const myId = useUserStore.getState().user?.id;
  return replies.filter(({ author }) => author?.id === myId);
};

/** Below the comment that it answers, where the newest stands last. */
const showReply = (commentId: number, { id, body }: { id: number; body: string }) => {
  const customer = useUserStore.getState().user;
  const reply = build(SharedSpot.CommentBase, {
    id,
    description: body,
    createdAt: now().toISOString(),
    customer,
  });
  changeWriting<SharedSpot.Comment>("spotComment", commentId, (comment) =>
    changed(comment, { replies: [...comment.replies.filter((other) => other.id !== id), reply] }),
  );
};

type Options = {
  spotId: number;
  commentId: number;
  /** The comment has been taken away. */
  isGone: boolean;
  /** It is there, and about to be shown. */
  onSent: () => void;
};

/** What the viewer is writing under a comment. */
export const useThreadReply = ({ spotId, commentId, isGone, onSent }: Options) =>
  useReply({
    isGone,
    create: (body, deed) => requestCreateSharedSpotComment({ spotId, body, parentId: commentId }, deed),
    readOwn: () => fetchOwn(commentId),
    edit: ({ id, body }) => requestEditComment({ commentId: id, body }),
    onSent: (reply) => {
      onSent();
      showReply(commentId, reply);
    },
  });
