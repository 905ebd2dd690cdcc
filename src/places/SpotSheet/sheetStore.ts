import { useEffect, useRef, useState } from "react";

import type { SheetHandle } from "@/components";

type SheetState = {
  setSheetRef: (sheetRef: SheetHandle | null) => void;
  /** What was chosen, one of the two. */
  spotId?: number;
  device?: object;
};

/** The ref of a sheet that whoever has its store can open and close. */
export const useSheetOfStore = (store: { getState: () => SheetState }) => {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => {
    const { setSheetRef, spotId, device } = store.getState();
    setSheetRef({
      snapToIndex: (index) => sheet.current?.snapToIndex(index),
      expand: () => sheet.current?.expand(),
      close: () => sheet.current?.close(),
    });
    // Somebody was quicker than the sheet.
    if (spotId !== undefined || device) sheet.current?.snapToIndex(0);
    return () => setSheetRef(null);
  }, [store]);
  return sheet;
};

/** What a sheet shows: the one that was chosen, and once nothing is, the last one until the sheet has closed. */
export const useOnShow = <Chosen>(chosen: Chosen | undefined) => {
  const [onShow, setOnShow] = useState(chosen);
  if (chosen !== undefined && chosen !== onShow) setOnShow(chosen);
  return { onShow, clear: () => setOnShow(undefined) };
};
