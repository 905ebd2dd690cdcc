/*
 * Starts an impact through `expo-haptics` without waiting for it, and swallows its failure.
 */
import { impactAsync, ImpactFeedbackStyle } from "expo-haptics";

import type { HapticTick } from "./types";

const styles = { light: ImpactFeedbackStyle.Light, medium: ImpactFeedbackStyle.Medium };

export const hapticTick: HapticTick = (strength = "light") => void impactAsync(styles[strength]).catch(() => {});
