import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { StyleSheet } from "react-native";

import { Coverable } from "@/platform/focusTrap";

const CoverContext = createContext<(change: (openSheets: number) => number) => void>(() => {});

/** For a sheet that isn't lifted over all screens. */
export const useCovering = (isOpen: boolean) => {
  const tell = useContext(CoverContext);
  useEffect(() => {
    if (!isOpen) return;
    tell((openSheets) => openSheets + 1);
    return () => tell((openSheets) => openSheets - 1);
  }, [isOpen, tell]);
};

type Props = {
  /** Those of this screen alone. */
  sheets: ReactNode;
  children: ReactNode;
};

/** What a screen shows under its own sheets. While one of them is open, screen readers of phones stay in that. */
export const UnderSheets = ({ sheets, children }: Props) => {
  const [openSheets, setOpenSheets] = useState(0);
  return (
    <>
      <Coverable isCovered={openSheets > 0} style={styles.fill}>
        {children}
      </Coverable>
      <CoverContext value={setOpenSheets}>{sheets}</CoverContext>
    </>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
