// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

export const DOCK_OFF1: ImageRequireSource = require("./dock-off1.png");
export const DOCK_OFF2: ImageRequireSource = require("./dock-off2.png");
export const DOCK_OFF3: ImageRequireSource = require("./dock-off3.png");
