import { useIsFocused } from "@react-navigation/native";
import { type Ref, useImperativeHandle, useRef, useState } from "react";

import { BottomSheet, type SheetHandle, useSafeAreaInsets } from "@/components";
import { useDimensions } from "@/hooks";

import { Contents, Footer } from "./sections";

export type SpotGroupSheetHandle = Pick<SheetHandle, "snapToIndex" | "close"> & {
  present: () => void;
  dismiss: () => void;
};

type Props = {
  ref?: Ref<SpotGroupSheetHandle>;
  /** The shared spot or station to show. */
  spotGroupId?: number;
  /** After the sheet was closed, and when it has done its work. */
  onDismiss: () => void;
  /** Reads the map anew. */
  refetch: () => Promise<unknown>;
};

const CLOSED = -1;
const FIRST_INDEX = 1;

/** What there is at a place of the map, over the screen that shows the map. */
export const SpotGroupInformationSheet = ({ ref, spotGroupId, onDismiss, refetch }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const { window } = useDimensions();
  const isFocused = useIsFocused();
  const sheet = useRef<SheetHandle>(null);
  /** Who is told of the closing may close the sheet once more. */
  const isOpen = useRef(false);
  const [index, setIndex] = useState(CLOSED);

  const snapToIndex = (next: number) => {
    isOpen.current = true;
    sheet.current?.snapToIndex(next);
  };
  const close = () => {
    if (isOpen.current) sheet.current?.close();
  };
  useImperativeHandle(ref, () => ({ present: () => snapToIndex(FIRST_INDEX), snapToIndex, dismiss: close, close }));

  return (
    <BottomSheet
      ref={sheet}
      snapPoints={[220, 570, window.height]}
      topInset={top}
      bottomInset={bottom}
      footer={<Footer spotGroupId={spotGroupId} onDismiss={onDismiss} />}
      onChange={setIndex}
      onClose={() => {
        isOpen.current = false;
        setIndex(CLOSED);
        if (isFocused) onDismiss();
      }}
    >
      <Contents key={spotGroupId} spotGroupId={spotGroupId} index={index} refetch={refetch} />
    </BottomSheet>
  );
};
