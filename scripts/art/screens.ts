import { type Art, circle, gift, house, ink, mascot, type Pictures, place, scooter, sparkle } from "./kit";
import { square } from "./icons/draw";
import { howToGuide } from "./images/howToGuide";
import { neutralKickboardPin } from "./markers";

const medal = (ground: string, art: Art) => square(38, circle(50, 50, 50, ground) + art);

/** Pictures of one screen or component alone, by their folder in `src`. */
export const screenPictures: Record<string, Pictures> = {
  "components/kickboardMarkers/assets": {
    ACTIVE: neutralKickboardPin("ACTIVE", 48),
    INACTIVE: neutralKickboardPin("INACTIVE", 48),
    PLUS_ACTIVE: neutralKickboardPin("ACTIVE", 60),
    PLUS_INACTIVE: neutralKickboardPin("INACTIVE", 60),
  },
  "screens/rewards/RewardScreen/assets": {
    PERSONAL_SPOT: medal(ink.lime, place(house(ink.white, ink.leaf), 16, 13, 68)),
    SHARED_SPOT: medal(ink.purplePale, place(mascot({ mood: "happy", arms: "none", legs: "none" }), 12, 12, 76)),
    KICKBOARD_MISSION: medal(ink.bluePale, place(scooter(), 14, 13, 72)),
    INVITE_FRIEND: medal(ink.yellowPale, place(gift(), 19, 18, 62) + place(sparkle(), 70, 12, 16)),
  },
  ...Object.fromEntries(
    Object.entries(howToGuide).map(([section, pictures]) => [
      `screens/guides/OrvestaGuideScreen/components/${section}/assets`,
      pictures,
    ]),
  ),
};
