import type { RouteRow } from "@/navigation/route";
import { config } from "@/platform/config";

import { commentsRoutes } from "./comments/routes";
import { communityRoutes } from "./community/routes";
import { dockOnRoutes } from "./dockOn/routes";
import { dockOnPlusRoutes } from "./dockOnPlus/routes";
import { guidesRoutes } from "./guides/routes";
import { rewardsRoutes } from "./rewards/routes";
import { settingsRoutes } from "./settings/routes";
import { spotsRoutes } from "./spots/routes";
import { startRoutes } from "./start/routes";

const developmentRoutes: Record<string, RouteRow> = {
  Test: { screen: () => require("./development/TestScreen") },
  ComponentGallery: { screen: () => require("./development/ComponentGalleryScreen"), header: "hidden" },
  CheckInComplete: {
    screen: () => require("@/legacyMap/sheet/CheckInCompleteScreen"),
    header: "hidden",
    needs: ["id"],
    objects: ["spotGroup"],
  },
};

/** Every route of the root stack but "MainTab". A screen is added to its area's file. */
export const routes: Record<string, RouteRow> = {
  ...startRoutes,
  ...spotsRoutes,
  ...dockOnRoutes,
  ...dockOnPlusRoutes,
  ...rewardsRoutes,
  ...communityRoutes,
  ...commentsRoutes,
  ...guidesRoutes,
  ...settingsRoutes,
  ...(config.ENV !== "PRODUCTION" && developmentRoutes),
};
