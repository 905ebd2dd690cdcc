const shadow = (x: number, y: number, opacity: number, radius: number, elevation: number) => ({
  shadowOffset: { width: x, height: y },
  shadowOpacity: opacity,
  shadowRadius: radius,
  elevation,
});

/** Elevations. The component that applies one sets its colour, `GRAY8` unless it has a reason. */
export const shadowPresets = {
  DP1: shadow(0, 2, 0.04, 4, 1),
  DP2: shadow(0, 2, 0.04, 24, 2),
  DP4: shadow(0, 2, 0.1, 24, 4),
  DP8: shadow(4, 4, 0.1, 32, 8),
  DP16: shadow(8, 8, 0.2, 40, 16),
  /** Buttons that float over the map; with a colour of its own. */
  MAP_DP2: { ...shadow(0, 4, 0.4, 2, 4), shadowColor: "#5E656E" },
  /** Laid over `DP2` by floating buttons: a stronger, tighter shadow at the same offset. */
  O4R2: { shadowOpacity: 0.4, shadowRadius: 2 },
} as const;

export type ShadowPresetName = keyof typeof shadowPresets;
