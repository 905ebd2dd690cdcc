import { coupon, flag, gift, house, mapPin, scooter, star, station, store, type Pictures } from "../kit";
import { sketch } from "./sketch";

export const onboarding: Pictures = {
  CAMPAIGN_BANNER_ETC: sketch(300, 220, star()),
  CAMPAIGN_BANNER_PLACE: sketch(300, 220, star()),
  CAMPAIGN_BANNER_QUIZ: sketch(300, 220, star()),
  COUPON_BOX_BANNER: sketch(300, 220, coupon()),
  HOME_INVITE_FRIEND: sketch(300, 220, gift()),
  INVITE_FRIENDS: sketch(300, 220, gift()),
  ONBOARDING_INVITE_FRIEND: sketch(300, 220, gift()),
  ONBOARDING_KICKBOARD: sketch(300, 220, scooter()),
  ONBOARDING_PERSONAL_SPOT: sketch(300, 220, house()),
  ONBOARDING_SHARED_SPOT: sketch(300, 220, mapPin()),
  ONBOARDING_SPOTLIGHT: sketch(300, 220, mapPin()),
  ONBOARDING_STEP1: sketch(300, 220, star()),
  ONBOARDING_STEP2: sketch(300, 220, star()),
  ONBOARDING_STEP2_PIN: sketch(300, 220, star()),
  ONBOARDING_STEP5: sketch(300, 220, star()),
  SHARED_SPOT_PERMISSION_MODAL: sketch(300, 220, flag()),
  SIGN_IN_MODAL: sketch(300, 220, star()),
  SIGN_UP_INTRO: sketch(300, 220, star()),
  STATION_AREA_POPUP: sketch(300, 220, station()),
  STATION_PICKUP_PLUS_POPUP: sketch(300, 220, station()),
  STORE_ONBOARDING_POPUP: sketch(300, 220, store()),
  SUWON_AREA: sketch(300, 220, mapPin()),
  UPDATE_POPUP: sketch(300, 220, star()),
};
