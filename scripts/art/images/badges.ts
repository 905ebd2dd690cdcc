import { apple, scooter, star, station, type Pictures } from "../kit";
import { sketch } from "./sketch";

export const badges: Pictures = {
  BADGE_BAD_FARMER_ACTIVE: sketch(80, 80, apple("smile")),
  BADGE_BAD_FARMER_INACTIVE: sketch(80, 80, apple("smile"), true),
  BADGE_EXCHANGE_BACKGROUND: sketch(80, 80, star()),
  BADGE_EXPERT_DETECTIVE_ACTIVE: sketch(80, 80, star()),
  BADGE_EXPERT_DETECTIVE_INACTIVE: sketch(80, 80, star(), true),
  BADGE_EXPLORER_ACTIVE: sketch(80, 80, star()),
  BADGE_EXPLORER_INACTIVE: sketch(80, 80, star(), true),
  BADGE_GOOD_FARMER_ACTIVE: sketch(80, 80, apple("smile")),
  BADGE_GOOD_FARMER_INACTIVE: sketch(80, 80, apple("smile"), true),
  BADGE_KICK_SCOOTER_CLEANUP_KING_ACTIVE: sketch(80, 80, scooter()),
  BADGE_KICK_SCOOTER_CLEANUP_KING_INACTIVE: sketch(80, 80, scooter(), true),
  BADGE_MOUNT_ACTIVE: sketch(80, 80, station()),
  BADGE_MOUNT_INACTIVE: sketch(80, 80, station(), true),
  BADGE_REGULER_ACTIVE: sketch(80, 80, star()),
  BADGE_REGULER_INACTIVE: sketch(80, 80, star(), true),
  BADGE_SHARE_ACTIVE: sketch(80, 80, star()),
  BADGE_SHARE_INACTIVE: sketch(80, 80, star(), true),
  BADGE_SWEET_MANIA_ACTIVE: sketch(80, 80, star()),
  BADGE_SWEET_MANIA_INACTIVE: sketch(80, 80, star(), true),
  BADGE_UNMOUNT_ACTIVE: sketch(80, 80, station()),
  BADGE_UNMOUNT_INACTIVE: sketch(80, 80, station(), true),
  BADGE_WELCOME_ACTIVE: sketch(80, 80, star()),
  BADGE_WELCOME_INACTIVE: sketch(80, 80, star(), true),
};
