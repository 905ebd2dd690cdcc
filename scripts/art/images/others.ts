import { apple, gift, speech, star, station, type Pictures } from "../kit";
import { sketch } from "./sketch";

export const others: Pictures = {
  APPLE_BANANA_STRAWBERRY_SQUARE: sketch(160, 160, apple("smile")),
  DORVANE_EVENT_IMAGE: sketch(240, 180, gift()),
  DORVANE_STATION_IMAGE: sketch(240, 180, station()),
  ERROR_REPORT_KAKAO: sketch(240, 180, speech()),
  FIX: sketch(240, 180, star()),
  UPDATE: sketch(240, 180, star()),
};
