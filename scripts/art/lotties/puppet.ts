import { type Art, berry, face, ink, leaves, limb, type Mood } from "../kit";
import { drawn, heldBy, joint, type Layer, type Motion, type Movement } from "./motion";

interface Arm {
  /** Its line in the mascot's 100 × 100 box, and the shoulder that it turns around. */
  line: string;
  shoulder: [number, number];
}

export const arms = {
  leftDown: { line: "M20 62q-6 4-6 10", shoulder: [21, 62] },
  leftUp: { line: "M21 54q-9-5-11-16", shoulder: [22, 55] },
  rightDown: { line: "M80 62q6 4 6 10", shoulder: [79, 62] },
  rightUp: { line: "M79 54q9-5 11-16", shoulder: [78, 55] },
  rightForward: { line: "M78 64q8 2 14-2", shoulder: [78, 64] },
} satisfies Record<string, Arm>;

interface Look {
  mood?: Mood;
  legs?: string[];
  left?: Arm & { turn?: Motion };
  right?: Arm & { turn?: Motion; holds?: Art };
  wears?: Art;
  /** How body and arms move over the feet, which stand at (50, 97). */
  body?: Movement;
  /** How the leaves sway after it. */
  sway?: Motion;
}

/** The mascot as layers that move; without a movement it fills a 100 × 100 box. */
export const puppet = (
  movement: Movement,
  { mood, legs = ["M40 84v10h-4", "M60 84v10h4"], left, right, wears, body, sway }: Look,
): Layer[] => {
  const feet = joint({ anchor: [50, 97], at: [50, 97], ...movement });
  const middle = joint({ anchor: [50, 97], at: [50, 97], ...body });
  const arm = ({ line, shoulder, turn }: Arm & { turn?: Motion }, holds: Art = "") =>
    drawn(holds + limb(line, ink.purpleDeep), { anchor: shoulder, at: shoulder, turn });
  return [
    feet,
    ...heldBy(feet, [middle, drawn(legs.map((leg) => limb(leg, ink.purpleDeep)).join(""))]),
    ...heldBy(middle, [
      ...(left ? [arm(left, "")] : []),
      ...(wears ? [] : [drawn(leaves, { anchor: [50, 24], at: [50, 24], turn: sway })]),
      drawn(berry() + face(mood) + (wears ?? "")),
      ...(right ? [arm(right, right.holds)] : []),
    ]),
  ];
};
