import { impactAsync, ImpactFeedbackStyle } from "expo-haptics";

/** A light tap that the hand feels; where there is none, nothing happens. */
export const hapticTick = () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
