import { type Ref, useImperativeHandle, useRef } from "react";

import { CommunityMoreSheet, type CommunityMoreSheetHandle, type ItemAction } from "@/components";
import { isProvisional } from "@/query";
import { useUserStore } from "@/stores";

type Comment = { id: number; author?: { id: number } };

export type CommentMoreSheetHandle = {
  /** Gives what the user chose; nothing when the sheet was only closed. Without a comment it is the user's own. */
  show: (comment?: Comment) => Promise<ItemAction>;
};

type Question = { customer?: { id: number }; answer: (action: ItemAction) => void };

/** Asks what to do with a comment on a spot. */
export const CommentMoreSheet = ({ ref }: { ref?: Ref<CommentMoreSheetHandle> }) => {
  const menu = useRef<CommunityMoreSheetHandle<Question>>(null);
  useImperativeHandle(ref, () => ({
    show: (comment) =>
      new Promise((answer) => {
        if (comment && isProvisional(comment.id)) return;
        const { user } = useUserStore.getState();
        const customer = comment ? comment.author : user;
        // To a guest there is nobody to report.
        if (customer || user) menu.current?.expand({ customer, answer });
      }),
  }));
  return (
    <CommunityMoreSheet
      ref={menu}
      onAction={({ answer }, action) => {
        menu.current?.close();
        answer(action);
      }}
    />
  );
};
