/*
 * Holds the text of a reply and sends it under a parent comment. `submit` goes through
 * `createOnce`, which is given both a way to create the reply and a way to find it among the
 * viewer's own. Only after that succeeds is the text cleared, the keyboard closed and `onSent`
 * called, so a failure keeps what was typed.
 */
import { useState } from "react";

import { requestCreateSharedSpotComment, requestFetchSharedSpotComment } from "@/api";
import { useCreateOnce, useEvent, useLeaveQuestion, useSending } from "@/hooks";
import type { SharedSpot } from "@/models";
import { dismissKeyboard } from "@/platform/keyboard";
import { useUserStore } from "@/stores";

/** The viewer's own replies. */
const fetchOwn = async (commentId: number) => {
  const { replies } = await requestFetchSharedSpotComment(commentId);
  const myId = useUserStore.getState().user?.id;
  return replies.filter(({ author }) => author?.id === myId);
};

type Reply = {
  spotId: number;
  comment: SharedSpot.Comment;
  /** It is there, and about to be shown. */ onSent: () => void;
};

/** What the viewer is writing under a comment. */
export const useReply = ({ spotId, comment: { id: parentId }, onSent }: Reply) => {
  const [text, setText] = useState("");
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<unknown>();
  useLeaveQuestion({
    isChanged: text !== "",
    title: "다음에 글을 남길까요?",
    description: "지금까지 쓴 내용은 저장되지 않아요",
  });

  const submit = useEvent(() => {
    if (!text) return;
    return send(async () => {
      await createOnce({
        contents: text,
        // `find` compares with the trimmed text, so a typed "ok " matches a reply stored as "ok".
        // `isNew` must accept it too, as the viewer may have written the same words before.
        create: (deed) => requestCreateSharedSpotComment({ spotId, body: text, parentId }, deed),
        find: async (isNew) => (await fetchOwn(parentId)).find((own) => own.body === text.trim() && isNew(own)),
      });
      setText("");
      dismissKeyboard();
      onSent();
    });
  });
  return { text, setText, isSending, submit };
};
