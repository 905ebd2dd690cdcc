/*
 * Ends the guided first use with a scrolling list, one row for each entry of `missions`, and a
 * button that calls `onPressHome`. The rows only inform and cannot be pressed. The list takes the
 * height that the button leaves, and a low gradient lies over its bottom edge.
 */
import { useEffect } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { customOnboardingCategories as events, sendView } from "@/analytics";
import { Gradient, Typography } from "@/components";
import { colors } from "@/constants";

import { Block } from "../components/Block";
import { Heading } from "../components/Heading";
import { NextButton } from "../components/NextButton";
import { missions } from "./missions";

/** What else there is to do. */
export const Step6 = ({ onPressHome }: { onPressHome: () => void }) => {
  useEffect(() => sendView(events.ONBOARDING_ACTIVITY), []);
  return (
    <>
      <Block order={0} style={styles.list}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.contents}>
          <Heading title={"오르베스타에서는\n다양한 활동을 할 수 있어요"} />
          {missions.map(({ image, title, reward }) => (
            <View key={title} style={styles.mission}>
              <Image source={image} style={styles.picture} />
              <View style={styles.texts}>
                <Typography variant="H6_B" color="GRAY3">
                  {title}
                </Typography>
                <Typography variant="H7_M" color="WHITE" mt={4}>
                  {reward}
                </Typography>
              </View>
            </View>
          ))}
        </ScrollView>
        <Gradient colors={[colors.BLACK, "#00000000"]} style={styles.fade} />
      </Block>
      <NextButton label="홈으로 이동" onPress={onPressHome} />
    </>
  );
};

/**
 * The contents' bottom padding of 24 is twice the height of the fade, so the last row can be
 * scrolled clear of it. The fade is drawn over the ScrollView and stays put while the rows move;
 * it ignores touches, so a drag that begins on it still reaches the list.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  contents: { gap: 24, paddingBottom: 24 },
  mission: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 20 },
  picture: { width: 64, height: 64 },
  texts: { flex: 1 },
  fade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 12, pointerEvents: "none" },
});
