/** What scrolls inside a sheet, and a bar at its visible bottom edge, must be the kit's own. */
export { BottomSheetFlatList, BottomSheetScrollView, BottomSheetSectionList } from "@gorhom/bottom-sheet";
export * from "./BottomSheet";
export * from "./BottomSheetContentsFit";
export * from "./BottomSheetModal";
export type { SheetHandle, SheetProps } from "./Sheet";
export * from "./BasicBottomSheet";
export * from "./BottomSheetCloseHeader";
export { UnderSheets } from "./UnderSheets";
