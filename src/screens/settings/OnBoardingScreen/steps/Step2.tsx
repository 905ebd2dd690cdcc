/*
 * Shows a heading, a picture with rays and a pin laid over it, and a button. Mounting sends a view
 * event; a press sends a click event and then asks the screen for step 3.
 */
import { useEffect } from "react";
import { Image, StyleSheet, View } from "react-native";

import { customOnboardingCategories as events, sendClick, sendView } from "@/analytics";
import { images } from "@/assets";

import { Block } from "../components/Block";
import { Heading } from "../components/Heading";
import { NextButton } from "../components/NextButton";
import { Spotlight } from "../components/Spotlight";
import { useScale } from "../useScale";
import type { NextStep } from ".";

/** Which places can be one's own spot. */
export const Step2 = ({ onNextStep }: { onNextStep: NextStep }) => {
  // The picture fills the width at 25 to 24, so it is 360 high at a width of 375. Offsets on it
  // must grow alike: at 750 the pin's 165 becomes 330.
  const scale = useScale();
  useEffect(() => sendView(events.ONBOARDING_MYSPOT_INTRO_TWO), []);
  return (
    <>
      <Block order={0} style={styles.top}>
        <Heading
          title={"집, 직장, 자주 가는 장소\n어디든 내 스팟이 될 수 있어요"}
          description="설정된 내 스팟에서 체크인 하면 포인트를 지급해요"
        />
        <View style={styles.scene}>
          <Image source={images.ONBOARDING_STEP2} style={styles.picture} />
          <Spotlight top={200} />
          <Image source={images.ONBOARDING_STEP2_PIN} style={[styles.pin, { top: 165 * scale }]} />
        </View>
      </Block>
      <NextButton
        label="다음"
        onPress={() => {
          sendClick(events.ONBOARDING_MYSPOT_INTRO_TWO_NEXT_BTN);
          onNextStep(3);
        }}
      />
    </>
  );
};

/**
 * Rays and pin are absolute and count their `top` from the scene, so they follow when its auto
 * margin pushes it down.
 */
const styles = StyleSheet.create({
  // On a low screen the ground ends early.
  top: { flex: 1, overflow: "hidden" },
  // On a high one there is more sky.
  scene: { marginTop: "auto" },
  picture: { width: "100%", height: "auto", aspectRatio: 25 / 24 },
  pin: { position: "absolute", alignSelf: "center", width: 67, height: 82 },
});
