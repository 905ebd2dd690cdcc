/*
 * Builds the map pins of the gold levels by crossing six levels with three kinds of badge and two
 * states, 36 pictures in all. The parts of a key are joined in that order, and `placePin` draws
 * each pin.
 */
import { type Art, coinBadge, ink, type Pictures, shape, usedCoinBadge, words } from "./kit";
import { placePin } from "./markers";

// Neighbourhood spots during a gold-spot event: the level stands on a star, and its colour grows
// from pale to burning gold.

const levelColors = ["#F7CF5A", "#FCC629", "#F5B000", "#F09A00", "#EC7F0C", "#E2571E"];
/**
 * Read with the same index as `levelColors`, so both lists need the same length.
 */
const visitedColors = ["#F5E6B8", "#F7E0A0", "#F5D68F", "#F3CD93", "#F2C39C", "#EEB5A0"];

const levelSign = (level: number): Art =>
  shape("M50 0l15 28 32 5-22 24 4 33-29-14-29 14 4-33-22-24 32-5z", ink.white) +
  words(50, 51, 46, String(level), { color: ink.grey10 });

/**
 * The names become part of the keys. An undefined badge still yields its pins, only with nothing
 * on the right.
 */
const badges: Record<string, Art | undefined> = {
  POINT: coinBadge(),
  POINT_CHECKIN: usedCoinBadge(),
  WITHOUT_POINT: undefined,
};

export const goldmarkers: Pictures = Object.fromEntries(
  levelColors.flatMap((color, index) =>
    Object.entries(badges).flatMap(([status, right]) =>
      (["ACTIVE", "INACTIVE"] as const).map((state) => {
        // Index 2 with POINT_CHECKIN, for example, gives
        // SHARED_SPOT_GOLD_LEVEL3_POINT_CHECKIN_ACTIVE in "#F5D68F".
        const fill = status === "POINT_CHECKIN" ? visitedColors[index] : color;
        const sign = levelSign(index + 1);
        return [
          `SHARED_SPOT_GOLD_LEVEL${index + 1}_${status}_${state}`,
          placePin(state, { kind: "shared", color: fill, sign, right }),
        ];
      }),
    ),
  ),
);
