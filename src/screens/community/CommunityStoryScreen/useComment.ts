import { useState } from "react";

import { requestCreateNeighborhoodCommunityComment } from "@/api";
import { useCreateOnce, useEvent, useLeaveQuestion, useSending } from "@/hooks";
import { dismissKeyboard } from "@/platform/keyboard";
import { isMember, useUserStore } from "@/stores";

import { fetchComments } from "./useCommunityStory";

/** The viewer's own comments. */
const fetchOwn = async (storyId: number) => {
  const { rows } = await fetchComments(storyId);
  const myId = useUserStore.getState().user?.id;
  return rows.filter(({ customer }) => customer?.id === myId);
};

/** What the viewer is writing under a story. */
export const useComment = ({ storyId }: { storyId: number }) => {
  const [text, setText] = useState("");
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<unknown>();
  useLeaveQuestion({
    isChanged: text !== "",
    title: "다음에 글을 남길까요?",
    description: "지금까지 쓴 내용은 저장되지 않아요",
  });
  const submit = useEvent(() => {
    if (!text || !isMember()) return;
    return send(async () => {
      await createOnce({
        contents: text,
        create: (deed) => requestCreateNeighborhoodCommunityComment({ id: storyId, description: text }, deed),
        find: async (isNew) => (await fetchOwn(storyId)).find((own) => own.description === text.trim() && isNew(own)),
      });
      setText("");
      dismissKeyboard();
    });
  });
  return { text, setText, isSending, submit };
};
