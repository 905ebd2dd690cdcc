import { config } from "@/platform/config";

import type { RouteRow } from "../route";
import { commentsRoutes } from "./comments";
import { communityRoutes } from "./community";
import { dockOnRoutes } from "./dockOn";
import { dockOnPlusRoutes } from "./dockOnPlus";
import { guidesRoutes } from "./guides";
import { rewardsRoutes } from "./rewards";
import { settingsRoutes } from "./settings";
import { spotsRoutes } from "./spots";
import { startRoutes } from "./start";

const developmentRoutes: Record<string, RouteRow> = {
  Test: { screen: () => import("@/screens/TestScreen") },
  ComponentGallery: { screen: () => import("@/screens/ComponentGalleryScreen"), header: "hidden" },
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
