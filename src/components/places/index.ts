export * from "./DockOnPlusStatusBox";
export * from "./NoParkingZoneMap";
export * from "./PlacePicture";
export * from "./SlotNumber";
export * from "./SpotGroupMinimap";
export * from "./SpotSlotList";
export * from "./ViewOnMapButton";
