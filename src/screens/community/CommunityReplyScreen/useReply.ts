import { useState } from "react";

import { requestCreateMissionComment, requestFetchMissionComment } from "@/api";
import { useCreateOnce, useEvent, useLeaveQuestion, useSending } from "@/hooks";
import type { MissionComment } from "@/models";
import { dismissKeyboard } from "@/platform/keyboard";
import { isMember } from "@/stores";
import { cutText } from "@/utils";

const MAX_TEXT = 500;

/** What the user is writing under a mission comment. */
export const useReply = ({ comment }: { comment?: MissionComment }) => {
  const [text, setText] = useState("");
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<unknown>();
  useLeaveQuestion({
    // With a comment that has gone its replies are lost already.
    isChanged: comment !== undefined && text !== "",
    title: "다음에 글을 남길까요?",
    description: "지금까지 쓴 내용은 저장되지 않아요",
  });

  const submit = useEvent(() => {
    if (!text || !comment || !isMember()) return;
    return send(async () => {
      await createOnce({
        contents: text,
        create: (deed) => requestCreateMissionComment({ body: text, parentMissionCommentId: comment.id }, deed),
        find: async (isNew) => {
          const { childMissionComments: replies } = await requestFetchMissionComment(comment.id);
          return replies.find((reply) => reply.isMyComment && reply.body === text.trim() && isNew(reply));
        },
      });
      setText("");
      dismissKeyboard();
    });
  });
  return { text, setText: (written: string) => setText(cutText(written, MAX_TEXT)), isSending, submit };
};
