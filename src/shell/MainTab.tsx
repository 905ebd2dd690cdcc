import { type BottomTabNavigationOptions, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { enableScreens } from "react-native-screens";
import { type EventArg, NavigationRouteContext, type NavigationState } from "@react-navigation/native";
import { createElement } from "react";

import { useBackPressExitApp } from "@/hooks";
import { UnderSheets } from "@/components";
import { useWalkAfterStart } from "@/missions/dockOn/useWalkAfterStart";
import { useDockOnPlusWatch } from "@/missions/dockOnPlus/useDockOnPlusWatch";
import type { TabParams } from "@/navigation/params/tabs";
import type { RouteRow, RouteRows } from "@/navigation/route";
import { closePlaces } from "@/stores";

import { useReadRoute } from "./readParams";
import { ScreenBoundary } from "./ScreenBoundary";
import { Header } from "./tabs/Header";
import { PlaceSheets } from "./tabs/PlaceSheets";
import { TabBar } from "./tabs/TabBar";
import { useTabBarHeight } from "./tabs/useTabBarHeight";
import { useRevisionTerms } from "./useRevisionTerms";

// Phones take the tabs that aren't in front out of the picture by themselves; a browser would go on drawing them.
enableScreens();

const Tab = createBottomTabNavigator<TabParams>();

/** As on the routes of the stack; a `title` is shown in the shared header, and the other tabs draw their own top. */
type TabRow<Row extends RouteRow = RouteRow> = Pick<Row, "screen" | "title" | "objects" | "forMembers"> & {
  label: string;
};

/** What waits for the Home tab to be in front, links and the end of the start, is led on by `src/incoming`. */
export const tabs: { [Name in keyof TabParams]: TabRow<RouteRows<TabParams>[Name]> } = {
  Home: { screen: () => require("@/screens/home/HomeScreen"), label: "홈" },
  Mission: {
    screen: () => require("@/screens/map/MissionScreen"),
    label: "지도",
    forMembers: true,
    objects: ["locateTo"],
  },
  Community: {
    screen: () => require("@/screens/community/CommunityScreen"),
    label: "커뮤니티",
    title: "커뮤니티",
    objects: ["subject", "neighborhoodCommunity"],
  },
  Reward: {
    screen: () => require("@/screens/rewards/RewardScreen"),
    label: "리워드",
    title: "리워드",
    forMembers: true,
  },
  More: {
    screen: () => require("@/screens/settings/MoreScreen"),
    label: "더 보기",
    title: "더 보기",
    forMembers: true,
  },
};

const screenOf = (name: string, { screen, ...kinds }: TabRow) => {
  const Contents = () => createElement(screen().default);
  const TabScreen = () => {
    const route = useReadRoute(kinds);
    return (
      <NavigationRouteContext.Provider value={route}>
        <ScreenBoundary params={route.params} isTab>
          <Contents />
        </ScreenBoundary>
      </NavigationRouteContext.Provider>
    );
  };
  TabScreen.displayName = name;
  return TabScreen;
};

const screens = Object.entries(tabs).map(([name, tab]) => ({
  name: name as keyof TabParams,
  component: screenOf(name, tab),
  options: {
    tabBarLabel: tab.label,
    title: tab.title,
    headerShown: tab.title !== undefined,
  } satisfies BottomTabNavigationOptions,
}));

/** Evaluates the tab that will be shown first, while something else is still on screen. */
export const prepareFirstTab = () => void tabs.Home.screen();

/** The sheets of places belong to the map, and would cover the bar of another tab that the app itself has opened. */
const closePlacesOffMap = ({ data: { state } }: EventArg<"state", false, { state: NavigationState<TabParams> }>) => {
  if (state.routes[state.index].name !== "Mission") closePlaces();
};

/** The home of the app once the start screens are done. It stays below whatever screen is opened over it. */
export const MainTabNavigator = () => {
  useBackPressExitApp();
  useRevisionTerms();
  useDockOnPlusWatch();
  useWalkAfterStart();
  const height = useTabBarHeight();
  return (
    <UnderSheets sheets={<PlaceSheets />}>
      <Tab.Navigator
        tabBar={(bar) => <TabBar {...bar} />}
        screenListeners={{ state: closePlacesOffMap }}
        screenOptions={{ header: (header) => <Header {...header} />, tabBarStyle: { height } }}
      >
        {screens.map((screen) => (
          <Tab.Screen key={screen.name} {...screen} />
        ))}
      </Tab.Navigator>
    </UnderSheets>
  );
};
