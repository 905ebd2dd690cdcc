export { fonts } from "./fonts";
export { goldmarkers, type GoldMarkerName } from "./goldmarkers";
export { htmls } from "./htmls";
export { icons, type IconName } from "./icons";
export { images, type ImageName } from "./images";
export { imageTexts } from "./imageTexts";
export { markers, type MarkerName } from "./markers";
export { lotties } from "./lotties";
