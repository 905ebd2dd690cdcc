import { type NavigationState, StackRouter } from "@react-navigation/native";

import type { CustomerRow } from "@/api";
import { useBottomSheetModalStore, useUserStore } from "@/stores";

import { closeToTabs, heldScreens, setScreens, type Step, takePlace, wayTo } from "./steps";

const routeNames = ["Splash", "Tutorial", "MainTab", "Post", "CommunityPosting", "PointHistory", "PlusMissionMap"];
const forMembers = true;
setScreens(
  { Home: {}, Mission: { forMembers }, Community: {}, Reward: { forMembers }, More: { forMembers } },
  { ...Object.fromEntries(routeNames.map((name) => [name, {}])), PlusMissionMap: { forMembers } },
);
const router = StackRouter({});
const settings = { routeNames, routeParamList: {}, routeGetIdList: {} };

/** Screens by their names, the one in front last; a star says that it holds something. */
const stackOf = (screens: string): NavigationState => {
  heldScreens.clear();
  const routes = screens.split(" ").map((screen) => {
    const name = screen.replace("*", "");
    if (screen !== name) heldScreens.add(name);
    return { key: name, name };
  });
  const state = { stale: false, type: "stack", key: "root", index: routes.length - 1, routeNames, routes };
  return { ...state, preloadedRoutes: [] } as unknown as NavigationState;
};

const after = (stack: NavigationState, step?: Step) => {
  if (!step) return "nowhere";
  const next = router.getStateForAction(stack as never, step as never, settings);
  if (!next) throw new Error("No such step");
  return next.routes.map(({ name }) => name).join(" ");
};

beforeEach(() => {
  useUserStore.setState({ user: { id: 1 } as CustomerRow });
  useBottomSheetModalStore.setState({ signInModalVisible: false });
});

test.each([
  ["MainTab", "Post", "MainTab Post"],
  ["MainTab Post PointHistory", "Post", "MainTab Post"],
  ["MainTab Post", "Reward", "MainTab"],
  ["Tutorial Post", "Home", "MainTab"],
  // The splash gives way to the tabs by itself; a second set of them would share their state.
  ["Splash", "Home", "nowhere"],
  ["Splash", "Post", "Splash Post"],
  ["MainTab", "Splash", "nowhere"],
  ["MainTab", "Elsewhere", "nowhere"],
])("from %s the way to %s leads to %s", (screens, name, expected) => {
  const stack = stackOf(screens);
  expect(after(stack, wayTo(stack, name))).toBe(expected);
});

test.each([
  ["Community", "MainTab", false],
  ["Post", "MainTab Post", false],
  ["Mission", "nowhere", true],
  ["PlusMissionMap", "nowhere", true],
])("a guest's way to %s leads to %s", (name, expected, isAskedToSignIn) => {
  useUserStore.setState({ user: undefined });
  const stack = stackOf("MainTab");
  expect(after(stack, wayTo(stack, name))).toBe(expected);
  expect(useBottomSheetModalStore.getState().signInModalVisible).toBe(isAskedToSignIn);
});

test.each([
  ["MainTab Post PointHistory", undefined, "MainTab"],
  ["MainTab CommunityPosting* Post", undefined, "MainTab CommunityPosting"],
  ["MainTab CommunityPosting* Post", "PointHistory", "MainTab CommunityPosting PointHistory"],
  ["MainTab Post CommunityPosting*", "PointHistory", "MainTab PointHistory"],
  ["Tutorial Post", undefined, "MainTab"],
  ["Splash Post", "PointHistory", "Splash PointHistory"],
])("closing all of %s for %s leaves %s", (screens, name, expected) => {
  const stack = stackOf(screens);
  const by = stack.routes[stack.index].key;
  expect(after(stack, closeToTabs(stack, { by, next: name ? { name } : undefined }))).toBe(expected);
});

test.each([
  ["MainTab CommunityPosting* Splash Post* PointHistory", "MainTab CommunityPosting PointHistory Tutorial"],
  ["MainTab PointHistory", "MainTab PointHistory Tutorial"],
])("a page below, or gone, that closes %s leaves what was opened since", (screens, expected) => {
  expect(after(stackOf(screens), closeToTabs(stackOf(screens), { by: "Post", next: { name: "Tutorial" } }))).toBe(
    expected,
  );
});

test("a page that takes another's place comes in front", () => {
  const stack = stackOf("MainTab Splash Post* PointHistory");
  expect(after(stack, takePlace(stack, { by: "Post", next: { name: "Tutorial" } }))).toBe(
    "MainTab Splash PointHistory Tutorial",
  );
});
