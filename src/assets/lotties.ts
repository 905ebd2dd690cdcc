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

/**
 * Gives the app one object through which it reads its Lottie animations by key. The JSON modules
 * are bound by the static imports above, and a read such as lotties.COIN runs a getter that hands
 * back the imported value. Repeated reads give the same object, not a copy, so a change made to it
 * by one screen would show up in the others. The object has getters and no setters, so assigning
 * to a key throws in module code, which is strict.
 */
export const lotties = {
  // The import binding is touched when the getter runs, not when the object is built. If Metro's
  // inlineRequires option is on, that first read is what loads the JSON; otherwise the imports
  // load with the module.
  get CHARACTER_CHECKIN() {
    return CHARACTER_CHECKIN;
  },
  get CHARACTER_MOUNT() {
    return CHARACTER_MOUNT;
  },
  get CHARACTER_MOUNT_PLUS() {
    return CHARACTER_MOUNT_PLUS;
  },
  get CHARACTER_PUZZLE() {
    return CHARACTER_PUZZLE;
  },
  get CHECK() {
    return CHECK;
  },
  get CHECKINABLE_BUTTON_BACKGROUND() {
    return CHECKINABLE_BUTTON_BACKGROUND;
  },
  get CHECKINABLE_CIRCLE_BUTTON_BACKGROUND() {
    return CHECKINABLE_CIRCLE_BUTTON_BACKGROUND;
  },
  get COIN() {
    return COIN;
  },
  get CONFETTI() {
    return CONFETTI;
  },
  get DOCK_ON_PLUS_STATUS_ONGOING() {
    return DOCK_ON_PLUS_STATUS_ONGOING;
  },
  get DOCK_ON_PLUS_STATUS_RESERVED() {
    return DOCK_ON_PLUS_STATUS_RESERVED;
  },
  get EMOTION_COOL() {
    return EMOTION_COOL;
  },
  get EMOTION_HYPE() {
    return EMOTION_HYPE;
  },
  get EMOTION_JOY() {
    return EMOTION_JOY;
  },
  get EMOTION_SADNESS() {
    return EMOTION_SADNESS;
  },
  get EMOTION_SURPRISE() {
    return EMOTION_SURPRISE;
  },
  // The key follows the file name with hyphens turned into underscores, so gold-coin2.json keeps
  // its digit joined and gives GOLD_COIN2, not GOLD_COIN_2.
  get GOLD_COIN2() {
    return GOLD_COIN2;
  },
  get ONBOARDING_SPIN_COIN() {
    return ONBOARDING_SPIN_COIN;
  },
  get POINTING_HAND() {
    return POINTING_HAND;
  },
  get REFRESH_LOADING() {
    return REFRESH_LOADING;
  },
  get SCROLL_DOWN() {
    return SCROLL_DOWN;
  },
  get SHINING_STAR() {
    return SHINING_STAR;
  },
  get SPLASH() {
    return SPLASH;
  },
  get STACKED_COIN() {
    return STACKED_COIN;
  },
  get THREE_DOT_LOADING() {
    return THREE_DOT_LOADING;
  },
};
