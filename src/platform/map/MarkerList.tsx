import { createContext, type ReactNode, useContext, useEffect, useId, useMemo, useState } from "react";
import { AccessibilityInfo, StyleSheet, View } from "react-native";
import { createStore, type StoreApi, useStore } from "zustand";

import { appPlatform } from "@/platform/app";
import { useEvent } from "@/platform/useEvent";
import type { MarkerProps } from "./types";

type Entry = { label: string; press: () => void };
type Entries = Record<string, Entry>;

const EntriesContext = createContext<StoreApi<Entries> | undefined>(undefined);

/** Has a marker that can be pressed stand in the list of its map. */
export const useListedMarker = ({ label, caption, onPress }: MarkerProps) => {
  const entries = useContext(EntriesContext);
  const id = useId();
  const name = label ?? caption?.text;
  const canBePressed = onPress !== undefined;
  const press = useEvent(() => onPress?.());
  useEffect(() => {
    if (!entries || !name || !canBePressed) return;
    entries.setState({ [id]: { label: name, press } });
    return () => entries.setState(({ [id]: _, ...others }) => others, true);
  }, [entries, id, name, canBePressed, press]);
};

const useScreenReader = () => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    const listener = AccessibilityInfo.addEventListener("screenReaderChanged", setIsOn);
    return () => listener.remove();
  }, []);
  return isOn;
};

/** The vendor's markers take no name, so what can be pressed on the map lies over it as buttons that only a screen reader finds. */
export const WithMarkerList = ({ children }: { children: ReactNode }) => {
  const entries = useMemo(() => createStore<Entries>(() => ({})), []);
  const isRead = useScreenReader();
  return (
    <EntriesContext value={entries}>
      {children}
      {isRead && <List entries={entries} />}
    </EntriesContext>
  );
};

const List = ({ entries }: { entries: StoreApi<Entries> }) => (
  <View style={StyleSheet.absoluteFill} pointerEvents="none">
    {Object.entries(useStore(entries)).map(([id, { label, press }]) => (
      <View
        key={id}
        accessible
        accessibilityRole="button"
        accessibilityLabel={label}
        // An iPhone tells of its double tap by the one, Android by the other.
        onAccessibilityTap={press}
        accessibilityActions={appPlatform === "android" ? ACTIVATE : undefined}
        onAccessibilityAction={press}
        style={styles.entry}
      />
    ))}
  </View>
);

const ACTIVATE = [{ name: "activate" }];

const styles = StyleSheet.create({ entry: { flex: 1 } });
