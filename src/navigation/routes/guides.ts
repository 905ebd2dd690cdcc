import { strings } from "@/constants";

import type { RouteRows } from "../route";

/** Guides, notices and notifications. */
export type GuidesParams = {
  NoticeList: object | undefined;
  Notice: object | undefined;
  NotificationList: object | undefined;
  OrvestaGuide: object | undefined;
  MissionGuide: object | undefined;
  MissionIntro: object | undefined;
  OrvestaStory: object | undefined;
  GoAroundTownHistory: object | undefined;
};

export const guidesRoutes: RouteRows<GuidesParams> = {
  NoticeList: { title: strings.NOTICE },
  Notice: { title: strings.NOTICE },
  NotificationList: { title: strings.NOTIFICATION },
  OrvestaGuide: { title: "이용 방법" },
  MissionGuide: {},
  MissionIntro: { header: "transparent" },
  OrvestaStory: { title: strings.ORVESTA_STORY },
  GoAroundTownHistory: { title: strings.GO_AROUND_TOWN },
};
