import { useState } from "react";

import { requestCreateSharedSpotComment, requestFetchSharedSpotComment } from "@/api";
import { useCreateOnce, useEvent, useSending } from "@/hooks";
import type { SharedSpot } from "@/models";
import { dismissKeyboard } from "@/platform/keyboard";
import { invalidate, queryKeys, sharedSpotCommentQuery } from "@/query";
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

  const submit = useEvent(() => {
    if (!text) return;
    return send(async () => {
      setText("");
      dismissKeyboard();
      try {
        await createOnce({
          contents: text,
          create: (deed) => requestCreateSharedSpotComment({ spotId, body: text, parentId }, deed),
          find: async (isNew) => (await fetchOwn(parentId)).find((own) => own.body === text.trim() && isNew(own)),
        });
      } catch (failure) {
        // Whoever has begun to write something else keeps that.
        setText((written) => written || text);
        throw failure;
      }
      onSent();
      void invalidate(queryKeys.mySharedSpotComments);
      await invalidate(sharedSpotCommentQuery(parentId).key);
    });
  });
  return { text, setText, isSending, submit };
};
