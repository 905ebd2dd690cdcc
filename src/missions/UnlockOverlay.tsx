import { useEffect } from "react";
import { Image, StatusBar, StyleSheet, View } from "react-native";
import Animated, {
  type SharedValue,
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
          <Image source={images[picture]} style={styles.picture} resizeMode="contain" alt="" />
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

const SHOWN = 2000;
const HIDDEN = 2500;

const fadeOutAndIn = () =>
  withRepeat(withSequence(withDelay(SHOWN, withTiming(0)), withDelay(HIDDEN, withTiming(1))), -1);

/** Two lines that take turns in one place. */
const Titles = () => {
  const first = useSharedValue(1);
  const second = useSharedValue(0);
  useEffect(() => {
    first.set(fadeOutAndIn());
    second.set(withSequence(withDelay(SHOWN + 250, withTiming(1)), fadeOutAndIn()));
  }, [first, second]);
  return (
    <View style={styles.titles} accessibilityLiveRegion="polite">
      <Title text="잠금을 열심히 풀고 있어요.." opacity={first} />
      <Title text="조금만 기다려 주세요!" opacity={second} />
    </View>
  );
};

const Title = ({ text, opacity }: { text: string; opacity: SharedValue<number> }) => {
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={[styles.title, fade]}>
      <Typography variant="H2_B" color="WHITE" textAlign="center">
        {text}
      </Typography>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.85)" },
  arrow: { alignSelf: "flex-start", margin: 12 },
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  picture: { width: "100%", height: "auto", aspectRatio: 67 / 36 },
  titles: { alignSelf: "stretch", height: 34, marginTop: 24 },
  title: { position: "absolute", left: 0, right: 0 },
  dots: { width: 30, height: 30, marginTop: 24 },
});
