// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

/**
 * The four badge pictures belong to the second menu of the page, one per step in the order of
 * their numbers.
 */
export const BADGE_GUIDE1: ImageRequireSource = require("./badge-guide1.png");
export const BADGE_GUIDE2: ImageRequireSource = require("./badge-guide2.png");
export const BADGE_GUIDE3: ImageRequireSource = require("./badge-guide3.png");
export const BADGE_GUIDE4: ImageRequireSource = require("./badge-guide4.png");
/**
 * The four point pictures fill the first menu in the same way, at the default size of a step.
 */
export const POINT_GUIDE1: ImageRequireSource = require("./point-guide1.png");
export const POINT_GUIDE2: ImageRequireSource = require("./point-guide2.png");
export const POINT_GUIDE3: ImageRequireSource = require("./point-guide3.png");
export const POINT_GUIDE4: ImageRequireSource = require("./point-guide4.png");
