import { colors, strings } from "@/constants";

import type { RouteRows } from "../route";

/** Account and settings. */
export type SettingsParams = {
  SettingAccount: object | undefined;
  SettingApp: object | undefined;
  OnBoarding: object | undefined;
  Terms: object | undefined;
  TermsHardCoding: object | undefined;
  SettingNotification: object | undefined;
  SettingDoNotDisturb: object | undefined;
  AdditionalPointGuide: object | undefined;
  OrvestaStoryIntro: object | undefined;
};

export const settingsRoutes: RouteRows<SettingsParams> = {
  SettingAccount: { title: strings.SETTING_ACCOUNT },
  SettingApp: { title: strings.SETTING },
  OnBoarding: { back: "none", headerColor: colors.BLACK },
  Terms: {},
  TermsHardCoding: {},
  SettingNotification: { title: strings.SETTING_NOTIFICATION },
  SettingDoNotDisturb: { title: strings.SETTING_DO_NOT_DISTURB },
  AdditionalPointGuide: { header: "hidden" },
  OrvestaStoryIntro: { title: "오르베스타 스토리" },
};
