// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

export const ACTIVE: ImageRequireSource = require("./active.png");
export const INACTIVE: ImageRequireSource = require("./inactive.png");
export const PLUS_ACTIVE: ImageRequireSource = require("./plus-active.png");
export const PLUS_INACTIVE: ImageRequireSource = require("./plus-inactive.png");
