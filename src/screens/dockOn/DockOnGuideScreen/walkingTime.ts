import { AVERAGE_ADULT_MALE_WALKING_SPEED_METER_PER_HOUR as METRES_A_MINUTE } from "@/constants";

const twoDigits = (part: number) => String(part).padStart(2, "0");

/** How long a walk of so many metres takes, in words; nothing for no way at all. */
export const getWalkingTime = (metres: number): string => {
  const seconds = Math.floor(Math.floor((metres * 60_000) / METRES_A_MINUTE) / 1000);
  const minutes = Math.floor(seconds / 60);
  const rest = seconds % 60;
  return [minutes > 0 && `${twoDigits(minutes)}분`, rest > 0 && `${twoDigits(rest)}초`].filter(Boolean).join(" ");
};
