// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

/**
 * The export names double as lookup keys: markers.test.ts spreads this module into a record and
 * finds pictures by strings such as GCOOTER_PLUSPLUS_ACTIVE, so a renamed export breaks such a
 * lookup without a type error.
 */
export const GCOOTER: ImageRequireSource = require("./gcooter.png");
export const GCOOTER_ACTIVE: ImageRequireSource = require("./gcooter-active.png");
export const GCOOTER_PLUS: ImageRequireSource = require("./gcooter-plus.png");
export const GCOOTER_PLUS_ACTIVE: ImageRequireSource = require("./gcooter-plus-active.png");
export const GCOOTER_PLUSPLUS: ImageRequireSource = require("./gcooter-plusplus.png");
export const GCOOTER_PLUSPLUS_ACTIVE: ImageRequireSource = require("./gcooter-plusplus-active.png");
/**
 * This family is not for one operator alone: the tests expect XINGXING_PLUS for an alpaca
 * kickboard with an rxId.
 */
export const XINGXING: ImageRequireSource = require("./xingxing.png");
export const XINGXING_ACTIVE: ImageRequireSource = require("./xingxing-active.png");
export const XINGXING_PLUS: ImageRequireSource = require("./xingxing-plus.png");
export const XINGXING_PLUS_ACTIVE: ImageRequireSource = require("./xingxing-plus-active.png");
export const XINGXING_PLUSPLUS: ImageRequireSource = require("./xingxing-plusplus.png");
export const XINGXING_PLUSPLUS_ACTIVE: ImageRequireSource = require("./xingxing-plusplus-active.png");
