import { coin, flag, mapPin, star, type Pictures } from "../kit";
import { sketch } from "./sketch";

export const checkIns: Pictures = {
  CHECKIN_ANSAN_CARD: sketch(300, 180, flag()),
  CHECKIN_ANSAN_DEFAULT_CARD: sketch(300, 180, flag()),
  CHECKIN_COMPLETE_ZUDEDO_STORE_CARD: sketch(300, 180, flag()),
  CHECKIN_INCHEON_CARD: sketch(300, 180, flag()),
  CREATE_SHARED_SPOT: sketch(300, 180, mapPin()),
  GOLDSPOT_CHECKIN1: sketch(300, 180, coin()),
  GOLDSPOT_CHECKIN2: sketch(300, 180, coin()),
  GOLDSPOT_CHECKIN3: sketch(300, 180, coin()),
  GOLDSPOT_CHECKIN4: sketch(300, 180, coin()),
  GOLDSPOT_CHECKIN5: sketch(300, 180, coin()),
  GOLDSPOT_CHECKIN6: sketch(300, 180, coin()),
  PERSONAL_SPOT_CHECK_IN_COMPLETE: sketch(300, 180, flag()),
  STAMP_ROAD_1: sketch(300, 180, star()),
  STAMP_ROAD_2: sketch(300, 180, star()),
  STAMP_ROAD_3: sketch(300, 180, star()),
};
