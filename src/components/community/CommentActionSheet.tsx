import type { Ref } from "react";

import { useBottomSpace } from "../primitives/useSafeAreaInsets";
import { BottomSheetModal, type SheetModalHandle } from "../sheets/BottomSheetModal";
import { type ItemAction, ItemActions } from "./ItemActions";

export type CommentActionData = {
  /** The service says of these comments whose they are. */
  comment: { isMyComment?: boolean };
  /** Carries the choice out and closes the menu. */
  onAction: (action: ItemAction) => unknown;
};

/** The menu of a mission comment or of a reply to one. */
export const CommentActionSheet = ({ ref }: { ref?: Ref<SheetModalHandle<CommentActionData>> }) => {
  const bottomSpace = useBottomSpace();
  return (
    <BottomSheetModal<CommentActionData>
      ref={ref}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={{ paddingTop: 20, paddingBottom: bottomSpace + 20 }}
    >
      {({ comment, onAction }) => <ItemActions isMine={!!comment.isMyComment} onAction={onAction} />}
    </BottomSheetModal>
  );
};
