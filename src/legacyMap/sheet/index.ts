export * from "./SpotGroupInformationSheet";
export { useCheckInActivitiesStore } from "./sections/Footer/useCheckInActivitiesStore";
