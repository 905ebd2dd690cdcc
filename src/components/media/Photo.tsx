import { Image, type ImageProps } from "expo-image";
import { StyleSheet } from "react-native";

import { colors } from "@/constants";

import { useAnotherTry } from "./useAnotherTry";

type Props = Omit<ImageProps, "source" | "onError"> & { source: ImageProps["source"] | null };

/**
 * A picture of the service: fills its box, grey until it is there, and kept on the phone for the next time.
 * It only accompanies its surroundings; give it an `alt` where it says something of its own.
 */
export const Photo = ({ style, ...props }: Props) => {
  const { key, onError } = useAnotherTry();
  return (
    <Image
      key={key}
      contentFit="cover"
      transition={150}
      alt=""
      accessible={false}
      style={[styles.ground, style]}
      onError={onError}
      {...props}
    />
  );
};

const styles = StyleSheet.create({ ground: { backgroundColor: colors.GRAY1 } });
