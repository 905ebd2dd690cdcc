/*
 * Draws the pictures that the map shows for places, clusters, stations and kickboards, and gathers
 * them in one record by name. Most names come in two forms, for the selected and the unselected
 * state, which pair makes from one drawing function. A few pin builders turn a state and a look
 * into a picture, measuring head, badges and captions from the pin's height. The groups call them
 * with their own colours, signs and badges, and the last record joins the groups.
 */
import {
  type Art,
  captionPlate,
  checkBadge,
  circle,
  coinBadge,
  couponBadge,
  crown,
  crownBadge,
  faded,
  ink,
  line,
  type Operator,
  operators,
  picture,
  type Picture,
  type Pictures,
  pin,
  place,
  type PlaceKind,
  placeLooks,
  placeSign,
  scooterSign,
  signalBadge,
  sparkle,
  symbol,
  usedCoinBadge,
  operatorMarks,
} from "./kit";

// Map pins. The map puts the middle of a picture's lower edge on the place, so every pin's point is
// there. Captions (counts and rewards) are written by the map at heights of its own: the plates and
// heads below lie where it writes.

const states = ["ACTIVE", "INACTIVE"] as const;
/**
 * Taken from the list above, so a new state there makes the compiler ask for it wherever a record
 * is keyed by state.
 */
type State = (typeof states)[number];

/** Both pictures of a pin: of the selected place and of any other. */
const pair = (name: string, draw: (state: State) => Picture): Pictures =>
  Object.fromEntries(states.map((state) => [`${name}_${state}`, draw(state)]));

// Places: 68 × 95.

const placeSize = { width: 68, height: 95 };
/**
 * The selected pin is taller, while both end at the lower edge of the same 95 high picture. The
 * rest above the head, 29 or 43, leaves room for badges.
 */
const pinHeights = { ACTIVE: 66, INACTIVE: 52 };

/**
 * Only the kind is required. A sign or colour given here wins over what the kind would bring.
 */
interface PlacePinLook {
  kind: PlaceKind;
  visited?: boolean;
  /** The badge on the right shoulder and the one on the left. */
  right?: Art;
  left?: Art;
  outline?: string;
  sign?: Art;
  color?: string;
}

/**
 * The builder for most place pins; sizes are shares of the height, so both states keep the same
 * proportions.
 */
export const placePin = (state: State, { kind, visited, right, left, outline, sign, color }: PlacePinLook): Picture => {
  const height = pinHeights[state];
  const r = height * 0.385;
  // A given colour also overrides the pale one of a visited place. The default sign is told the
  // fill, so it can suit it.
  const fill = color ?? (visited ? placeLooks[kind].pale : placeLooks[kind].color);
  const top = 95 - height;
  // The two badges mirror each other around the middle at 34, as the shares 0.62 and 0.38 add up
  // to 1. For a height of 52 the right one spans about 42.4 to 61.1 and the left one 6.9 to 25.6.
  const badge = height * 0.36;
  return picture(
    placeSize.width,
    placeSize.height,
    pin({ x: 34, tip: 95, height, color: fill, outline, sign: sign ?? placeSign(kind, fill) }),
    right ? place(right, 34 + r - badge * 0.62, top - badge * 0.22, badge) : "",
    left ? place(left, 34 - r - badge * 0.38, top - badge * 0.22, badge) : "",
  );
};

/**
 * The right badge tells the state of a reward: a coin while there is one, a used coin after the
 * check-in, and a check where a visit gave no points.
 */
const personalSpots: Pictures = {
  ...pair("PERSONAL_SPOT_POINT", (state) => placePin(state, { kind: "personal", right: coinBadge() })),
  ...pair("PERSONAL_SPOT_POINT_CHECKIN", (state) =>
    placePin(state, { kind: "personal", visited: true, right: usedCoinBadge() }),
  ),
  ...pair("PERSONAL_SPOT_WITHOUT_POINT", (state) => placePin(state, { kind: "personal" })),
  ...pair("PERSONAL_SPOT_WITHOUT_POINT_CHECKIN", (state) =>
    placePin(state, { kind: "personal", visited: true, right: checkBadge() }),
  ),
  ...pair("PERSONAL_SPOT_GOLD_POINT_CHECKIN", (state) =>
    placePin(state, { kind: "personal", visited: true, outline: ink.yellow, right: usedCoinBadge() }),
  ),
};

/**
 * The look is spread last, so a left badge in it would replace the crown, and even an explicit
 * undefined would remove it.
 */
const ownerPin = (state: State, look: Omit<PlacePinLook, "kind">) =>
  placePin(state, { kind: "shared", left: crownBadge(), ...look });

/**
 * One picture without states, as tall as an unselected pin. The clock is 24 wide and starts at 22,
 * which puts its middle on the pin's at 34.
 */
const comingSoon = (): Picture =>
  picture(
    placeSize.width,
    placeSize.height,
    pin({ x: 34, tip: 95, height: 52, color: ink.purpleMist, outline: ink.purpleSoft }),
    place(symbol("clock", ink.purple, 2), 22, 51, 24),
  );

/**
 * The two owner pins with a coin are written out because their keys don't share the one prefix
 * that pair needs.
 */
const sharedSpots: Pictures = {
  ...pair("SHARED_SPOT_POINT", (state) => placePin(state, { kind: "shared", right: coinBadge() })),
  ...pair("SHARED_SPOT_POINT_CHECKIN", (state) =>
    placePin(state, { kind: "shared", visited: true, right: usedCoinBadge() }),
  ),
  ...pair("SHARED_SPOT_WITHOUT_POINT", (state) => placePin(state, { kind: "shared" })),
  ...pair("SHARED_SPOT_WITHOUT_POINT_CHECKIN", (state) =>
    placePin(state, { kind: "shared", visited: true, right: checkBadge() }),
  ),
  SHARED_SPOT_POINT_OWNER_ACTIVE: ownerPin("ACTIVE", { right: coinBadge() }),
  SAHRED_SPOT_POINT_OWNER_INACTIVE: ownerPin("INACTIVE", { right: coinBadge() }),
  ...pair("SHARED_SPOT_POINT_OWNER_CHECKIN", (state) => ownerPin(state, { visited: true, right: usedCoinBadge() })),
  ...pair("SHARED_SPOT_WITHOUT_POINT_OWNER", (state) => ownerPin(state, {})),
  ...pair("SHARED_SPOT_WITHOUT_POINT_OWNER_CHECKIN", (state) =>
    ownerPin(state, { visited: true, right: checkBadge() }),
  ),
  SHARED_SPOT_COMMING_SOON: comingSoon(),
};

/** Stores with an advertisement by what their check-in gives, each with and without coupons. */
const storeSpots: Pictures = Object.assign(
  {},
  ...["", "_COUPON"].flatMap((coupon) => {
    // Without a coupon this stays undefined, and placePin then draws nothing on the left. Each of
    // the two rounds gives five pairs, so there are 20 pictures in all.
    const left = coupon ? couponBadge() : undefined;
    return [
      pair(`STORE_SPOT${coupon}`, (state) => placePin(state, { kind: "store", left })),
      pair(`STORE_SPOT${coupon}_STAMP_RECEIVED`, (state) =>
        placePin(state, { kind: "store", visited: true, left, right: checkBadge() }),
      ),
      pair(`STORE_SPOT${coupon}_RECEIVABLE`, (state) => placePin(state, { kind: "store", left, right: coinBadge() })),
      pair(`STORE_SPOT${coupon}_RECEIVED`, (state) =>
        placePin(state, { kind: "store", visited: true, left, right: usedCoinBadge() }),
      ),
      pair(`STORE_SPOT_BASIC${coupon}`, (state) => placePin(state, { kind: "basicStore", left })),
    ];
  }),
);

// Clusters: round signs on a stem. The map writes the count on the head, in white; the more places,
// the larger the head.

const clusterPin = (kind: PlaceKind, rings: number, middle: number, sign?: Art): Picture => {
  // The stem is drawn twice, a white line of 6 under a coloured one of 3, which leaves a white
  // edge on both sides.
  const { color, pale } = placeLooks[kind];
  // More rings make a larger head and a wider pale band: 0 gives a radius of 22 and no band, 3
  // gives 29.8 with a band of 4.2. With the shadow that reaches 32.4 from the middle, so 3 nearly
  // fills the width of 68.
  const r = 22 + rings * 2.6;
  return picture(
    placeSize.width,
    placeSize.height,
    line(`M34 ${middle}V92`, ink.white, 6),
    line(`M34 ${middle}V92`, color, 3),
    faded(circle(34, middle, r + 2.6, ink.black), 0.16),
    circle(34, middle, r + 2, ink.white),
    circle(34, middle, r, rings ? pale : color),
    circle(34, middle, r - rings * 1.4, color),
    sign ? place(sign, 20, middle - 14, 28) : "",
  );
};

/**
 * The size grows with the count in the name. The largest two share a head, and only the MAX one
 * carries the place's sign. The middle is where the head's centre stands, so it has to fit the
 * count that the map writes.
 */
const clusters = (name: string, kind: PlaceKind, middle: number): Pictures => ({
  [`${name}_CLUSTER_UNDER_10`]: clusterPin(kind, 0, middle),
  [`${name}_CLUSTER_UNDER_100`]: clusterPin(kind, 1.5, middle),
  [`${name}_CLUSTER`]: clusterPin(kind, 3, middle),
  [`${name}_MAX_CLUSTER`]: clusterPin(kind, 3, middle, placeSign(kind)),
});

/**
 * Station clusters have two sizes instead of three, and their MAX stands at the front of the key,
 * so they can't come from clusters.
 */
const placeClusters: Pictures = {
  ...clusters("SHARED_SPOT", "shared", 37),
  ...clusters("STORE_SPOT", "store", 37),
  ...clusters("STORE_SPOT_BASIC", "basicStore", 44),
  STATION_SPOT_CLUSTER_UNDER_10: clusterPin("station", 0, 37),
  STATION_SPOT_CLUSTER: clusterPin("station", 2, 37),
  MAX_STATION_SPOT_CLUSTER: clusterPin("station", 3, 37, placeSign("station")),
};

// Stations: the caption stands above the pin.

const captioned = (state: State, middles: Record<State, number>, plateColor: string, plateOutline: string): Picture => {
  // The caption's place is given and the pin has to fit below it, not the other way round.
  const middle = middles[state];
  // The 10 is half of the plate's 20, so the head starts where the plate ends. A middle of 19
  // leaves a pin of 66, one of 31 leaves 54.
  const height = 95 - middle - 10;
  const { color } = placeLooks.station;
  return picture(
    placeSize.width,
    placeSize.height,
    pin({ x: 34, tip: 95, height, color, sign: placeSign("station") }),
    captionPlate(34, middle, 66, 20, plateColor, plateOutline),
  );
};

/**
 * The counter and the empty count put their captions at different heights, so their pins differ in
 * size too. STATION_SPOT_BASIC exists only in the unselected size.
 */
const stations: Pictures = {
  ...pair("STATION_SPOT", (state) => placePin(state, { kind: "station" })),
  ...pair("STATION_SPOT_COUNTER", (state) => captioned(state, { ACTIVE: 19, INACTIVE: 31 }, ink.black, ink.white)),
  ...pair("STATION_SPOT_DISABLED", (state) =>
    placePin(state, { kind: "station", color: ink.grey5, sign: placeSign("station") }),
  ),
  ...pair("STATION_SPOT_EMPTY_COUNT", (state) =>
    captioned(state, { ACTIVE: 27, INACTIVE: 37 }, ink.white, placeLooks.station.color),
  ),
  STATION_SPOT_BASIC: placePin("INACTIVE", { kind: "station", color: ink.grey10 }),
};

// Kickboards: bubbles in the operator's colour, 48 × 60.

const operatorSign = (operator: Operator, color: string = ink.white): Art => operatorMarks[operator](color);

/**
 * All three forms share the picture's size and the point at (24, 60), so the map can swap one for
 * another without a shift.
 */
const kickboardPin = (operator: Operator, state: State, extra: "plain" | "rx" | "reward"): Picture => {
  // Selecting swaps the colours: the head turns black and the operator's colour moves to the
  // outline.
  const selected = state === "ACTIVE";
  const { color } = operators[operator];
  // A reward makes the pin shorter to free room for its plate. When selected, the head begins at
  // 16 and the plate, 18 high around 9, ends at 18, so they overlap by 2.
  const height = extra === "reward" ? (selected ? 44 : 39) : selected ? 56 : 43;
  const r = height * 0.4;
  // The badge would hang over the right edge, so its place is capped at 47.5 less its width. For a
  // selected pin it would start at 33.6 but is held at 26.2.
  const badge = r * 0.95;
  return picture(
    48,
    60,
    pin({
      x: 24,
      tip: 60,
      height,
      r,
      form: "bubble",
      color: selected ? ink.black : color,
      outline: selected ? color : ink.white,
      sign: operatorSign(operator, ink.white),
    }),
    extra === "rx"
      ? place(signalBadge(), Math.min(24 + r - badge * 0.6, 47.5 - badge), 60 - height - badge * 0.2, badge)
      : "",
    extra === "reward" ? captionPlate(24, selected ? 9 : 14, 46, 18, ink.yellowSoft, ink.white) : "",
  );
};

const goldenPin = (operator: Operator, state: State): Picture => {
  const selected = state === "ACTIVE";
  // Only the selected picture is larger, which makes room for the two loose sparkles beside the
  // head. Everything is measured from the width and height, so the point stays at the middle of
  // the lower edge.
  const [width, height] = selected ? [70, 70] : [48, 60];
  const x = width / 2;
  const tall = selected ? 56 : 45;
  const r = tall * 0.4;
  // As wide as the head's radius and centred on it, the crown rises 0.62 of its size above the
  // head. For the selected pin its top comes to 0.1, so a taller pin or a larger crown would be
  // cut off.
  const crownSize = r;
  return picture(
    width,
    height,
    pin({
      x,
      tip: height,
      height: tall,
      r,
      form: "bubble",
      color: ink.yellow,
      outline: selected ? ink.black : ink.white,
      sign: operatorSign(operator, operators[operator].color),
    }),
    place(crown(ink.yellowDeep), x - crownSize / 2, height - tall - crownSize * 0.62, crownSize),
    place(sparkle(ink.white), x + r * 0.35, height - tall + r * 0.12, r * 0.5),
    selected ? place(sparkle(ink.yellow), 2, 12, 13) + place(sparkle(ink.yellow), 58, 4, 10) : "",
  );
};

/**
 * The left side is the prefix in the picture's key, the right side the operator in the kit. The
 * two differ for some, so neither can be derived from the other.
 */
const pinNames: Record<string, Operator> = { XINGXING: "xing", RAZU: "gbike", ALPACA: "alpaca", DEER: "deer" };

/**
 * Four looks in two states for each operator; a new entry in pinNames adds all eight pictures at
 * once.
 */
const kickboards: Pictures = Object.assign(
  {},
  ...Object.entries(pinNames).flatMap(([name, operator]) => [
    pair(name, (state) => kickboardPin(operator, state, "plain")),
    pair(`${name}_RX`, (state) => kickboardPin(operator, state, "rx")),
    pair(`${name}_RX_DOCK_ON`, (state) => kickboardPin(operator, state, "reward")),
    pair(`${name}_GOLDEN_CHANCE`, (state) => goldenPin(operator, state)),
  ]),
);

/** For an operator that the app doesn't know: as wide as the others of its mission. */
export const neutralKickboardPin = (state: State, width: number): Picture => {
  // The same heights as a plain kickboardPin, so an unknown operator's pin stands level with the
  // known ones. The width may vary because the pin is centred on half of it.
  const height = state === "ACTIVE" ? 56 : 43;
  return picture(
    width,
    60,
    pin({
      x: width / 2,
      tip: 60,
      height,
      r: height * 0.4,
      form: "bubble",
      color: state === "ACTIVE" ? ink.black : ink.grey7,
      outline: state === "ACTIVE" ? ink.grey5 : ink.white,
      sign: scooterSign(ink.white),
      signShare: 0.66,
    }),
  );
};

// Scooters of the plus mission: 60 × 60, with the mission's plus on the shoulder.

const plusBadge = (color: string, sign: Art): Art => circle(50, 50, 50, ink.white) + circle(50, 50, 42, color) + sign;

/**
 * A caption changes the layout: the pin shrinks to 40 in either state, and the badge moves from
 * the top of the head down its side, clear of the plate.
 */
const plusPin = (state: State, badge: Art, caption = false): Picture => {
  const selected = state === "ACTIVE";
  const height = caption ? 40 : selected ? 56 : 46;
  const r = height * 0.4;
  // The badge is capped at the right edge of 60. That matters for the selected pin, where it would
  // start at 40.7 and is held at 38.7; the smaller pins stay within the edge.
  const size = r * 0.95;
  return picture(
    60,
    60,
    pin({
      x: 30,
      tip: 60,
      height,
      r,
      form: "bubble",
      color: selected ? ink.black : operators.gbike.color,
      outline: selected ? ink.lime : ink.white,
      sign: operatorSign("gbike"),
    }),
    place(badge, Math.min(30 + r - size * 0.55, 60 - size), 60 - height + (caption ? r * 1.1 : -size * 0.12), size),
    caption ? captionPlate(30, 14, 56, 19, ink.white, ink.leaf) : "",
  );
};

/**
 * Drawn in a box of 100 with its middle at (50, 50) and shrunk by place, so the line width of 12
 * is relative to that box.
 */
const plusSign = plusBadge(ink.purple, line("M50 30v40M30 50h40", ink.white, 12));
const reservedSign = plusBadge(ink.yellow, place(symbol("clock", ink.black, 2.4), 20, 20, 60));
const activatedSign = plusBadge(ink.lime, line("M42 30l24 20-24 20z", ink.black, 8));

/**
 * The plain plus comes selected without a caption and unselected with one; the other two signs
 * come in both states.
 */
const plusScooters: Pictures = {
  RAZU_PLUS_ACTIVE: plusPin("ACTIVE", plusSign),
  ...pair("RAZU_PLUS_RESERVED", (state) => plusPin(state, reservedSign)),
  ...pair("RAZU_PLUS_ACTIVATED", (state) => plusPin(state, activatedSign)),
  RAZU_PLUS_COUNTER_INACTIVE: plusPin("INACTIVE", plusSign, true),
};

// Everything else.

const deviceCluster = picture(
  58,
  58,
  faded(circle(29, 29, 29, ink.lime), 0.45),
  circle(29, 29, 23, ink.white),
  circle(29, 29, 21, ink.lime),
);

/** The pin that marks where a new spot will stand: a place's pin with a plus. */
const newSpot = (kind: PlaceKind) =>
  placePin("ACTIVE", { kind, right: plusBadge(ink.black, line("M50 28v44M28 50h44", ink.white, 11)) });

/**
 * The symbol fills the whole box of 100, and pin then sets its size on the head, so one sign
 * serves both the large and the small pins.
 */
const storySign = place(symbol("bubbleDots", ink.white, 2.2), 0, 0, 100);
const reviewSign = place(symbol("pencil", ink.white, 2.2), 0, 0, 100);

const communityPin = (state: State, color: string, sign: Art): Picture =>
  placePin(state, { kind: "shared", color, sign });

/** The same pin without room around it, 42 × 51. */
const communityPoint = (color: string, sign: Art): Picture =>
  picture(42, 51, pin({ x: 21, tip: 51, height: 51, r: 20, color, sign }));

/**
 * The keys without a state are the tight pictures of 42 × 51; those that end in a state have the
 * size of a place's pin.
 */
const community: Pictures = {
  ...pair("COMMUNITY_STORY", (state) => communityPin(state, ink.purple, storySign)),
  ...pair("COMMUNITY_REVIEW", (state) => communityPin(state, ink.leaf, reviewSign)),
  COMMUNITY_STORY: communityPoint(ink.purple, storySign),
  COMMUNITY_REVIEW: communityPoint(ink.leaf, reviewSign),
};

/**
 * A later group would silently replace an earlier picture with the same key, so names have to stay
 * unique across all groups.
 */
export const markers: Pictures = {
  ...personalSpots,
  ...sharedSpots,
  ...storeSpots,
  ...placeClusters,
  ...stations,
  ...kickboards,
  ...plusScooters,
  DEVICE_CLUSTER: deviceCluster,
  ADD_SPOT_PERSONAL_SPOT: newSpot("personal"),
  ADD_SPOT_SHARED_SPOT: newSpot("shared"),
  ...community,
};
