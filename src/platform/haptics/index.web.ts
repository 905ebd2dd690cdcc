/*
 * Makes the tick a short vibration, longer for the stronger one.
 */
import type { HapticTick } from "./types";

/** Milliseconds. */
const lengths = { light: 10, medium: 20 };

/**
 * Browsers without `vibrate` skip the call.
 */
export const hapticTick: HapticTick = (strength = "light") => void navigator.vibrate?.(lengths[strength]);
