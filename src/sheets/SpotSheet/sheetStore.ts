import { useEffect, useRef, useState } from "react";

import type { SheetHandle } from "@/components";

type SheetStore = { getState: () => { setSheetRef: (sheetRef: SheetHandle | null) => void } };

/** The ref of a sheet that whoever has its store can open and close. */
export const useSheetOfStore = (store: SheetStore) => {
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
  return sheet;
};

/** What a sheet shows: the one that was chosen, and once nothing is, the last one until the sheet has closed. */
export const useOnShow = <Chosen>(chosen: Chosen | undefined) => {
  const [onShow, setOnShow] = useState(chosen);
  if (chosen !== undefined && chosen !== onShow) setOnShow(chosen);
  return { onShow, clear: () => setOnShow(undefined) };
};
