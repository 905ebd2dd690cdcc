import { strings } from "@/constants";

import type { RouteRows } from "../route";

/** The first start, sign-up, terms and withdrawal. */
export type StartParams = {
  Splash: undefined;
  Tutorial: undefined;
  AccessPermission: undefined;
  AppVersion: undefined;
  InputNickname: object | undefined;
  SignUpComplete: object | undefined;
  License: object | undefined;
  MyTerms: object | undefined;
  Exit: object | undefined;
  SignUpIntro: object | undefined;
  AcceptTerms: object | undefined;
  AcceptRevisedTerms: object | undefined;
  Authentication: object | undefined;
  AgeLimit: object | undefined;
  TutorialGuide: object | undefined;
};

export const startRoutes: RouteRows<StartParams> = {
  Splash: { screen: () => import("@/screens/SplashScreen"), header: "hidden" },
  Tutorial: { screen: () => import("@/screens/TutorialScreen"), header: "hidden" },
  AccessPermission: { screen: () => import("@/screens/AccessPermissionScreen") },
  AppVersion: { screen: () => import("@/screens/AppVersionScreen"), title: strings.APP_VERSION_INFORMATION },
  InputNickname: {},
  SignUpComplete: { header: "hidden", swipeBack: false },
  License: { title: strings.OPEN_SOURCE_LICENSE },
  MyTerms: { title: strings.TERMS_AND_AGREEMENT },
  Exit: { title: strings.EXIT },
  SignUpIntro: {},
  AcceptTerms: {},
  AcceptRevisedTerms: { title: strings.ACCEPT_TERMS, back: "none", swipeBack: false },
  Authentication: {},
  AgeLimit: {},
  TutorialGuide: { header: "transparent", swipeBack: false },
};
