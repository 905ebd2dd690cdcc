// Written by "npm run art": change the animations in scripts/art/lotties, not this file.

import CHARACTER_CHECKIN from "./lotties/character-checkin.json";
import CHARACTER_MOUNT from "./lotties/character-mount.json";
import CHARACTER_MOUNT_PLUS from "./lotties/character-mount-plus.json";
import CHARACTER_PUZZLE from "./lotties/character-puzzle.json";
import CHECK from "./lotties/check.json";
import CHECKINABLE_BUTTON_BACKGROUND from "./lotties/checkinable-button-background.json";
import CHECKINABLE_CIRCLE_BUTTON_BACKGROUND from "./lotties/checkinable-circle-button-background.json";
import COIN from "./lotties/coin.json";
import CONFETTI from "./lotties/confetti.json";
import DOCK_ON_PLUS_STATUS_ONGOING from "./lotties/dock-on-plus-status-ongoing.json";
import DOCK_ON_PLUS_STATUS_RESERVED from "./lotties/dock-on-plus-status-reserved.json";
import EMOTION_COOL from "./lotties/emotion-cool.json";
import EMOTION_HYPE from "./lotties/emotion-hype.json";
import EMOTION_JOY from "./lotties/emotion-joy.json";
import EMOTION_SADNESS from "./lotties/emotion-sadness.json";
import EMOTION_SURPRISE from "./lotties/emotion-surprise.json";
import GOLD_COIN2 from "./lotties/gold-coin2.json";
import ONBOARDING_SPIN_COIN from "./lotties/onboarding-spin-coin.json";
import POINTING_HAND from "./lotties/pointing-hand.json";
import REFRESH_LOADING from "./lotties/refresh-loading.json";
import SCROLL_DOWN from "./lotties/scroll-down.json";
import SHINING_STAR from "./lotties/shining-star.json";
import SPLASH from "./lotties/splash.json";
import STACKED_COIN from "./lotties/stacked-coin.json";
import THREE_DOT_LOADING from "./lotties/three-dot-loading.json";

export const lotties = {
  CHARACTER_CHECKIN,
  CHARACTER_MOUNT,
  CHARACTER_MOUNT_PLUS,
  CHARACTER_PUZZLE,
  CHECK,
  CHECKINABLE_BUTTON_BACKGROUND,
  CHECKINABLE_CIRCLE_BUTTON_BACKGROUND,
  COIN,
  CONFETTI,
  DOCK_ON_PLUS_STATUS_ONGOING,
  DOCK_ON_PLUS_STATUS_RESERVED,
  EMOTION_COOL,
  EMOTION_HYPE,
  EMOTION_JOY,
  EMOTION_SADNESS,
  EMOTION_SURPRISE,
  GOLD_COIN2,
  ONBOARDING_SPIN_COIN,
  POINTING_HAND,
  REFRESH_LOADING,
  SCROLL_DOWN,
  SHINING_STAR,
  SPLASH,
  STACKED_COIN,
  THREE_DOT_LOADING,
};
