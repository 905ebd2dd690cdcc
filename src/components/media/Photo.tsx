import { Image, type ImageProps } from "expo-image";
import { StyleSheet } from "react-native";

import { colors } from "@/constants";

type Props = Omit<ImageProps, "source"> & { source: ImageProps["source"] | null };

/**
 * A picture of the service: fills its box, grey until it is there, and kept on the phone for the next time.
 * It only accompanies its surroundings; give it an `alt` where it says something of its own.
 */
export const Photo = ({ style, ...props }: Props) => (
  <Image contentFit="cover" transition={150} alt="" accessible={false} style={[styles.ground, style]} {...props} />
);

const styles = StyleSheet.create({ ground: { backgroundColor: colors.GRAY1 } });
