import { type EdgeInsets, useSafeAreaInsets as useDeviceInsets } from "react-native-safe-area-context";

export type Edge = keyof EdgeInsets;

/** What the status bar, the notch and the home indicator cover; 0 at the edges to ignore. */
export const useSafeAreaInsets = (withoutEdges: Edge | Edge[] = []): EdgeInsets => {
  const insets = useDeviceInsets();
  const ignored = [withoutEdges].flat();
  const insetAt = (edge: Edge) => (ignored.includes(edge) ? 0 : insets[edge]);
  return { top: insetAt("top"), bottom: insetAt("bottom"), left: insetAt("left"), right: insetAt("right") };
};

/** The space that contents keep at the bottom of a screen or sheet: past the home indicator, or 20 without one. */
export const useBottomSpace = () => useDeviceInsets().bottom || 20;
