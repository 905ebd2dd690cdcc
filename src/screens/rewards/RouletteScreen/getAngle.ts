/** Clockwise from the wheel's top, the far edge of the field that stands for an amount. */
const stopAngles: Record<number, number> = { 100: 135, 300: 90, 500: 45, 1000: 360, 3000: 270 };

const FULL_TURNS = 3600;
const HALF_A_FIELD = 22.5;
/** The line between two fields, for a miss and for any amount that has no field. */
const BETWEEN_FIELDS = 180;

/** How far the wheel turns, in degrees, until what was won stands under the pin. */
export const getAngle = (point: number): number => {
  const angle = stopAngles[point];
  return FULL_TURNS + (angle === undefined ? BETWEEN_FIELDS : angle - HALF_A_FIELD);
};
