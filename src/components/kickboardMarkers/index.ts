export { DeviceMarker } from "./DeviceMarker";
export { kickboardPicturesOf, plusPicturesOf } from "./pictures";
