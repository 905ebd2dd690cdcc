import type { CustomerRow, RevisedTermsRow, SignUpParams } from "@/api";
import { strings } from "@/constants";
import type { TutorialCardKey } from "@/models";

import type { RouteRows } from "../route";

/** What has been gathered when a step of the sign-up opens; each step hands it on with its own part. */
type KnownIdentity = Pick<SignUpParams, "socialParams">;
type AcceptedTerms = KnownIdentity & Pick<SignUpParams, "optionalTermsIds" | "pushReceivable" | "marketingReceivable">;
type CheckedPerson = AcceptedTerms & Pick<SignUpParams, "authResult">;

/** The first start, sign-up, terms and withdrawal. */
export type StartParams = {
  Splash: undefined;
  Tutorial: undefined;
  AccessPermission: undefined;
  AppVersion: undefined;
  SignUpIntro: { signUpParams: KnownIdentity };
  AcceptTerms: { signUpParams: KnownIdentity };
  Authentication: { signUpParams: AcceptedTerms };
  AgeLimit: undefined;
  /** Without parameters the signed-in user changes the nickname. */
  InputNickname: { signUpParams: CheckedPerson; isReSignUp: boolean } | undefined;
  SignUpComplete: { user: CustomerRow; receiveInviteReward?: boolean };
  AcceptRevisedTerms: { terms: RevisedTermsRow[] } | undefined;
  Exit: undefined;
  MyTerms: undefined;
  License: undefined;
  /** `canGetPoint`: the card still pays points. */
  TutorialGuide: { id: number; tutorialCardKey: TutorialCardKey; canGetPoint?: boolean; isSuccess?: boolean };
};

/** The steps of the sign-up open from one another only. */
const step: Record<"needs" | "objects", "signUpParams"[]> = { needs: ["signUpParams"], objects: ["signUpParams"] };

export const startRoutes: RouteRows<StartParams> = {
  Splash: { screen: () => import("@/screens/SplashScreen"), header: "hidden" },
  Tutorial: { screen: () => import("@/screens/TutorialScreen"), header: "hidden" },
  AccessPermission: { screen: () => import("@/screens/AccessPermissionScreen") },
  AppVersion: { screen: () => import("@/screens/AppVersionScreen"), title: strings.APP_VERSION_INFORMATION },
  SignUpIntro: { screen: () => import("@/screens/SignUpIntroScreen"), ...step },
  AcceptTerms: { screen: () => import("@/screens/AcceptTermsScreen"), ...step },
  Authentication: { screen: () => import("@/screens/AuthenticationScreen"), ...step },
  AgeLimit: { screen: () => import("@/screens/AgeLimitScreen") },
  InputNickname: { screen: () => import("@/screens/InputNicknameScreen"), objects: ["signUpParams"] },
  SignUpComplete: {
    screen: () => import("@/screens/SignUpCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["user"],
    objects: ["user"],
  },
  AcceptRevisedTerms: {
    screen: () => import("@/screens/AcceptRevisedTermsScreen"),
    title: strings.ACCEPT_TERMS,
    back: "none",
    swipeBack: false,
    objects: ["terms"],
  },
  Exit: { screen: () => import("@/screens/ExitScreen"), title: strings.EXIT },
  MyTerms: { screen: () => import("@/screens/MyTermsScreen"), title: strings.TERMS_AND_AGREEMENT },
  License: { screen: () => import("@/screens/LicenseScreen"), title: strings.OPEN_SOURCE_LICENSE },
  TutorialGuide: {
    screen: () => import("@/screens/TutorialGuideScreen"),
    header: "transparent",
    swipeBack: false,
    needs: ["id", "tutorialCardKey"],
  },
};
