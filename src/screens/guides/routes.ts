import { strings } from "@/constants";
import type { GuidesParams } from "@/navigation/params/guides";
import type { RouteRows } from "@/navigation/route";

export const guidesRoutes: RouteRows<GuidesParams> = {
  NoticeList: { screen: () => require("./NoticeListScreen"), title: strings.NOTICE },
  Notice: { screen: () => require("./NoticeScreen"), title: strings.NOTICE, needs: ["id"] },
  NotificationList: { screen: () => require("./NotificationListScreen"), title: strings.NOTIFICATION },
  OrvestaGuide: { screen: () => require("./OrvestaGuideScreen"), title: "이용 방법" },
  MissionGuide: { screen: () => require("./MissionGuideScreen"), pageFor: ["previous"] },
  MissionIntro: { screen: () => require("./MissionIntroScreen"), header: "transparent", pageFor: ["previous"] },
  OrvestaStory: { screen: () => require("./OrvestaStoryScreen"), title: strings.ORVESTA_STORY },
  GoAroundTownHistory: { screen: () => require("./GoAroundTownHistoryScreen"), title: strings.GO_AROUND_TOWN },
};
