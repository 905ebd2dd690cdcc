/*
 * Sets up the bottom tabs of the app, each with its label and screen. A tab row without a `screen`
 * loader shows `UnbuiltScreen`, which at present goes for all five.
 */
import { type BottomTabNavigationOptions, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { type ComponentType, lazy, Suspense } from "react";

import { useBackPressExitApp } from "@/hooks";

import type { TabParams } from "./routes/tabs";
import { UnbuiltScreen } from "./UnbuiltScreen";

const Tab = createBottomTabNavigator<TabParams>();

type TabRow = { name: keyof TabParams; label: string; screen?: () => Promise<{ default: ComponentType }> };

const tabs: TabRow[] = [
  { name: "Home", label: "홈" },
  { name: "Mission", label: "지도" },
  { name: "Community", label: "커뮤니티" },
  { name: "Reward", label: "리워드" },
  { name: "More", label: "더 보기" },
];

const screenOf = ({ name, screen }: TabRow) => {
  // `lazy` calls the loader only when the tab first renders; until it is done, the `Suspense`
  // below shows nothing.
  const Contents = screen ? lazy(screen) : () => <UnbuiltScreen name={name} />;
  const TabScreen = () => (
    <Suspense fallback={null}>
      <Contents />
    </Suspense>
  );
  TabScreen.displayName = name;
  return TabScreen;
};

/**
 * Made once, outside rendering: components created anew in each render would be new types to
 * React, which would remount them and lose their state.
 */
const screens = tabs.map((tab) => ({
  name: tab.name,
  component: screenOf(tab),
  options: { tabBarLabel: tab.label } satisfies BottomTabNavigationOptions,
}));

/** The home of the app once the start screens are done. */
export const MainTabNavigator = () => {
  useBackPressExitApp();
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }}>
      {screens.map((screen) => (
        <Tab.Screen key={screen.name} {...screen} />
      ))}
    </Tab.Navigator>
  );
};
