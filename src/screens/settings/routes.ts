import { colors, strings } from "@/constants";
import type { SettingsParams } from "@/navigation/params/settings";
import type { RouteRows } from "@/navigation/route";

export const settingsRoutes: RouteRows<SettingsParams> = {
  SettingAccount: { screen: () => import("./SettingAccountScreen"), title: strings.SETTING_ACCOUNT },
  SettingApp: { screen: () => import("./SettingAppScreen"), title: strings.SETTING },
  OnBoarding: {
    screen: () => import("./OnBoardingScreen"),
    back: "none",
    headerColor: colors.BLACK,
    swipeBack: false,
  },
  Terms: { screen: () => import("./TermsScreen"), needs: ["id"], objects: ["unMountedCallback"] },
  TermsHardCoding: { screen: () => import("./TermsHardCodingScreen"), needs: ["id"] },
  SettingNotification: {
    screen: () => import("./SettingNotificationScreen"),
    title: strings.SETTING_NOTIFICATION,
  },
  SettingDoNotDisturb: {
    screen: () => import("./SettingDoNotDisturbScreen"),
    title: strings.SETTING_DO_NOT_DISTURB,
  },
  AdditionalPointGuide: { screen: () => import("./AdditionalPointGuideScreen"), header: "hidden" },
  OrvestaStoryIntro: { screen: () => import("./OrvestaStoryIntroScreen"), title: "오르베스타 스토리" },
};
