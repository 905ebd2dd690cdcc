/*
 * Makes the operators' logos and the pins of the earlier map from the kit's table of operators.
 * The names in that table drive two loops that build both the keys and the pictures, so the keys
 * cannot be found here by searching for their full text. A few fixed pictures are added by hand at
 * the end.
 */
import {
  circle,
  ink,
  line,
  type Operator,
  operators as companies,
  operatorTile,
  type Picture,
  type Pictures,
  pin,
  picture,
  place,
  scooter,
  mascot,
  operatorMarks,
} from "../kit";
import { square } from "./draw";

const names = Object.keys(companies) as Operator[];

/**
 * The name "gbike" gives PROVIDER_GBIKE_ACTIVE and PROVIDER_GBIKE_INACTIVE.
 */
const logos = Object.fromEntries(
  names.flatMap((name) => [
    [`PROVIDER_${name.toUpperCase()}_ACTIVE`, square(48, operatorTile(name))],
    [`PROVIDER_${name.toUpperCase()}_INACTIVE`, square(48, operatorTile(name, true))],
  ]),
);

/** The pins of the earlier map, 48 × 52: a selected pin is dark, one with a reward has a lime edge. */
const earlierPin = (name: Operator, accent: boolean, selected: boolean): Picture => {
  const { color } = companies[name];
  // The tip stays at 52 in both states, so a selected pin grows upwards. The radius follows the
  // height: 20.4 when selected, 17.2 otherwise.
  const height = selected ? 51 : 43;
  // Accent is tested first, so a selected pin with a reward is black with a lime edge, and a
  // selected one without is black with an edge in the operator's colour.
  return picture(
    48,
    52,
    pin({
      x: 24,
      tip: 52,
      height,
      r: height * 0.4,
      form: "bubble",
      color: selected ? ink.black : color,
      outline: accent ? ink.lime : selected ? color : ink.white,
      sign: operatorMarks[name](ink.white),
    }),
  );
};

/**
 * Four pins for a name; MARKER_XING_ACCENT_ON is earlierPin("xing", true, true). The two names
 * filtered out still have logos, but no pins.
 */
const earlierPins = Object.fromEntries(
  names
    .filter((name) => name !== "alpaca" && name !== "moby")
    .flatMap((name) =>
      ["NORMAL", "ACCENT"].flatMap((level) =>
        ["OFF", "ON"].map((state) => [
          `MARKER_${name.toUpperCase()}_${level}_${state}`,
          earlierPin(name, level === "ACCENT", state === "ON"),
        ]),
      ),
    ),
);

export const operators: Pictures = {
  ...logos,
  ...earlierPins,
  PROVIDER_NONE: square(48, circle(50, 50, 50, ink.grey3) + place(scooter(ink.grey6, ink.grey6), 19, 17, 62)),
  RENTAL_GUIDE_DEVICE1: earlierPin("xing", false, false),
  RENTAL_GUIDE_DEVICE2: earlierPin("gbike", false, false),
  ORVESTA_X_XINGXING: picture(
    96,
    40,
    place(circle(50, 50, 50, ink.purplePale) + place(mascot({ arms: "none", legs: "none" }), 10, 8, 82), 0, 0, 40),
    line("M44 16l8 8M52 16l-8 8", ink.grey7, 2.4),
    place(operatorTile("xing"), 56, 0, 40),
  ),
};
