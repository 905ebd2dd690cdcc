import { clockFace, map, scooter, star, type Pictures } from "../kit";
import { sketch } from "./sketch";

export const dockOnPlus: Pictures = {
  DOCK_ON_PLUS_INFORMATION_1: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_2: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_3: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_4: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_5: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_6: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_7: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_8: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_9: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_10: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_INFORMATION_11: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_MAP: sketch(328, 240, scooter()),
  DOCK_ON_PLUS_STATUS_NORMAL: sketch(328, 240, scooter()),
  DRIVERS_LICENSE_EXAMPLE: sketch(328, 240, star()),
  NO_PARKING_ZONE_MAP: sketch(328, 240, map()),
  PARKING_PHOTO_MAP: sketch(328, 240, map()),
  RESERVATION_MAP: sketch(328, 240, clockFace()),
};
