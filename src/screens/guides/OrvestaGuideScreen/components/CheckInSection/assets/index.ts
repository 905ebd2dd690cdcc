// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

export const CHECK_IN1: ImageRequireSource = require("./check-in1.png");
export const CHECK_IN2: ImageRequireSource = require("./check-in2.png");
export const CHECK_IN3: ImageRequireSource = require("./check-in3.png");
export const CHECK_IN4: ImageRequireSource = require("./check-in4.png");
