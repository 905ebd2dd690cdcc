import { coin, coupon, house, mapPin, store, type Pictures } from "../kit";
import { sketch } from "./sketch";

export const pointGuides: Pictures = {
  ADDITIONAL_POINT_GUIDE_BOTTOM_BACKGROUND: sketch(328, 240, coin()),
  COMMUNITY_POINT_GUIDE1: sketch(328, 240, coin()),
  COMMUNITY_POINT_GUIDE2: sketch(328, 240, coin()),
  COMMUNITY_POINT_GUIDE3: sketch(328, 240, coin()),
  COMMUNITY_POINT_GUIDE4: sketch(328, 240, coin()),
  COMMUNITY_POINT_GUIDE5: sketch(328, 240, coin()),
  COMMUNITY_POINT_GUIDE6: sketch(328, 240, coin()),
  COMMUNITY_POINT_GUIDE7: sketch(328, 240, coin()),
  COMMUNITY_POINT_GUIDE8: sketch(328, 240, coin()),
  GBIKE_COUPON_GUIDE1: sketch(328, 240, coupon()),
  GBIKE_COUPON_GUIDE2: sketch(328, 240, coupon()),
  GBIKE_COUPON_GUIDE3: sketch(328, 240, coupon()),
  GBIKE_COUPON_GUIDE4: sketch(328, 240, coupon()),
  GBIKE_COUPON_GUIDE5: sketch(328, 240, coupon()),
  GBIKE_COUPON_GUIDE6: sketch(328, 240, coupon()),
  PERSONAL_SPOT_GUIDE_IMAGE: sketch(328, 240, house()),
  POINT_GUIDE1: sketch(328, 240, coin()),
  POINT_GUIDE2: sketch(328, 240, coin()),
  POINT_GUIDE3: sketch(328, 240, coin()),
  POINT_GUIDE4: sketch(328, 240, coin()),
  POINT_GUIDE5: sketch(328, 240, coin()),
  SHARED_SPOT_GUIDE_IMAGE: sketch(328, 240, mapPin()),
  STORE_SPOT_GUIDE_IMAGE: sketch(328, 240, store()),
};
