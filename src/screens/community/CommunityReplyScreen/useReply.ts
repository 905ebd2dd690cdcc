import { useState } from "react";

import { requestCreateMissionComment, requestFetchMissionComment } from "@/api";
import { useCreateOnce, useEvent, useSending } from "@/hooks";
import type { MissionComment } from "@/models";
import { dismissKeyboard } from "@/platform/keyboard";
import { isMember } from "@/stores";
import { cutText } from "@/utils";

const MAX_TEXT = 500;

/** What the user is writing under a mission comment. */
export const useReply = ({ comment, reload }: { comment?: MissionComment; reload: () => Promise<unknown> }) => {
  const [text, setText] = useState("");
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<unknown>();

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
      await reload();
    });
  });
  return { text, setText: (written: string) => setText(cutText(written, MAX_TEXT)), isSending, submit };
};
