/*
 * Maps names to functions that load a component on demand. Each `require` sits inside its
 * function, so a piece's module runs only when that piece is asked for.
 */
import type { ComponentType } from "react";

/**
 * The shape of a module with a default export, which lets a plain `require` serve as an entry.
 */
type Piece = () => { default: ComponentType };

/**
 * These sections are named exports of one module, so the chosen one is wrapped as `default`.
 */
const guideSection =
  (name: "DockOffSection" | "GuideVideoSection" | "StoreHarvestingSection"): Piece =>
  () => ({
    default: require("@/screens/guides/OrvestaGuideScreen/components")[name],
  });

/** Screens and sheets that nothing in the app opens yet: `orvesta.openScreen("ComponentGallery", { whole: "NAME" })`. */
export const wholePieces: Record<string, Piece> = {
  DockOffSection: guideSection("DockOffSection"),
  GuideVideoSection: guideSection("GuideVideoSection"),
  LoungeScreen: () => require("@/screens/community/LoungeScreen"),
  MoreHeader: () => require("./components/MoreHeader"),
  OldMap: () => require("@/legacyMap/OldMap"),
  PlusDeviceSheet: () => require("./components/PlusDevice"),
  PointScreen: () => require("@/screens/rewards/PointScreen"),
  StoreHarvestingSection: guideSection("StoreHarvestingSection"),
  // Also a named export, hence the wrapping.
  StoreOnboardingPopup: () => ({
    default: require("@/screens/map/MissionScreen/components/popups/StoreOnboardingPopup").StoreOnboardingPopup,
  }),
};
