import type { CarouselPanGesture } from "react-native-reanimated-carousel";

/** How carousels take a finger: only one that clearly moves sideways, so that the page still scrolls. */
export const swipeSideways = (pan: CarouselPanGesture) => {
  pan.activeOffsetX([-10, 10]);
  pan.config.touchAction = "pan-y";
};
