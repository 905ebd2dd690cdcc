import { type Ref, useImperativeHandle, useRef } from "react";

import { useUserStore } from "@/stores/userStore";

import { useBottomSpace } from "../primitives/useSafeAreaInsets";
import { BottomSheetModal, type SheetModalHandle } from "../sheets/BottomSheetModal";
import { type ItemAction, ItemActions } from "./ItemActions";

/** Anything written in the community; none has a writer who has left. */
type WrittenItem = { customer?: { id?: number } };

export type CommunityMoreSheetHandle<Item> = {
  /** Opens the menu of an item. */
  expand: (item: Item) => void;
  close: () => void;
};

type Props<Item> = {
  ref?: Ref<CommunityMoreSheetHandle<Item>>;
  /** Carries the choice out and closes the menu. */
  onAction: (item: Item, action: ItemAction) => unknown;
};

/** The menu behind the three dots of a post, a story or a comment. */
export const CommunityMoreSheet = <Item extends WrittenItem>({ ref, onAction }: Props<Item>) => {
  const sheet = useRef<SheetModalHandle<Item>>(null);
  const bottomSpace = useBottomSpace();
  const userId = useUserStore(({ user }) => user?.id);
  useImperativeHandle(ref, () => ({
    expand: (item) => sheet.current?.present(item),
    close: () => sheet.current?.close(),
  }));
  return (
    <BottomSheetModal<Item>
      ref={sheet}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={{ paddingTop: 20, paddingBottom: bottomSpace + 20 }}
    >
      {(item) => (
        <ItemActions
          isMine={userId !== undefined && item.customer?.id === userId}
          onAction={(action) => onAction(item, action)}
        />
      )}
    </BottomSheetModal>
  );
};
