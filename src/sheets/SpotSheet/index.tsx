import { createContext, type ReactNode, useContext, useEffect, useRef } from "react";

import {
  BottomSheet,
  BottomSheetFooter,
  type BottomSheetFooterProps,
  type SheetHandle,
  useSafeAreaInsets,
} from "@/components";
import type { useSharedSpotSheetStore } from "@/stores";

export const BOTTOM_SHEET_SNAP_POINT = ["30%", "60%", "100%"];

const FooterContext = createContext<ReactNode>(null);

/** The kit takes a component, and would mount a new one anew. */
const SheetFooter = (props: BottomSheetFooterProps) => (
  <BottomSheetFooter {...props}>{useContext(FooterContext)}</BottomSheetFooter>
);

type Props = {
  /** Whoever opens or closes the sheet does it through this store, which also holds the place on show. */
  store: typeof useSharedSpotSheetStore;
  /** Stays at the lower edge of what shows of the sheet. */
  footer?: ReactNode;
  /** After the sheet has closed, whoever closed it. */
  onClose?: () => void;
  children: ReactNode;
};

/** The frame of the sheets over the tabs that show a place. Each is mounted once, and shows one place after the other. */
export const SpotSheet = ({ store, footer, onClose, children }: Props) => {
  const { top } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);

  useEffect(() => {
    const { setSheetRef } = store.getState();
    setSheetRef({
      snapToIndex: (index) => sheet.current?.snapToIndex(index),
      expand: () => sheet.current?.expand(),
      close: () => sheet.current?.close(),
    });
    return () => setSheetRef(null);
  }, [store]);

  return (
    <FooterContext value={footer}>
      <BottomSheet
        ref={sheet}
        snapPoints={BOTTOM_SHEET_SNAP_POINT}
        topInset={top}
        footerComponent={footer ? SheetFooter : undefined}
        onChange={(index) => store.getState().setSheetIndex(index)}
        onClose={() => {
          const { setSheetIndex, setSpotId } = store.getState();
          setSheetIndex(-1);
          setSpotId(undefined);
          onClose?.();
        }}
      >
        {children}
      </BottomSheet>
    </FooterContext>
  );
};
