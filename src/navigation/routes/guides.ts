import { strings } from "@/constants";

import type { RouteRows } from "../route";

/** Guides, notices and notifications. */
export type GuidesParams = {
  NoticeList: undefined;
  Notice: { id: number };
  NotificationList: undefined;
  OrvestaGuide: object | undefined;
  MissionGuide: object | undefined;
  MissionIntro: object | undefined;
  OrvestaStory: object | undefined;
  GoAroundTownHistory: object | undefined;
};

export const guidesRoutes: RouteRows<GuidesParams> = {
  NoticeList: { screen: () => import("@/screens/NoticeListScreen"), title: strings.NOTICE },
  Notice: { screen: () => import("@/screens/NoticeScreen"), title: strings.NOTICE, needs: ["id"] },
  NotificationList: { screen: () => import("@/screens/NotificationListScreen"), title: strings.NOTIFICATION },
  OrvestaGuide: { title: "이용 방법" },
  MissionGuide: {},
  MissionIntro: { header: "transparent" },
  OrvestaStory: { title: strings.ORVESTA_STORY },
  GoAroundTownHistory: { title: strings.GO_AROUND_TOWN },
};
