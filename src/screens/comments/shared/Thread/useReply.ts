import { useState } from "react";

import { requestCreateSharedSpotComment, requestFetchSharedSpotComment } from "@/api";
import { useCreateOnce, useEvent, useSending } from "@/hooks";
import type { SharedSpot } from "@/models";
import { dismissKeyboard } from "@/platform/keyboard";
import { invalidate, queryKeys, sharedSpotCommentQuery } from "@/query";
import { useUserStore } from "@/stores";

/** The viewer's own reply that wasn't there before. */
const findReply = async (commentId: number, body: string, known: number[]) => {
  const { replies } = await requestFetchSharedSpotComment(commentId);
  const myId = useUserStore.getState().user?.id;
  return replies.find((reply) => reply.author?.id === myId && reply.body === body && !known.includes(reply.id))?.id;
};

type Reply = {
  spotId: number;
  comment: SharedSpot.Comment;
  /** It is there, and about to be shown. */ onSent: () => void;
};

/** What the viewer is writing under a comment. */
export const useReply = ({ spotId, comment: { id: parentId, replies }, onSent }: Reply) => {
  const [text, setText] = useState("");
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<number[], number | true>();

  const submit = useEvent(() => {
    if (!text) return;
    return send(async () => {
      setText("");
      dismissKeyboard();
      try {
        await createOnce({
          before: replies.map(({ id }) => id),
          create: async (deed) => {
            await requestCreateSharedSpotComment({ spotId, body: text, parentId }, deed);
            return true;
          },
          find: (known) => findReply(parentId, text, known),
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
