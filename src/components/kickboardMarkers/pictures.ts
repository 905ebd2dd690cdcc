/*
 * Chooses the pin pictures for a kickboard by its operator. Tables built once at load map each
 * known operator to a full set of pictures, and the two exported lookups fall back to a neutral
 * set for the rest. Callers therefore get a picture for each key without checking the operator
 * first.
 */
import { type MarkerName, markers } from "@/assets";
import type { PmCompany, PlusPmCompany } from "@/constants";

import * as neutral from "./assets";

/**
 * These names are both the keys of a picture set and the endings of the marker names, so a new
 * state needs a marker for each operator and an entry in the neutral set.
 */
const states = [
  "ACTIVE",
  "INACTIVE",
  "RX_ACTIVE",
  "RX_INACTIVE",
  "RX_DOCK_ON_ACTIVE",
  "RX_DOCK_ON_INACTIVE",
  "GOLDEN_CHANCE_ACTIVE",
  "GOLDEN_CHANCE_INACTIVE",
] as const;

/**
 * Prefixes of the marker names, which can differ from the company keys: gbike uses RAZU.
 */
type Operator = "XINGXING" | "RAZU" | "ALPACA" | "DEER";
type KickboardPictures = Record<(typeof states)[number], (typeof markers)[MarkerName]>;

/**
 * For "RAZU" the key RX_ACTIVE gets markers.RAZU_RX_ACTIVE. The cast is needed because
 * Object.fromEntries forgets the exact keys.
 */
const picturesOf = (operator: Operator) =>
  Object.fromEntries(states.map((state) => [state, markers[`${operator}_${state}`]])) as KickboardPictures;

/** The pin of a partner kickboard, by its operator and its state. */
const MARKERS: Record<PmCompany, KickboardPictures> = {
  xingxing: picturesOf("XINGXING"),
  gbike: picturesOf("RAZU"),
  alpaca: picturesOf("ALPACA"),
  deer: picturesOf("DEER"),
};

/**
 * Also sets the shape that the other plus sets must have. Xingxing takes these pictures too,
 * except for PLUS_ACTIVE.
 */
const gbikePlus = {
  PLUS_ACTIVE: markers.RAZU_PLUS_ACTIVE,
  PLUS_RESERVED_ACTIVE: markers.RAZU_PLUS_RESERVED_ACTIVE,
  PLUS_RESERVED_INACTIVE: markers.RAZU_PLUS_RESERVED_INACTIVE,
  PLUS_ACTIVATED_ACTIVE: markers.RAZU_PLUS_ACTIVATED_ACTIVE,
  PLUS_ACTIVATED_INACTIVE: markers.RAZU_PLUS_ACTIVATED_INACTIVE,
  PLUS_COUNTER_INACTIVE: markers.RAZU_PLUS_COUNTER_INACTIVE,
};

/** The same for the dock-on plus mission. */
const PLUS_MARKERS: Record<PlusPmCompany, typeof gbikePlus> = {
  gbike: gbikePlus,
  xingxing: { ...gbikePlus, PLUS_ACTIVE: markers.XINGXING_ACTIVE },
};

/**
 * Only two drawings exist here, so the module, points and golden chance don't show on a neutral
 * pin.
 */
const neutralKickboard: KickboardPictures = {
  ACTIVE: neutral.ACTIVE,
  INACTIVE: neutral.INACTIVE,
  RX_ACTIVE: neutral.ACTIVE,
  RX_INACTIVE: neutral.INACTIVE,
  RX_DOCK_ON_ACTIVE: neutral.ACTIVE,
  RX_DOCK_ON_INACTIVE: neutral.INACTIVE,
  GOLDEN_CHANCE_ACTIVE: neutral.ACTIVE,
  GOLDEN_CHANCE_INACTIVE: neutral.INACTIVE,
};
const neutralPlus: typeof gbikePlus = {
  PLUS_ACTIVE: neutral.PLUS_ACTIVE,
  PLUS_RESERVED_ACTIVE: neutral.PLUS_ACTIVE,
  PLUS_RESERVED_INACTIVE: neutral.PLUS_INACTIVE,
  PLUS_ACTIVATED_ACTIVE: neutral.PLUS_ACTIVE,
  PLUS_ACTIVATED_INACTIVE: neutral.PLUS_INACTIVE,
  PLUS_COUNTER_INACTIVE: neutral.PLUS_INACTIVE,
};

/** The pins of an operator's kickboards. The service may know operators that the app doesn't yet. */
export const kickboardPicturesOf = (operator: string | undefined): KickboardPictures =>
  MARKERS[operator as PmCompany] ?? neutralKickboard;
/**
 * An undefined operator finds no entry and gets the neutral set as well.
 */
export const plusPicturesOf = (operator: string | undefined): typeof gbikePlus =>
  PLUS_MARKERS[operator as PlusPmCompany] ?? neutralPlus;
