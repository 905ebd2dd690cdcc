export { DeviceMarker } from "./DeviceMarker";
export { MARKERS, PLUS_MARKERS } from "./pictures";
