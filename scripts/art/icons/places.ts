/*
 * Draws places in three main forms: round tiles for lists, pins for maps and guides, and heads for
 * clusters. Small builders turn a place kind and a few options into a picture, and some return
 * several named pictures at once, which the record spreads in. Colours and signs come from the kit
 * by kind, so a place keeps its look from one form to the next. Badges are plain Art that the
 * builders put in a corner, last, so that they lie on top.
 */
import {
  type Art,
  apple,
  captionPlate,
  checkBadge,
  circle,
  coinBadge,
  crownBadge,
  ellipse,
  faded,
  grapes,
  greyed,
  ink,
  mapPin,
  type Picture,
  type Pictures,
  picture,
  pin,
  place,
  type PlaceKind,
  placeLooks,
  placeSign,
  placeTile,
  ring,
  scooter,
  seed,
  star,
  usedCoinBadge,
  line,
  symbol,
  shape,
} from "../kit";
import { glyph, square } from "./draw";

/**
 * Default for row, and also used where a list picture is put together without it.
 */
const rowSize = 56;

/** A place in a list: its round tile with a badge on the shoulder. */
const row = (kind: PlaceKind, badge: Art = "", pale = false, size = rowSize) =>
  square(size, place(placeTile(kind, pale), 3, 7, 90) + (badge ? place(badge, 62, 0, 38) : ""));

/**
 * The centre 48, 52 is that of a tile placed at 3, 7 with size 90: 3 + 45 and 7 + 45. Move the
 * tile in row and the ring must move too.
 */
const goldRing = ring(48, 52, 43, ink.yellow, 5);

/**
 * Six entries for one name, from PERSONAL_SPOT to PERSONAL_SPOT_MARKER. The gold one cannot use
 * row, because its ring must lie between the tile and the badge; it therefore repeats row's
 * offsets, and both places have to change together.
 */
const kindRows = (name: string, kind: PlaceKind): Pictures => ({
  [name]: row(kind),
  [`${name}_POINT`]: row(kind, coinBadge()),
  [`${name}_POINT_DISABLED`]: row(kind, usedCoinBadge(), true),
  [`${name}_DISABLED`]: row(kind, checkBadge(), true),
  [`${name}_GOLD_POINT_DISABLED`]: square(
    rowSize,
    place(placeTile(kind, true), 3, 7, 90) + goldRing + place(usedCoinBadge(), 62, 0, 38),
  ),
  // In a list with stores, so no pin, for all its name.
  [`${name}_MARKER`]: row(kind, coinBadge()),
});

/**
 * What a pin may differ in. The kind alone is enough; whatever is left out is filled in by
 * pointer.
 */
interface PointerLook {
  kind: PlaceKind;
  /**
   * Replaces the colour of the kind. The default sign is drawn for this colour as well, so a grey
   * pin gets a matching sign.
   */
  color?: string;
  /**
   * Its default is worked out from kind and color, so pointer must take those two out of the look
   * first.
   */
  sign?: Art;
  /**
   * Wins over the black edge of a selected pin: MARKER_VIRTUAL_ACTIVE keeps its pale purple one.
   * If it is left out and the pin is not selected, pin receives undefined.
   */
  outline?: string;
  selected?: boolean;
  /**
   * Drawn 17 points wide from x 25, so it ends exactly at the picture's right edge, 42.
   */
  badge?: Art;
}

/** A pin without room around it, 42 × 51. */
function pointer({
  kind,
  color = placeLooks[kind].color,
  sign = placeSign(kind, color),
  outline,
  selected,
  badge,
}: PointerLook): Picture {
  // Both sizes share the tip at 51, so the pin points at the same spot when it is selected and
  // only its head grows: height 46 to 51, radius 18 to 20. The badge has fixed coordinates and
  // does not move with the head.
  return picture(
    42,
    51,
    pin({
      x: 21,
      tip: 51,
      height: selected ? 51 : 46,
      r: selected ? 20 : 18,
      color,
      outline: outline ?? (selected ? ink.black : undefined),
      sign,
    }),
    badge ? place(badge, 25, 0, 17) : "",
  );
}

/**
 * "MARKER_STATION" gives MARKER_STATION and MARKER_STATION_ACTIVE. The selected look is a copy,
 * with selected set last so that it overrides whatever the look held.
 */
const both = (name: string, look: PointerLook): Pictures => ({
  [name]: pointer(look),
  [`${name}_ACTIVE`]: pointer({ ...look, selected: true }),
});

/**
 * A margin of 14 on both sides of 72 makes 100, so the art sits in the middle of the disc.
 */
const white = (art: Art) => circle(50, 50, 50, ink.white) + place(art, 14, 14, 72);
const favorite = white(star());
const kickboard = white(scooter());
const ripe = white(grapes());
/**
 * Goes on the pin as it is, without the white disc of the other badges.
 */
const benefit = coinBadge();

/** Cluster heads of the earlier map, 68 × 95; the count is written 59 above the lower edge. */
const group = (color: string, pale: string, big: boolean): Picture =>
  picture(
    68,
    95,
    line("M34 44V92", ink.white, 6),
    line("M34 44V92", color, 3),
    circle(34, 44, big ? 31 : 25, ink.white),
    circle(34, 44, big ? 29 : 23, pale),
    circle(34, 44, big ? 24 : 20, color),
  );

/** Kickboard groups, 32 × 43; the map writes the count on the plate at the top. */
const kickboardGroup = (color: string): Picture =>
  picture(
    32,
    43,
    pin({ x: 16, tip: 43, height: 28, r: 11, form: "bubble", color, sign: placeSign("station", color) }),
    captionPlate(16, 8, 32, 16, color, ink.white),
  );

/**
 * Takes a look for each state, so the two may differ in more than size; the calls below pass equal
 * ones. The second is drawn as selected whatever it says.
 */
const onOff = (name: string, off: PointerLook, on: PointerLook): Pictures => ({
  [`${name}_OFF`]: pointer(off),
  [`${name}_ON`]: pointer({ ...on, selected: true }),
});

const region = (color: string, art: Art) => square(24, circle(50, 50, 50, color) + place(art, 17, 17, 66));

/**
 * The yellow flame follows the red one and ends at y 92, inside the red one's lower edge at y 96.
 */
const flame: Art =
  shape("M54 4q4 18 18 30t14 30q0 32-36 32t-36-32q0-16 12-28q2 12 10 14q-4-28 18-46z", ink.red) +
  shape("M52 46q4 12 12 18t4 16q-4 12-18 12t-18-14q0-10 8-16q2 6 6 6q-2-12 6-22z", ink.yellow);

/**
 * The pin's box ends at y 64 and the ground begins at y 78, so the pin hovers above an empty
 * patch. The two wavy lines come last, over the ground.
 */
const emptyTown: Art =
  ellipse(50, 86, 44, 8, ink.grey3) +
  faded(greyed(place(mapPin(), 24, 12, 52)), 1) +
  line("M10 78q14-10 26 0M64 78q12-10 26 0", ink.grey5, 3);

/**
 * Several signs are recoloured with replaceAll on their SVG text. This works while the kit writes
 * exactly that ink value; if it stops doing so, the text comes back unchanged and no error tells
 * you. MARKER_SPOT_SHADOW is 55 high rather than 51 to hold its shadow, which reaches y 54.6,
 * while the tip stays at 51.
 */
export const places: Pictures = {
  ...kindRows("PERSONAL_SPOT", "personal"),
  ...kindRows("SHARED_SPOT", "shared"),
  STORE_SPOT: row("basicStore"),
  STORE_SPOT_BASIC_DISABLED: row("store", checkBadge(), true),
  STORE_SPOT_MARKER: pointer({ kind: "store" }),
  STORE_SPOT_PREMIUM: row("store"),
  STORE_SPOT_PREMIUM_POINT: row("store", coinBadge()),
  STORE_SPOT_PREMIUM_POINT_DISABLED: row("store", usedCoinBadge(), true),

  ICON_SPOT: row("shared", "", false, 30),
  ICON_SPOT_OWNER: row("shared", crownBadge(), false, 30),
  ICON_STATION: row("station", "", false, 30),
  MODAL_SHARED_SPOT: row("shared", "", false, 52),
  MODAL_SHARED_SPOT_OWNER: row("shared", crownBadge(), false, 52),
  MODAL_STATION: row("station", "", false, 52),
  STATION_SPOT_ICON: row("station", "", false, 24),
  STORE: glyph("store"),
  STORE_DARK_GRAY: glyph("store", ink.grey8),

  EMPTY_REGION_SHARED_SPOTS: square(80, emptyTown),
  REGION_ACTIVE_CHECK_IN: region("#CFF5DD", placeSign("shared", "#CFF5DD").replaceAll(ink.white, "#00AA44")),
  REGION_ACTIVE_HOT_SPOT: region(ink.redPale, flame),
  REGION_ACTIVE_MOUNT: region(ink.bluePale, scooter(ink.blueDeep)),
  REGION_ACTIVE_MOUNT_CIRCLE: square(32, placeTile("station")),

  KICKBOARD_CLUSTER_MORE_THAN_10: kickboardGroup(ink.purpleDeep),
  KICKBOARD_CLUSTER_UNDER_10: kickboardGroup(ink.purple),
  STATION_SPOT_GROUP_CLUSTER_BIG: group(placeLooks.station.color, placeLooks.station.pale, true),
  STATION_SPOT_GROUP_CLUSTER_SMALL: group(placeLooks.station.color, placeLooks.station.pale, false),
  VIRTUAL_SPOT_GROUP_CLUSTER_BIG: group(placeLooks.shared.color, placeLooks.shared.pale, true),
  VIRTUAL_SPOT_GROUP_CLUSTER_SMALL: group(placeLooks.shared.color, placeLooks.shared.pale, false),

  // Pins in texts and guides
  MARKER_CURRENT_LOCATION: square(
    24,
    faded(circle(50, 50, 50, ink.purple), 0.25) + circle(50, 50, 34, ink.white) + circle(50, 50, 25, ink.purple),
  ),
  MARKER_STATION_NO_SPACE: pointer({ kind: "station" }),
  MARKER_VIRTUAL_NO_SPACE: pointer({ kind: "shared" }),
  MARKER_GRAPE_NO_SPACE: pointer({ kind: "station", badge: ripe }),
  MARKER_VIRTUAL_GRAPE_NO_SPACE: pointer({ kind: "shared", badge: ripe }),
  MARKER_GO_AROUND_TOWN_NO_SPACE: pointer({ kind: "shared", badge: white(apple()) }),
  MARKER_STATION_FARM_NO_SPACE: pointer({ kind: "station", badge: white(seed()) }),

  // The earlier map's pins
  ...both("MARKER_DISABLED", { kind: "station", color: ink.grey5, sign: placeSign("station") }),
  ...both("MARKER_STATION", { kind: "station" }),
  ...both("MARKER_STATION_FAVORITE", { kind: "station", badge: favorite }),
  ...both("MARKER_STATION_GRAPE", { kind: "station", badge: ripe, outline: ink.purpleSoft }),
  ...both("MARKER_STATION_KICKBOARD", { kind: "station", badge: kickboard }),
  ...both("MARKER_STATION_KICKBOARD_BENEFIT", { kind: "station", badge: benefit }),
  ...both("MARKER_VIRTUAL", { kind: "shared", outline: ink.purplePale }),
  ...both("MARKER_VIRTUAL_FAVORITE", { kind: "shared", badge: favorite }),
  ...both("MARKER_VIRTUAL_GRAPE", { kind: "shared", badge: ripe, outline: ink.lime }),
  ...both("MARKER_VIRTUAL_KICKBOARD", { kind: "shared", badge: kickboard }),
  ...onOff("MARKER_SPOT_NORMAL", { kind: "personal" }, { kind: "personal" }),
  ...onOff("MARKER_SPOT_ACCENT", { kind: "personal", outline: ink.lime }, { kind: "personal", outline: ink.lime }),
  ...onOff("MARKER_SPOT_DISABLE", { kind: "personal", color: ink.grey5 }, { kind: "personal", color: ink.grey5 }),
  ...onOff(
    "MARKER_VIRTUAL_SPOT_NORMAL",
    { kind: "shared", outline: ink.yellow },
    { kind: "shared", outline: ink.yellow },
  ),
  MARKER_SPOT_SHADOW: picture(
    42,
    55,
    faded(ellipse(21, 51, 12, 3.6, ink.black), 0.25),
    pin({ x: 21, tip: 51, height: 46, r: 18, color: placeLooks.personal.color, sign: placeSign("personal") }),
  ),
  MARKER_SPOT_SHADOWLESS: picture(
    42,
    51,
    pin({ x: 21, tip: 51, height: 46, r: 18, color: placeLooks.personal.color, sign: circle(50, 50, 34, ink.white) }),
  ),
  MARKER_CLUSTER_DEVICE: square(
    58,
    faded(circle(50, 50, 50, ink.lime), 0.4) + circle(50, 50, 38, ink.lime) + place(scooter(), 27, 25, 46),
  ),
  MARKER_CLUSTER_SPOT: square(
    58,
    faded(circle(50, 50, 50, ink.purple), 0.25) +
      circle(50, 50, 38, ink.purple) +
      place(placeSign("shared"), 28, 26, 44),
  ),
  DEVICE_CLUSTER_MARKER: square(
    58,
    faded(circle(50, 50, 50, ink.black), 0.16) +
      circle(50, 50, 38, ink.black) +
      place(scooter(ink.lime, ink.white), 27, 25, 46),
  ),
  COMMUNITY_MARKER: pointer({ kind: "shared", sign: symbol("bubbleDots", ink.white, 2.2) }),
  PERSONAL_FARM_MARKER: pointer({ kind: "personal", sign: seed().replaceAll(ink.leaf, ink.white) }),
  SHARED_FARM_MARKER: pointer({ kind: "shared", sign: seed().replaceAll(ink.leaf, ink.white) }),

  // Filter chips
  FAVORITE_FILTER: square(20, place(star(), 4, 4, 92)),
  GRAPE_FILTER: square(20, grapes()),
  KICKBOARD_FILTER: square(20, scooter()),
  SPOT_FILTER: square(20, mapPin()),
};
