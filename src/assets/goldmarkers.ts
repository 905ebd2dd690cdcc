// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";

const pictures = {
  get SHARED_SPOT_GOLD_LEVEL1_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level1-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL1_POINT_CHECKIN_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level1-point-checkin-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL1_POINT_CHECKIN_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level1-point-checkin-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL1_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level1-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL1_WITHOUT_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level1-without-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL1_WITHOUT_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level1-without-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL2_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level2-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL2_POINT_CHECKIN_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level2-point-checkin-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL2_POINT_CHECKIN_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level2-point-checkin-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL2_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level2-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL2_WITHOUT_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level2-without-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL2_WITHOUT_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level2-without-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL3_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level3-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL3_POINT_CHECKIN_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level3-point-checkin-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL3_POINT_CHECKIN_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level3-point-checkin-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL3_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level3-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL3_WITHOUT_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level3-without-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL3_WITHOUT_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level3-without-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL4_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level4-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL4_POINT_CHECKIN_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level4-point-checkin-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL4_POINT_CHECKIN_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level4-point-checkin-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL4_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level4-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL4_WITHOUT_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level4-without-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL4_WITHOUT_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level4-without-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL5_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level5-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL5_POINT_CHECKIN_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level5-point-checkin-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL5_POINT_CHECKIN_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level5-point-checkin-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL5_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level5-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL5_WITHOUT_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level5-without-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL5_WITHOUT_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level5-without-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL6_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level6-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL6_POINT_CHECKIN_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level6-point-checkin-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL6_POINT_CHECKIN_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level6-point-checkin-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL6_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level6-point-inactive.png");
  },
  get SHARED_SPOT_GOLD_LEVEL6_WITHOUT_POINT_ACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level6-without-point-active.png");
  },
  get SHARED_SPOT_GOLD_LEVEL6_WITHOUT_POINT_INACTIVE() {
    return require("./goldmarkers/shared-spot-gold-level6-without-point-inactive.png");
  },
};

export type GoldMarkerName = keyof typeof pictures;

export const goldmarkers: Record<GoldMarkerName, ImageRequireSource> = pictures;
