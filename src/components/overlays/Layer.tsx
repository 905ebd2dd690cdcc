import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { type ContextType, type ReactNode, useContext, useId, useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";
import { create } from "zustand";

import { useIsInFront } from "@/hooks/useIsInFront";

import { ErrorBoundary } from "./ErrorBoundary";

/** What can lie over the screens, from back to front. */
const layers = ["sheet", "dialog", "alert", "animation", "message"] as const;
type LayerName = (typeof layers)[number];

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

/** Where the layers are drawn. Stands once, after the screens. */
export const LayerHost = () => {
  const entries = useEntries((state) => state.entries);
  return layers.flatMap((layer) =>
    entries
      .filter(({ name }) => name === layer)
      .map(({ id, children, navigation, route }) => (
        <View key={id} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
          <NavigationContext.Provider value={navigation}>
            <NavigationRouteContext.Provider value={route}>
              {/* What can't be drawn here is gone until its owner hands over something else. */}
              <ErrorBoundary fallback={null} subject={children}>
                {children}
              </ErrorBoundary>
            </NavigationRouteContext.Provider>
          </NavigationContext.Provider>
        </View>
      )),
  );
};
