import { useState } from "react";

import { requestCreateMissionComment, requestFetchMissionComment } from "@/api";
import { useCreateOnce, useEvent, useSending } from "@/hooks";
import type { MissionComment } from "@/models";
import { dismissKeyboard } from "@/platform/keyboard";
import { isMember } from "@/stores";

const MAX_TEXT = 500;

/** What the user is writing under a mission comment. */
export const useReply = ({ comment, reload }: { comment?: MissionComment; reload: () => Promise<unknown> }) => {
  const [text, setText] = useState("");
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<number[], true>();

  const submit = useEvent(() => {
    if (!text || !comment || !isMember()) return;
    return send(async () => {
      await createOnce({
        before: comment.childMissionComments.map(({ id }) => id),
        create: async (deed) => {
          await requestCreateMissionComment({ body: text, parentMissionCommentId: comment.id }, deed);
          return true;
        },
        find: async (known) => {
          const { childMissionComments: replies } = await requestFetchMissionComment(comment.id);
          const isThere = replies.some(
            ({ id, body, isMyComment }) => isMyComment && body === text && !known.includes(id),
          );
          return isThere || undefined;
        },
      });
      setText("");
      dismissKeyboard();
      await reload();
    });
  });
  return { text, setText: (written: string) => setText(written.slice(0, MAX_TEXT)), isSending, submit };
};
