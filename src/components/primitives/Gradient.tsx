import { LinearGradient, type LinearGradientProps } from "expo-linear-gradient";

/** Its colours run along an angle: 0 upwards, 90 to the right, 180 downwards. */
export const Gradient = ({
  degree = 0,
  ...props
}: Omit<LinearGradientProps, "start" | "end"> & { degree?: number }) => {
  const angle = (degree * Math.PI) / 180;
  const x = Math.sin(angle) / 2;
  const y = Math.cos(angle) / 2;
  return <LinearGradient start={{ x: 0.5 - x, y: 0.5 + y }} end={{ x: 0.5 + x, y: 0.5 - y }} {...props} />;
};
