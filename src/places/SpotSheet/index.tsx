import { type ReactNode, useRef, useState } from "react";
import { useWindowDimensions } from "react-native";
import { useStore } from "zustand";

import { BottomSheet, useSafeAreaInsets } from "@/components";
import type { useSharedSpotSheetStore } from "@/stores";

import { LoweringsContext } from "./lowerings";
import { useOnShow, useSheetOfStore } from "./sheetStore";

const BOTTOM_SHEET_SNAP_POINT = ["30%", "60%", "100%"];

/** On a low screen the first height would hide the place's address and picture behind the footer. */
const LOW_SCREEN = 700;
const LOW_SNAP_POINTS = ["38%", "60%", "100%"];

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
export const SpotSheet = ({ store, snapPoints, topMargin = 0, footer, onClose, children }: Props) => {
  const { top } = useSafeAreaInsets();
  const isLow = useWindowDimensions().height < LOW_SCREEN;
  const sheet = useSheetOfStore(store);
  const { onShow: spotId, clear } = useOnShow(useStore(store, (state) => state.spotId));

  const [lowerings, setLowerings] = useState(0);
  const lastIndex = useRef(-1);
  /** The kit tells when a sheet sets out or when it has arrived, not always both. */
  const follow = (index: number) => {
    if (index < lastIndex.current) setLowerings((count) => count + 1);
    lastIndex.current = index;
  };

  return (
    <BottomSheet
      ref={sheet}
      snapPoints={snapPoints ?? (isLow ? LOW_SNAP_POINTS : BOTTOM_SHEET_SNAP_POINT)}
      topInset={top + topMargin}
      footer={footer}
      onAnimate={(_, index) => follow(index)}
      onChange={(index) => {
        follow(index);
        store.getState().setSheetIndex(index);
      }}
      onClose={() => {
        const { setSheetIndex, setSpotId } = store.getState();
        setSheetIndex(-1);
        setSpotId(undefined);
        clear();
        onClose?.();
      }}
    >
      <LoweringsContext value={lowerings}>{children(spotId)}</LoweringsContext>
    </BottomSheet>
  );
};
