import type { ReactNode } from "react";
import { TabView } from "react-native-tab-view";

import { frameStyle, TabPage } from "@/platform/tabPages";

import { TabBar, type TabBarLook } from "./TabBar";

export type Tab = { key: string; title: string };

type Props<Item extends Tab> = TabBarLook & {
  /** The same list at every drawing. */
  tabs: readonly Item[];
  index: number;
  /** By a press or a swipe. */
  onChangeIndex: (index: number) => void;
  /** Called once its tab is first chosen, unless `lazy` is false; a page stays as it was left. */
  renderPage: (tab: Item, isShown: boolean) => ReactNode;
  lazy?: boolean;
};

/** Pages side by side under their titles, to be swiped or chosen. */
export const TabPages = <Item extends Tab>({
  tabs,
  index,
  onChangeIndex,
  renderPage,
  lazy = true,
  ...look
}: Props<Item>) => (
  <TabView
    lazy={lazy}
    navigationState={{ index, routes: tabs as Item[] }}
    onIndexChange={onChangeIndex}
    style={frameStyle}
    renderScene={({ route }) => {
      const isShown = route.key === tabs[index].key;
      return <TabPage isShown={isShown}>{renderPage(route, isShown)}</TabPage>;
    }}
    renderTabBar={({ position, jumpTo }) => (
      <TabBar tabs={tabs} index={index} position={position} onSelect={jumpTo} {...look} />
    )}
  />
);
