/*
 * Describes the screens of the start section as a table, one row per route with its header, way
 * back and parameters. Each screen is required inside a function, so its module loads when that
 * function is first called, not with this table. The sign-up steps share their parameter rules
 * through `step`.
 */
import { strings } from "@/constants";
import type { StartParams } from "@/navigation/params/start";
import type { RouteRows } from "@/navigation/route";

/** The steps of the sign-up open from one another only. */
const step: Record<"needs" | "objects", ["signUpParams"]> = { needs: ["signUpParams"], objects: ["signUpParams"] };

/**
 * The type ties the rows to `StartParams`, so names and parameters must change in both places.
 */
export const startRoutes: RouteRows<StartParams> = {
  Splash: { screen: () => require("./SplashScreen"), header: "hidden" },
  Tutorial: { screen: () => require("./TutorialScreen"), header: "hidden" },
  AccessPermission: { screen: () => require("./AccessPermissionScreen") },
  AppVersion: { screen: () => require("./AppVersionScreen"), title: strings.APP_VERSION_INFORMATION },
  SignUpIntro: { screen: () => require("./SignUpIntroScreen"), ...step },
  AcceptTerms: { screen: () => require("./AcceptTermsScreen"), ...step },
  Authentication: { screen: () => require("./AuthenticationScreen"), ...step },
  AgeLimit: { screen: () => require("./AgeLimitScreen"), isResult: true },
  InputNickname: { screen: () => require("./InputNicknameScreen"), objects: ["signUpParams"] },
  SignUpComplete: {
    screen: () => require("./SignUpCompleteScreen"),
    isResult: true,
    header: "hidden",
    swipeBack: false,
    needs: ["user"],
    objects: ["user"],
  },
  AcceptRevisedTerms: {
    // With no back arrow and no swipe, the way on has to come from the screen itself.
    screen: () => require("./AcceptRevisedTermsScreen"),
    title: strings.ACCEPT_TERMS,
    back: "none",
    swipeBack: false,
    needs: ["terms"],
    objects: ["terms"],
  },
  Exit: { screen: () => require("./ExitScreen"), title: strings.EXIT },
  MyTerms: { screen: () => require("./MyTermsScreen"), title: strings.TERMS_AND_AGREEMENT },
  License: { screen: () => require("./LicenseScreen"), title: strings.OPEN_SOURCE_LICENSE },
  TutorialGuide: {
    // The swipe is off because the screen handles going back itself, page by page. It takes both
    // `internal` parameters as false when they are absent.
    screen: () => require("./TutorialGuideScreen"),
    header: "transparent",
    swipeBack: false,
    needs: ["id", "tutorialCardKey"],
    internal: ["canGetPoint", "isSuccess"],
  },
};
