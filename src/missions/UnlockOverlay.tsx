import { Image, StatusBar, StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";

import { type ImageName, images, lotties } from "@/assets";
import { Arrow, Layer, Typography, useSafeAreaInsets } from "@/components";
import { colors } from "@/constants";
import { useAnnouncement, useWhileInSight } from "@/hooks";
import { Animation } from "@/platform/animation";
import { FocusTrap } from "@/platform/focusTrap";

/** Covers everything while the kickboard unlocks. */
export const UnlockOverlay = ({ picture, onStop }: { picture: ImageName; onStop: () => void }) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Layer name="dialog">
      <FocusTrap style={[styles.cover, { paddingTop: top, paddingBottom: bottom }]}>
        <StatusBar barStyle="light-content" />
        <Arrow tintColor={colors.WHITE} onPress={onStop} style={styles.arrow} />
        <View style={styles.middle}>
          <Image source={images[picture]} style={styles.picture} resizeMode="contain" />
          <Titles />
          <Typography variant="BODY5" color="WHITE" textAlign="center" mt={12}>
            {"다음 화면으로 넘어가기 전까지\n이 화면을 끄지 말고 유지해주세요."}
          </Typography>
          <Animation source={lotties.THREE_DOT_LOADING} autoPlay loop style={styles.dots} />
        </View>
      </FocusTrap>
    </Layer>
  );
};

/** Each title stands so long before it gives way to the other. */
const SHOWN = 2000;
const FADE = 500;

const UNLOCKING = "잠금을 열심히 풀고 있어요..";
const WAIT = "조금만 기다려 주세요!";

/** Two lines that take turns in one place: each is gone before the other comes. On a phone with less motion the first stays. */
const Titles = () => {
  useAnnouncement(`${UNLOCKING} ${WAIT}`);
  const turn = useSharedValue(0);
  useWhileInSight(() => {
    turn.set(0);
    const back = withDelay(SHOWN, withTiming(0, { duration: FADE }));
    turn.set(withRepeat(withSequence(withDelay(SHOWN, withTiming(1, { duration: FADE })), back), -1));
    return () => cancelAnimation(turn);
  });
  const first = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - 2 * turn.get()) }));
  const second = useAnimatedStyle(() => ({ opacity: Math.max(0, 2 * turn.get() - 1) }));
  return (
    <View style={styles.titles}>
      <Animated.View style={[styles.title, first]}>
        <Title text={UNLOCKING} />
      </Animated.View>
      <Animated.View style={[styles.title, second]}>
        <Title text={WAIT} />
      </Animated.View>
    </View>
  );
};

const Title = ({ text }: { text: string }) => (
  <Typography variant="H2_B" color="WHITE" textAlign="center">
    {text}
  </Typography>
);

const styles = StyleSheet.create({
  // The dark of 70 % black over a white page, whose texts would shine through.
  cover: { ...StyleSheet.absoluteFill, backgroundColor: "#4D4D4D" },
  arrow: { alignSelf: "flex-start", margin: 12 },
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  picture: { width: "100%", height: "auto", aspectRatio: 67 / 36 },
  titles: { alignSelf: "stretch", height: 34, marginTop: 24 },
  title: { position: "absolute", left: 0, right: 0 },
  dots: { width: 30, height: 30, marginTop: 24 },
});
