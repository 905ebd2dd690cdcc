/*
 * Ends the roulette flow: shows closing words over a coin animation and offers a way home and one
 * to the point history. It reports a view once per mount. Both buttons navigate forward by name,
 * while the back press is taken over and clears the stack down to its first screen.
 */
import { useEffect } from "react";
import { Image, StyleSheet, View } from "react-native";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { images, lotties } from "@/assets";
import { Button, Pressable, SafeAreaView, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenBackPress } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { Animation } from "@/platform/animation";

/** The last chance has been played. */
export default function RouletteConsumedScreen() {
  const { navigate, popToTop } = useScreenNavigation();
  useEffect(() => sendView(events.ROULETTE_DONE), []);
  // Without this a back press would step to the screen below, which is the wheel when the last
  // turn led here. Returning true marks the press as handled, as is the custom with React Native's
  // back handler, so that no second step back follows.
  useScreenBackPress(() => {
    popToTop();
    return true;
  });
  return (
    <SafeAreaView backgroundColor={colors.WHITE}>
      <View style={styles.coins}>
        <Animation source={lotties.COIN} autoPlay isCovering style={styles.fill} />
      </View>
      <View style={styles.texts}>
        <Image source={images.CHARACTER_COIN_WALKING} style={styles.character} />
        <Typography variant="H1_B" color="MAIN5" textAlign="center" accessibilityRole="header">
          {strings.ROULETTE_CONSUMED}
        </Typography>
        <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={16}>
          {"앞으로도 매일 zuva와 체크인으로\n포인트를 쌓아 보세요."}
        </Typography>
        <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={12}>
          {"깜짝 등장하는 황금 킥보드를 zuva 하면\n최대 3,000P 획득 가능해요!"}
        </Typography>
      </View>
      <View style={styles.actions}>
        <Button label="홈으로 이동" onPress={() => navigate("MainTab", { screen: "Home" })} />
        <Pressable
          onPress={() => {
            navigate("PointHistory");
            sendClick(events.ROULETTE_DONE_POINT_BTN);
          }}
          style={styles.link}
        >
          <Typography variant="BUTTON4" color="GRAY8" underline>
            {strings.GO_TO_CHECK_POINT}
          </Typography>
        </Pressable>
      </View>
    </SafeAreaView>
  );
}

/**
 * The coins fill the whole screen, so they must let touches through, or they could keep presses
 * from what lies beneath them. The character's height follows from its width by the ratio: at the
 * full 295 it is 156 high, and where only 280 is free it shrinks to about 148.
 */
const styles = StyleSheet.create({
  coins: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  fill: { width: "100%", height: "100%" },
  texts: { flex: 1, justifyContent: "center", paddingHorizontal: 20 },
  character: {
    alignSelf: "center",
    width: "100%",
    height: "auto",
    maxWidth: 295,
    aspectRatio: 295 / 156,
    marginBottom: 24,
  },
  actions: { gap: 4, paddingHorizontal: 20, paddingBottom: 12 },
  link: { alignSelf: "center", justifyContent: "center", minHeight: 44, paddingHorizontal: 12 },
});
