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

/**
 * Of these values, written out as they are, the bundler knows that a product for phones never opens these screens, and
 * leaves them out with their hundreds of pictures.
 */
const developmentRoutes: Record<string, RouteRow> =
  process.env.EXPO_OS !== "web" && (process.env.EXPO_PUBLIC_ENV || "PRODUCTION") === "PRODUCTION"
    ? {}
    : (require("./development/routes") as typeof import("./development/routes")).developmentRoutes;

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
