import { strings } from "@/constants";
import type { StartParams } from "@/navigation/params/start";
import type { RouteRows } from "@/navigation/route";

/** The steps of the sign-up open from one another only. */
const step: Record<"needs" | "objects", "signUpParams"[]> = { needs: ["signUpParams"], objects: ["signUpParams"] };

export const startRoutes: RouteRows<StartParams> = {
  Splash: { screen: () => import("./SplashScreen"), header: "hidden" },
  Tutorial: { screen: () => import("./TutorialScreen"), header: "hidden" },
  AccessPermission: { screen: () => import("./AccessPermissionScreen") },
  AppVersion: { screen: () => import("./AppVersionScreen"), title: strings.APP_VERSION_INFORMATION },
  SignUpIntro: { screen: () => import("./SignUpIntroScreen"), ...step },
  AcceptTerms: { screen: () => import("./AcceptTermsScreen"), ...step },
  Authentication: { screen: () => import("./AuthenticationScreen"), ...step },
  AgeLimit: { screen: () => import("./AgeLimitScreen") },
  InputNickname: { screen: () => import("./InputNicknameScreen"), objects: ["signUpParams"] },
  SignUpComplete: {
    screen: () => import("./SignUpCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["user"],
    objects: ["user"],
  },
  AcceptRevisedTerms: {
    screen: () => import("./AcceptRevisedTermsScreen"),
    title: strings.ACCEPT_TERMS,
    back: "none",
    swipeBack: false,
    objects: ["terms"],
  },
  Exit: { screen: () => import("./ExitScreen"), title: strings.EXIT },
  MyTerms: { screen: () => import("./MyTermsScreen"), title: strings.TERMS_AND_AGREEMENT },
  License: { screen: () => import("./LicenseScreen"), title: strings.OPEN_SOURCE_LICENSE },
  TutorialGuide: {
    screen: () => import("./TutorialGuideScreen"),
    header: "transparent",
    swipeBack: false,
    needs: ["id", "tutorialCardKey"],
  },
};
