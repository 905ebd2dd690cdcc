// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

export const CREATE_SHARED_SPOT1_1: ImageRequireSource = require("./create-shared-spot1-1.png");
export const CREATE_SHARED_SPOT2_1: ImageRequireSource = require("./create-shared-spot2-1.png");
export const CREATE_SHARED_SPOT3: ImageRequireSource = require("./create-shared-spot3.png");
export const CREATE_SHARED_SPOT4_1: ImageRequireSource = require("./create-shared-spot4-1.png");
