/*
 * Maps screen names to route rows whose modules are required inside functions, so listing a screen
 * here does not load it.
 */
import type { RouteRow } from "@/navigation/route";

export const developmentRoutes: Record<string, RouteRow> = {
  Test: { screen: () => require("./TestScreen") },
  ComponentGallery: { screen: () => require("./ComponentGalleryScreen"), header: "hidden" },
  CheckInComplete: {
    screen: () => require("@/legacyMap/sheet/CheckInCompleteScreen"),
    header: "hidden",
    needs: ["id"],
    objects: ["spotGroup"],
  },
};
