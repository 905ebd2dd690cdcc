// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

export const RENTAL1_1: ImageRequireSource = require("./rental1-1.png");
export const RENTAL2_1: ImageRequireSource = require("./rental2-1.png");
export const RENTAL3_1: ImageRequireSource = require("./rental3-1.png");
export const RENTAL4_1: ImageRequireSource = require("./rental4-1.png");
