/*
 * Turns a coin by driving two stacked pictures from one shared value that runs from 0 to 1. Each
 * side works out its own angle and whether it shows, so the two stay in step.
 */
import { Image, StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

import { type ImageName, images } from "@/assets";
import { useWhileInSight } from "@/hooks";

const TURN = 2000;

/** A card that turns without end, a coin on each side. */
export const FlippingCoin = () => {
  const turn = useSharedValue(0);
  useWhileInSight(() => {
    // Back to 0 first, as each repeat starts from where the animation began; from 0.4 the coin
    // would jump at the end of each round.
    turn.set(0);
    turn.set(withRepeat(withTiming(1, { duration: TURN, easing: Easing.linear }), -1));
    return () => cancelAnimation(turn);
  });
  return (
    <View style={styles.card}>
      <Side picture="GOLDEN_CHANCE_FRONT" turn={turn} isFront />
      <Side picture="GOLDEN_CHANCE_BACK" turn={turn} />
    </View>
  );
};

type SideProps = { picture: ImageName; turn: SharedValue<number>; isFront?: boolean };

const Side = ({ picture, turn, isFront = false }: SideProps) => {
  const pose = useAnimatedStyle(() => {
    // The sides change places at 90 and 270 degrees, where they are seen edge-on. At 0.3 the front
    // stands at 108 degrees and gives way to the back.
    const isFrontOnShow = turn.get() < 0.25 || turn.get() > 0.75;
    // The back looks the other way, or it would be seen in a mirror.
    const angle = turn.get() * 360 + (isFront ? 0 : 180);
    return { opacity: isFront === isFrontOnShow ? 1 : 0, transform: [{ rotateY: `${angle}deg` }] };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, pose]}>
      <Image source={images[picture]} style={styles.picture} resizeMode="contain" />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  card: { width: "56%", aspectRatio: 1 },
  picture: { width: "100%", height: "100%" },
});
