import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { type ContextType, type ReactNode, useContext, useEffect, useId, useLayoutEffect } from "react";
import { StyleSheet } from "react-native";
import { create } from "zustand";

import { useIsInFront } from "@/hooks/useIsInFront";
import { Coverable } from "@/platform/focusTrap";

import { ErrorBoundary } from "./ErrorBoundary";

/** What can lie over the screens, from back to front. */
const layers = ["sheet", "dialog", "alert", "animation", "message"] as const;
type LayerName = (typeof layers)[number];

/** These only pass by; all others keep from what lies below until they are closed. */
const passing: LayerName[] = ["animation", "message"];

type Entry = {
  id: string;
  name: LayerName;
  children: ReactNode;
  /** Those of the screen that the entry comes from. */
  navigation: ContextType<typeof NavigationContext>;
  route: ContextType<typeof NavigationRouteContext>;
};

const useEntries = create<{ entries: Entry[] }>()(() => ({ entries: [] }));

const put = (entry: Entry) =>
  useEntries.setState(({ entries }) => ({
    entries: entries.some(({ id }) => id === entry.id)
      ? entries.map((old) => (old.id === entry.id ? entry : old))
      : [...entries, entry],
  }));

const remove = (id: string) =>
  useEntries.setState(({ entries }) => ({ entries: entries.filter((entry) => entry.id !== id) }));

/**
 * Draws its children over everything, wherever it stands itself, for as long as its own screen is in front: a push or a
 * link may open another one at any time. The one mounted last is in front of its layer.
 * They are handed over before the screen is painted, so that a text field keeps up with its owner's state.
 */
export const Layer = ({ name, children }: { name: LayerName; children: ReactNode }) => {
  const id = useId();
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isInFront = useIsInFront();
  useLayoutEffect(
    () => (isInFront ? put({ id, name, children, navigation, route }) : remove(id)),
    [isInFront, id, name, children, navigation, route],
  );
  useLayoutEffect(() => () => remove(id), [id]);
  return null;
};

/** Whether the user has a sheet open, or an alert to answer. */
export const useIsCovered = () =>
  useEntries(({ entries }) => entries.some(({ name }) => name === "sheet" || name === "alert"));

/** What can't be drawn is gone until its owner hands over something else. */
const Removal = ({ id }: { id: string }) => {
  useEffect(() => remove(id), [id]);
  return null;
};

/** Draws the layers over the screens, its children. Stands once. */
export const LayerHost = ({ children }: { children?: ReactNode }) => {
  const entries = useEntries((state) => state.entries);
  const drawn = layers.flatMap((layer) => entries.filter(({ name }) => name === layer));
  const front = drawn.findLastIndex(({ name }) => !passing.includes(name));
  return (
    <>
      <Coverable isCovered={front >= 0} style={styles.screens}>
        {children}
      </Coverable>
      {drawn.map(({ id, children: contents, navigation, route }, index) => (
        <Coverable key={id} isCovered={index < front} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
          <NavigationContext.Provider value={navigation}>
            <NavigationRouteContext.Provider value={route}>
              <ErrorBoundary fallback={<Removal id={id} />} subject={contents}>
                {contents}
              </ErrorBoundary>
            </NavigationRouteContext.Provider>
          </NavigationContext.Provider>
        </Coverable>
      ))}
    </>
  );
};

const styles = StyleSheet.create({ screens: { flex: 1 } });
