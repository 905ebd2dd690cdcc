import { strings } from "@/constants";

import type { Rule } from "./Rules";

/** What whoever rides a partner's kickboard is asked to keep to. */
export const ridingRules: Rule[] = [
  { picture: "CHARACTER_HELMET", title: strings.EQUIP_HELMET, description: strings.EQUIP_HELMET_DESCRIPTION },
  {
    picture: "CHARACTER_DEVICE_CHECK",
    title: strings.CHECKING_DEVICE_STATUS_BEFORE_RIDE,
    description: strings.CHECKING_DEVICE_STATUS_BEFORE_RIDE_DESCRIPTION,
  },
  {
    picture: "CHARACTER_DRUNK",
    title: strings.DISALLOW_DRUNK_DRIVING,
    description: strings.DRUNK_DRIVING_PROHIBITED_DESCRIPTION,
  },
  {
    picture: "CHARACTER_TWINS",
    title: strings.DISALLOW_DOUBLE_SEAT,
    description: strings.DISALLOW_DOUBLE_SEAT_DESCRIPTION,
  },
];
