import { colors, strings } from "@/constants";

import type { RouteRows } from "../route";

/** Account and settings. */
export type SettingsParams = {
  SettingAccount: undefined;
  SettingApp: undefined;
  OnBoarding: object | undefined;
  Terms: {
    id: number;
    /** Named in the message after agreeing or withdrawing. */
    title?: string;
    /** Offers the earlier versions; on unless switched off. */
    withHistories?: boolean;
    /** Offers to agree, or to withdraw, which only optional terms allow. */
    isReAgreeable?: boolean;
    isAgree?: boolean;
    /** Told once, when the screen is left, whether the user agrees. */
    unMountedCallback?: (isAgree: boolean) => void;
  };
  TermsHardCoding: { id: number };
  SettingNotification: undefined;
  SettingDoNotDisturb: undefined;
  AdditionalPointGuide: object | undefined;
  OrvestaStoryIntro: object | undefined;
};

export const settingsRoutes: RouteRows<SettingsParams> = {
  SettingAccount: { screen: () => import("@/screens/SettingAccountScreen"), title: strings.SETTING_ACCOUNT },
  SettingApp: { screen: () => import("@/screens/SettingAppScreen"), title: strings.SETTING },
  OnBoarding: { back: "none", headerColor: colors.BLACK },
  Terms: { screen: () => import("@/screens/TermsScreen"), needs: ["id"], objects: ["unMountedCallback"] },
  TermsHardCoding: { screen: () => import("@/screens/TermsHardCodingScreen"), needs: ["id"] },
  SettingNotification: {
    screen: () => import("@/screens/SettingNotificationScreen"),
    title: strings.SETTING_NOTIFICATION,
  },
  SettingDoNotDisturb: {
    screen: () => import("@/screens/SettingDoNotDisturbScreen"),
    title: strings.SETTING_DO_NOT_DISTURB,
  },
  AdditionalPointGuide: { header: "hidden" },
  OrvestaStoryIntro: { title: "오르베스타 스토리" },
};
