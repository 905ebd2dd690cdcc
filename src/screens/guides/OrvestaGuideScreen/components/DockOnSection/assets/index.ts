// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

/**
 * Marks the green light, the state to look for after parking.
 */
export const CIRCLE: ImageRequireSource = require("./circle.png");
/**
 * Marks the red light, the state to wait out.
 */
export const CROSS: ImageRequireSource = require("./cross.png");
export const DOCK_ON1_2: ImageRequireSource = require("./dock-on1-2.png");
/**
 * Comes before DOCK_ON1_2 on the page: the numbers in these names don't give the order of display.
 */
export const DOCK_ON1_5: ImageRequireSource = require("./dock-on1-5.png");
export const DOCK_ON1_6: ImageRequireSource = require("./dock-on1-6.png");
export const DOCK_ON1_7: ImageRequireSource = require("./dock-on1-7.png");
export const DOCK_ON1_FOOTER_HEADING: ImageRequireSource = require("./dock-on1-footer-heading.png");
/**
 * Shown at 291 by 252. The proportions are written out in ../index.tsx, so a redrawn picture of
 * another shape needs new numbers there.
 */
export const DOCK_ON2: ImageRequireSource = require("./dock-on2.png");
export const DOCK_ON3_1: ImageRequireSource = require("./dock-on3-1.png");
export const DOCK_ON3_2: ImageRequireSource = require("./dock-on3-2.png");
export const DOCK_ON3_3: ImageRequireSource = require("./dock-on3-3.png");
export const DOCK_ON3_HEADING: ImageRequireSource = require("./dock-on3-heading.png");
export const DOCK_ON4_1: ImageRequireSource = require("./dock-on4-1.png");
/**
 * This and the next three are shown in pairs, at a fixed ratio of 123 / 221.
 */
export const DOCK_ON5_3: ImageRequireSource = require("./dock-on5-3.png");
export const DOCK_ON5_4: ImageRequireSource = require("./dock-on5-4.png");
export const DOCK_ON5_5: ImageRequireSource = require("./dock-on5-5.png");
export const DOCK_ON5_6: ImageRequireSource = require("./dock-on5-6.png");
