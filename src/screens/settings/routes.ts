import { colors, strings } from "@/constants";
import type { SettingsParams } from "@/navigation/params/settings";
import type { RouteRows } from "@/navigation/route";

export const settingsRoutes: RouteRows<SettingsParams> = {
  SettingAccount: { screen: () => require("./SettingAccountScreen"), title: strings.SETTING_ACCOUNT },
  SettingApp: { screen: () => require("./SettingAppScreen"), title: strings.SETTING },
  OnBoarding: {
    screen: () => require("./OnBoardingScreen"),
    back: "none",
    headerColor: colors.BLACK,
    swipeBack: false,
  },
  Terms: {
    screen: () => require("./TermsScreen"),
    needs: ["id"],
    objects: ["unMountedCallback"],
    internal: ["isReAgreeable"],
  },
  TermsHardCoding: { screen: () => require("./TermsHardCodingScreen"), needs: ["id"] },
  SettingNotification: {
    screen: () => require("./SettingNotificationScreen"),
    forMembers: true,
    title: strings.SETTING_NOTIFICATION,
  },
  SettingDoNotDisturb: {
    screen: () => require("./SettingDoNotDisturbScreen"),
    forMembers: true,
    title: strings.SETTING_DO_NOT_DISTURB,
  },
  AdditionalPointGuide: { screen: () => require("./AdditionalPointGuideScreen"), header: "hidden" },
  OrvestaStoryIntro: { screen: () => require("./OrvestaStoryIntroScreen"), title: "오르베스타 스토리" },
};
