// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

export const INVITE_FRIEND: ImageRequireSource = require("./invite-friend.png");
export const KICKBOARD_MISSION: ImageRequireSource = require("./kickboard-mission.png");
export const PERSONAL_SPOT: ImageRequireSource = require("./personal-spot.png");
export const SHARED_SPOT: ImageRequireSource = require("./shared-spot.png");
