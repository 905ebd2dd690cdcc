import type { ComponentType } from "react";

type Piece = () => { default: ComponentType };

/** Screens and sheets that nothing in the app opens yet: `orvesta.openScreen("ComponentGallery", { whole: "NAME" })`. */
export const wholePieces: Record<string, Piece> = {
  LoungeScreen: () => require("@/screens/community/LoungeScreen"),
  OldMap: () => require("@/legacyMap/OldMap"),
  PlusDeviceSheet: () => require("./components/PlusDevice"),
};
