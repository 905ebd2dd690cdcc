/** Account and settings. */
export type SettingsParams = {
  SettingAccount: undefined;
  SettingApp: undefined;
  OnBoarding: undefined;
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
  AdditionalPointGuide: undefined;
  OrvestaStoryIntro: undefined;
};
