import { scooter, station, type Pictures } from "../kit";
import { sketch } from "./sketch";

export const stations: Pictures = {
  KICK_SCOOTER: sketch(120, 120, scooter()),
  KICKBOARD: sketch(120, 120, scooter()),
  RX_MODULE: sketch(120, 120, scooter()),
  RX_MODULE2: sketch(120, 120, scooter()),
  SLOT_BLUE: sketch(120, 120, station()),
  SLOT_GRAY: sketch(120, 120, station()),
  SLOT_GREEN: sketch(120, 120, station()),
  SLOT_RED: sketch(120, 120, station()),
  STATION_AND_KICKBOARD: sketch(120, 120, station()),
  STATION_AND_MOUNDED_KICKBOARDS: sketch(120, 120, station()),
  STATION_FARM: sketch(120, 120, station()),
};
