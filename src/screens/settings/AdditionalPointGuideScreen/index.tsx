/*
 * Presents the daily missions as a scrolling page that ends in a wide picture, with a start button
 * that stays in place below it. The rows are made from the constant `missions`, with the name as
 * key, so names there must differ. There is no state and nothing is loaded; the only way on is the
 * button, which opens the home tab.
 */
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { images } from "@/assets";
import { BottomBar, Button, Icon, Typography } from "@/components";
import { colors } from "@/constants";
import { useScreenNavigation } from "@/navigation";

import { missions } from "./missions";

/** The daily missions with what they pay, and the way into the app. */
export default function AdditionalPointGuideScreen() {
  const navigation = useScreenNavigation();
  // Added to the padding of the scrolled content, so the page may pass under the status bar but
  // doesn't start there: an inset of 47 puts the heading at 47 + 72 = 119.
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <ScrollView bounces={false} contentContainerStyle={{ paddingTop: top + 72 }}>
        <View style={styles.contents}>
          <Typography variant="H2_M" color="GRAY11" mb={8} accessibilityRole="header">
            {"매일 다양한 미션을 통해\n포인트를 획득할 수 있어요"}
          </Typography>
          {missions.map(({ image, name, reward }) => (
            <View key={name} style={styles.mission}>
              <Image source={image} style={styles.picture} />
              <View style={styles.texts}>
                <Typography variant="BODY5" color="GRAY8">
                  {name}
                </Typography>
                <View style={styles.reward}>
                  <Icon name="POINT_COIN" size={20} />
                  <Typography variant="H6_B" color="GRAY11">
                    {reward}
                  </Typography>
                </View>
              </View>
            </View>
          ))}
        </View>
        <Image source={images.ADDITIONAL_POINT_GUIDE_BOTTOM_BACKGROUND} style={styles.ground} />
      </ScrollView>
      <BottomBar>
        <Button label="오르베스타 시작하기" onPress={() => navigation.navigate("MainTab", { screen: "Home" })} />
      </BottomBar>
    </View>
  );
}

/**
 * `ground` follows the width of the screen: 375 wide makes it 344 high, 750 wide makes it 688.
 * `height: "auto"` is needed because a bundled image otherwise brings its own pixel height, which
 * would win over the ratio.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { gap: 24, paddingHorizontal: 20 },
  mission: { flexDirection: "row", alignItems: "center", gap: 16 },
  picture: { width: 64, height: 64 },
  texts: { flex: 1, gap: 4 },
  reward: { flexDirection: "row", alignItems: "center", gap: 5 },
  ground: { width: "100%", height: "auto", aspectRatio: 375 / 344 },
});
