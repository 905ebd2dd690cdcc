/** A tap that the hand feels, light unless told; where there is none, nothing happens. */
export type HapticTick = (strength?: "light" | "medium") => void;
