/*
 * Turns the table of routes into the screens of the native stack, with "MainTab" added by hand.
 * For each row it derives a component, header options and, where the route has a subject, a page
 * id; this happens once, as the module is evaluated. When a screen is drawn, its parameters are
 * read first, then checked against what the route needs, and only then is its own code evaluated.
 * The contents find the cleaned route in the context, not the raw one.
 */
import { NavigationRouteContext } from "@react-navigation/native";
import { createNativeStackNavigator, type NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { type ComponentType, createElement } from "react";
import { StatusBar } from "react-native";

import { Arrow, HeaderRight, InvalidAccess } from "@/components";
import { colors, typoPresets } from "@/constants";
import { navigationRef } from "@/navigation/navigationRef";
import type { RootParams, RouteName } from "@/navigation/params";
import type { RouteRow } from "@/navigation/route";
import { setScreens } from "@/navigation/steps";
import { tellUntaken } from "@/navigation/tellUntaken";
import { headerEdges, headerTitle } from "@/platform/stackHeader";
import { routes } from "@/screens/routes";

import { MainTabNavigator, tabs } from "./MainTab";
import { isId, useReadRoute } from "./readParams";
import { ScreenBoundary } from "./ScreenBoundary";

const Stack = createNativeStackNavigator<RootParams>();

/**
 * Holds for every screen unless its own options say otherwise. The empty title keeps the route's
 * name out of the header, where the navigator would otherwise put it.
 */
const sharedOptions: NativeStackNavigationOptions = {
  ...headerEdges,
  title: "",
  headerShadowVisible: false,
  headerTitleAlign: "center",
  headerTitleStyle: { ...headerTitle(typoPresets.H6_M), color: colors.GRAY11 },
  headerBackVisible: false,
  headerBackButtonDisplayMode: "minimal",
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  headerLeft: ({ canGoBack }) => (canGoBack ? <Arrow onPress={navigationRef.goBack} /> : null),
  contentStyle: { backgroundColor: colors.WHITE },
  animation: "slide_from_right",
};

/**
 * A condition that fails spreads `false` or `undefined`, which adds no key, so the shared option
 * stays. Order counts: `headerColor` comes after "transparent" and replaces its whole
 * `headerStyle`.
 */
const optionsOf = ({
  title,
  header,
  headerColor,
  back,
  close,
  swipeBack,
  slideFrom,
}: RouteRow): NativeStackNavigationOptions => ({
  ...(title && { title }),
  ...(header === "hidden" && { headerShown: false }),
  ...(header === "transparent" && { headerTransparent: true, headerStyle: { backgroundColor: "transparent" } }),
  ...(headerColor && { headerStyle: { backgroundColor: headerColor } }),
  ...(back === "none" && { headerLeft: () => null }),
  ...(back === "white" && {
    headerLeft: ({ canGoBack }) =>
      canGoBack ? <Arrow tintColor={colors.WHITE} onPress={navigationRef.goBack} /> : null,
  }),
  ...(close && { headerRight: () => <HeaderRight /> }),
  ...(swipeBack === false && { gestureEnabled: false }),
  ...(slideFrom && { animation: `slide_from_${slideFrom}` }),
});

/** A route's screen, evaluated when it is first opened; refused without what it needs, and a result from outside. */
const screenOf = (name: string, { screen, isResult, needs = [], ...kinds }: RouteRow): ComponentType => {
  // Made once per route, outside `RouteScreen`: a component created while drawing would be a new
  // type each time, and React would throw away the screen's state. As `screen()` is called inside
  // the boundary, a module that fails to evaluate is caught there too.
  const Contents = () => createElement(screen().default);
  const RouteScreen = () => {
    const route = useReadRoute(kinds);
    const { params } = route;
    // Checked after reading, so an id of "abc" from a link counts as missing just like one that
    // was never given.
    const missing = needs.filter((need) => params[need] === undefined);
    if (missing.length > 0) tellUntaken(name, `it needs ${missing.join(" and ")}`);
    if (missing.length > 0 || (isResult && params.isFromOutside)) return <InvalidAccess />;
    return (
      <NavigationRouteContext.Provider value={route}>
        <ScreenBoundary params={params}>
          <Contents />
        </ScreenBoundary>
      </NavigationRouteContext.Provider>
    );
  };
  RouteScreen.displayName = name;
  return RouteScreen;
};

/**
 * What stands for a value in a page id: `{ id: 7 }` and 7 both give 7, an object without an id
 * gives its JSON, and a function gives nothing to tell it by.
 */
const idOf = (value: unknown) => {
  if (typeof value === "object") return value && "id" in value ? value.id : JSON.stringify(value);
  return typeof value === "function" ? undefined : value;
};

/**
 * Each subject has a page of its own: nothing that was chosen, written or opened for one meets another. A route without a
 * subject is open once.
 */
const pageOf = ({ needs = [], objects = [], pageFor = [], changing = [] }: RouteRow) => {
  // Of the needs only ids and objects make a subject: `spotId` does, a needed `word` doesn't
  // unless `pageFor` names it.
  const subjects = needs.filter((name) => isId(name) || objects.includes(name));
  const subject = [...subjects, ...pageFor].filter((name) => !changing.includes(name));
  if (!subject.length) return undefined;
  return ({ params = {} }: { params: object | undefined }) => {
    const values = new Map<string, unknown>(Object.entries(params));
    // These are the raw parameters, before `readParams`; `String` makes "7" from a link and 7 from
    // the app the same page. Two subjects, 7 and 12, give "7,12", in the order of the row and not
    // of the parameters.
    return subject.map((name) => String(idOf(values.get(name)))).join();
  };
};

setScreens(tabs, { MainTab: {}, ...routes });

/**
 * Outside the component, so that each screen keeps the same component type however often the
 * navigator is drawn.
 */
const screens = Object.entries(routes).map(([name, row]) => ({
  name: name as RouteName,
  component: screenOf(name, row),
  options: optionsOf(row),
  getId: pageOf(row),
}));

/** Every full screen of the app, over the five tabs of "MainTab". */
export const RootStackNavigator = () => (
  <>
    {/* Android's clock and battery are white by themselves; a dark screen puts its own style over this one. */}
    <StatusBar barStyle="dark-content" />
    <Stack.Navigator initialRouteName="Splash" screenOptions={sharedOptions}>
      <Stack.Screen name="MainTab" component={MainTabNavigator} options={{ headerShown: false }} />
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  </>
);
