/*
 * Keeps the text of a reply to a mission comment and sends it. Submitting trims the text, lets
 * createOnce create the reply or find and correct one already made, and then adds the result to
 * the cached comment. Only after that is the field cleared and the keyboard closed, so a failed
 * request leaves the text to be sent again.
 */
import { useState } from "react";

import { requestCreateMissionComment, requestFetchMissionComment, requestUpdateMissionComment } from "@/api";
import { useCreateOnce, useEvent, useLeaveQuestion, useSending } from "@/hooks";
import { changed, type MissionComment } from "@/models";
import { dismissKeyboard } from "@/platform/keyboard";
import { changeWriting, provisionalId } from "@/query";
import { isMember, useUserStore } from "@/stores";
import { cutText, now } from "@/utils";

/**
 * The limit in characters, applied on each change of the text.
 */
const MAX_TEXT = 500;

/** Below what it answers, where the newest stands last. */
const showReply = (commentId: number, id: number, body: string) => {
  const customer = useUserStore.getState().user;
  const reply = { id, body, customer, createdAt: now().toISOString(), isMyComment: true };
  // The count is taken from the new list, so the two can't drift apart when a reply with the same
  // id is replaced.
  changeWriting<MissionComment>("missionComment", commentId, (comment) => {
    const others = comment.childMissionComments.filter((other) => other.id !== id);
    const replies = [...others, reply];
    return changed(comment, { childMissionComments: replies, childMissionCommentsCount: replies.length });
  });
};

/** What the user is writing under a mission comment. */
export const useReply = ({ comment }: { comment?: MissionComment }) => {
  const [text, setText] = useState("");
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<number>();
  useLeaveQuestion({
    // With a comment that has gone its replies are lost already.
    isChanged: comment !== undefined && text !== "",
    title: "다음에 글을 남길까요?",
    description: "지금까지 쓴 내용은 저장되지 않아요",
  });

  const submit = useEvent(() => {
    // Does nothing without text, without a loaded comment or when isMember says no.
    if (!text || !comment || !isMember()) return;
    return send(async () => {
      const body = text.trim();
      const id = await createOnce({
        contents: body,
        // The answer of the request isn't used for an id, so a provisional one stands for the
        // reply in the cache.
        create: async (deed) => {
          await requestCreateMissionComment({ body, parentMissionCommentId: comment.id }, deed);
          return provisionalId();
        },
        // Reads the replies again and looks for the user's own with exactly this trimmed text that
        // isNew accepts. Finding none gives undefined.
        find: async (isNew) => {
          const { childMissionComments: replies } = await requestFetchMissionComment(comment.id);
          return replies.find((reply) => reply.isMyComment && reply.body === body && isNew(reply))?.id;
        },
        // Hands back the id it was given, so the reply found is the one shown in the cache.
        correct: async (replyId) => {
          await requestUpdateMissionComment({ id: replyId, body });
          return replyId;
        },
      });
      showReply(comment.id, id, body);
      setText("");
      dismissKeyboard();
    });
  });
  return { text, setText: (written: string) => setText(cutText(written, MAX_TEXT)), isSending, submit };
};
