import { createContext, type ReactNode, useContext } from "react";
import { useStore } from "zustand";

import { BottomSheet, BottomSheetFooter, type BottomSheetFooterProps, useSafeAreaInsets } from "@/components";
import type { useSharedSpotSheetStore } from "@/stores";

import { useOnShow, useSheetOfStore } from "./sheetStore";

export const BOTTOM_SHEET_SNAP_POINT = ["30%", "60%", "100%"];

const FooterContext = createContext<ReactNode>(null);

/** The kit takes a component, and would mount a new one anew. */
const SheetFooter = (props: BottomSheetFooterProps) => (
  <BottomSheetFooter {...props}>{useContext(FooterContext)}</BottomSheetFooter>
);

type Props = {
  /** Whoever opens or closes the sheet does it through this store, which also holds the place on show. */
  store: typeof useSharedSpotSheetStore;
  snapPoints?: string[];
  /** What stays free above the sheet at its highest. */
  topMargin?: number;
  /** Stays at the lower edge of what shows of the sheet. */
  footer?: ReactNode;
  /** After the sheet has closed, whoever closed it. */
  onClose?: () => void;
  children: (spotId?: number) => ReactNode;
};

/** The frame of the sheets over the tabs that show a place. Each is mounted once, and shows one place after the other. */
export const SpotSheet = ({
  store,
  snapPoints = BOTTOM_SHEET_SNAP_POINT,
  topMargin = 0,
  footer,
  onClose,
  children,
}: Props) => {
  const { top } = useSafeAreaInsets();
  const sheet = useSheetOfStore(store);
  const { onShow: spotId, clear } = useOnShow(useStore(store, (state) => state.spotId));

  return (
    <FooterContext value={footer}>
      <BottomSheet
        ref={sheet}
        snapPoints={snapPoints}
        topInset={top + topMargin}
        footerComponent={footer ? SheetFooter : undefined}
        onChange={(index) => store.getState().setSheetIndex(index)}
        onClose={() => {
          const { setSheetIndex, setSpotId } = store.getState();
          setSheetIndex(-1);
          setSpotId(undefined);
          clear();
          onClose?.();
        }}
      >
        {children(spotId)}
      </BottomSheet>
    </FooterContext>
  );
};
