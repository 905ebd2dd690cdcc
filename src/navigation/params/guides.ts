/** Guides, notices and notifications. */
export type GuidesParams = {
  NoticeList: undefined;
  Notice: { id: number };
  NotificationList: undefined;
  OrvestaGuide: undefined;
  /** `previous` is the mission that the page opens with (`missionKeyType`). */
  MissionGuide: { previous?: string } | undefined;
  MissionIntro: { previous?: string } | undefined;
  OrvestaStory: undefined;
  GoAroundTownHistory: undefined;
};
