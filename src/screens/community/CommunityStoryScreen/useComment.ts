import { useState } from "react";

import { type NeighborhoodCommentRow, requestCreateNeighborhoodCommunityComment } from "@/api";
import { useCreateOnce, useEvent, useSending } from "@/hooks";
import { dismissKeyboard } from "@/platform/keyboard";
import { isMember, useUserStore } from "@/stores";

import { fetchComments } from "./useCommunityStory";

type Options = { storyId: number; comments: NeighborhoodCommentRow[]; reload: () => Promise<unknown> };

/** The viewer's own comment that wasn't there before. */
const findComment = async (storyId: number, description: string, known: number[]) => {
  const { rows } = await fetchComments(storyId);
  const myId = useUserStore.getState().user?.id;
  return rows.find((row) => row.customer?.id === myId && row.description === description && !known.includes(row.id))
    ?.id;
};

/** What the viewer is writing under a story. */
export const useComment = ({ storyId, comments, reload }: Options) => {
  const [text, setText] = useState("");
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<number[], unknown>();
  const submit = useEvent(() => {
    if (!text || !isMember()) return;
    return send(async () => {
      await createOnce({
        before: comments.map(({ id }) => id),
        create: (deed) => requestCreateNeighborhoodCommunityComment({ id: storyId, description: text }, deed),
        find: (known) => findComment(storyId, text, known),
      });
      setText("");
      dismissKeyboard();
      await reload();
    });
  });
  return { text, setText, isSending, submit };
};
