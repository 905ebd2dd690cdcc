export * from "./DockOnPlusGuideSheets";
export * from "./FullScreenNotice";
export * from "./PlusBenefitsCaution";
export * from "./SpotGuideSheets";
