/*
 * Builds two tables of map markers when the module loads, one picture for each combination of
 * states. Nested `flatMap` calls walk through the states, join the key from its suffixes and pass
 * the same values to `spotGroupPin` or `devicePin`, so the name and the look come from one place.
 * The badge art is made beforehand and reused across the markers. The last record files both
 * tables under their folders.
 */
import {
  apple,
  type Art,
  banana,
  captionPlate,
  checkBadge,
  circle,
  coinBadge,
  grapes,
  ink,
  operatorMarks,
  operators,
  picture,
  type Picture,
  type Pictures,
  pin,
  place,
  placeLooks,
  placeSign,
  signalBadge,
  strawberry,
  words,
} from "./kit";

// The pins of the earlier map, each for one combination of what a place has to tell.

const onWhite = (art: Art): Art => circle(50, 50, 50, ink.white) + place(art, 12, 12, 76);

/** A sign at the shoulder, with its count when there is more than one. */
const fruitBadge = (fruit: Art, count: number): Art =>
  onWhite(fruit) +
  (count > 1
    ? circle(82, 80, 27, ink.white) +
      circle(82, 80, 22, ink.purple) +
      words(82, 80, 32, String(count), { color: ink.white })
    : "");

/**
 * The keys become part of the marker names. No mood is passed, so the fruits have no faces.
 */
const fruits: Record<string, Art> = { APPLE: apple(), BANANA: banana(), STRAWBERRY: strawberry() };

/**
 * Three fruits with counts of 1 to 4 give twelve pairs, from `_APPLE_1` to `_STRAWBERRY_4`.
 */
const fruitMiddles: [string, Art][] = Object.entries(fruits).flatMap(([name, art]) =>
  [1, 2, 3, 4].map((count): [string, Art] => [`_${name}_${count}`, fruitBadge(art, count)]),
);

interface Look {
  kind: "station" | "shared";
  /**
   * Gives the pin a lime outline and a grape sign at its lower left.
   */
  hasGrapes: boolean;
  /**
   * Sits at the upper right; it also moves the number plate up.
   */
  badge?: Art;
  isCounter: boolean;
  isActive: boolean;
  isDisabled?: boolean;
}

/** The map writes the number of kickboards on a dark plate: above the pin, and higher still above a badge. */
const spotGroupPin = ({ kind, hasGrapes, badge, isCounter, isActive, isDisabled }: Look): Picture => {
  // The tip stays at y 95 in both states, so an active pin grows upwards: its top is at 33 instead
  // of 47.
  const height = isActive ? 62 : 48;
  const top = 95 - height;
  // Used here only to place the signs beside the head; `pin` is not given it.
  const r = height * 0.385;
  const color = isDisabled ? ink.grey5 : placeLooks[kind].color;
  const size = isActive ? 27 : 23;
  // The plate is at 19 or 35, and 10 higher over a badge: an active pin with a badge has it at 9.
  const plate = (isActive ? 19 : 35) - (badge ? 10 : 0);
  return picture(
    68,
    95,
    pin({ x: 34, tip: 95, height, color, outline: hasGrapes ? ink.lime : ink.white, sign: placeSign(kind, color) }),
    hasGrapes ? place(onWhite(grapes()), 34 - r - size * 0.42, top + r * 0.95, size * 0.85) : "",
    badge ? place(badge, 34 + r - size * 0.62, top - size * 0.1, size) : "",
    isCounter ? captionPlate(34, plate, 66, 18, ink.black, ink.white) : "",
  );
};

const spotGroupMarkers: Pictures = Object.fromEntries(
  (["STATION", "VIRTUAL"] as const).flatMap((name) =>
    [true, false].flatMap((hasGrapes) => {
      // Only stations have the coin variant, so they get 15 middles and `VIRTUAL` gets 14.
      const kickboard: [string, Art][] = name === "STATION" ? [["_KICKBOARD", coinBadge()]] : [];
      // The empty middle occurs twice, plain and disabled; the `_DISABLED` suffix keeps their keys
      // apart.
      const middles: [string, Art | undefined, boolean][] = [
        ["", undefined, false],
        ...[...kickboard, ...fruitMiddles].map(([middle, art]): [string, Art, boolean] => [middle, art, false]),
        ["", checkBadge(), true],
      ];
      // Suffixes follow a fixed order, as in `STATION_GRAPE_APPLE_2_COUNTER_ACTIVE`.
      return middles.flatMap(([middle, badge, isDisabled]) =>
        [false, true].flatMap((isCounter) =>
          [false, true].map((isActive): [string, Picture] => [
            `${name}_${hasGrapes ? "GRAPE" : "NORMAL"}${middle}${isCounter ? "_COUNTER" : ""}${isActive ? "_ACTIVE" : ""}${isDisabled ? "_DISABLED" : ""}`,
            spotGroupPin({
              kind: name === "STATION" ? "station" : "shared",
              hasGrapes,
              badge,
              isCounter,
              isActive,
              isDisabled,
            }),
          ]),
        ),
      );
    }),
  ),
);

/** A kickboard with a docking module has a signal, and one more coin when it waits for its charge. */
const devicePin = (operator: "xing" | "gbike", module: string, isActive: boolean): Picture => {
  // With the tip at 52, the top is at 2 when active and at 10 otherwise; the signs follow it, at y
  // 1 and 7.
  const height = isActive ? 50 : 42;
  const r = height * 0.4;
  const { color } = operators[operator];
  return picture(
    48,
    52,
    pin({
      x: 24,
      tip: 52,
      height,
      r,
      form: "bubble",
      color: isActive ? ink.black : color,
      outline: isActive ? color : ink.white,
      sign: operatorMarks[operator](ink.white),
    }),
    module ? place(signalBadge(), 32, 52 - height - (isActive ? 1 : 3), 15) : "",
    module === "_PLUSPLUS" ? place(coinBadge(), 1, 52 - height - (isActive ? 1 : 3), 15) : "",
  );
};

/**
 * Two operators, three modules and two states give twelve markers. An empty module draws no sign,
 * `_PLUS` the signal, and `_PLUSPLUS` both signal and coin.
 */
const deviceMarkers: Pictures = Object.fromEntries(
  Object.entries({ XINGXING: "xing", GCOOTER: "gbike" } as const).flatMap(([name, operator]) =>
    ["", "_PLUS", "_PLUSPLUS"].flatMap((module) =>
      [false, true].map((isActive): [string, Picture] => [
        `${name}${module}${isActive ? "_ACTIVE" : ""}`,
        devicePin(operator, module, isActive),
      ]),
    ),
  ),
);

/** By their folder in `src`. */
export const legacyMapPictures: Record<string, Pictures> = {
  "legacyMap/components/SpotGroupMarker/markers": spotGroupMarkers,
  "legacyMap/components/DeviceMarker/markers": deviceMarkers,
};
