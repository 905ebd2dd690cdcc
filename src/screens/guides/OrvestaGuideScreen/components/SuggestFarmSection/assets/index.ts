// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

/**
 * The three personal pictures illustrate the first menu, one per step in the order of their
 * numbers.
 */
export const SPOT_GUIDE_PERSONAL1: ImageRequireSource = require("./spot-guide-personal1.png");
export const SPOT_GUIDE_PERSONAL2: ImageRequireSource = require("./spot-guide-personal2.png");
export const SPOT_GUIDE_PERSONAL3: ImageRequireSource = require("./spot-guide-personal3.png");
/**
 * The four shared pictures do the same for the second menu, and the last has a text below it as
 * well.
 */
export const SPOT_GUIDE_SHARED1: ImageRequireSource = require("./spot-guide-shared1.png");
export const SPOT_GUIDE_SHARED2: ImageRequireSource = require("./spot-guide-shared2.png");
export const SPOT_GUIDE_SHARED3: ImageRequireSource = require("./spot-guide-shared3.png");
export const SPOT_GUIDE_SHARED4: ImageRequireSource = require("./spot-guide-shared4.png");
