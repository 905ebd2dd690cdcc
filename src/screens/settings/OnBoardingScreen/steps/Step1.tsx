import { useEffect } from "react";
import { Image, StyleSheet } from "react-native";

import { customOnboardingCategories as events, sendClick, sendView } from "@/analytics";
import { images } from "@/assets";

import { Block } from "../components/Block";
import { Heading } from "../components/Heading";
import { NextButton } from "../components/NextButton";
import type { NextStep } from ".";

/** What a spot of one's own is good for. */
export const Step1 = ({ onNextStep }: { onNextStep: NextStep }) => {
  useEffect(() => sendView(events.ONBOARDING_MYSPOT_INTRO), []);
  return (
    <>
      <Block order={0} style={styles.top}>
        <Heading
          title={"나의 첫번째 스팟을\n만들어 볼까요?"}
          description={"오르베스타는 스팟을 방문하면\n포인트를 지급해요"}
        />
        <Image source={images.ONBOARDING_STEP1} style={styles.picture} />
      </Block>
      <NextButton
        label="다음"
        onPress={() => {
          sendClick(events.ONBOARDING_MYSPOT_INTRO_NEXT_BTN);
          onNextStep(2);
        }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  // On a low screen the ground ends early.
  top: { flex: 1, overflow: "hidden" },
  // On a high one there is more sky.
  picture: { width: "100%", height: "auto", aspectRatio: 25 / 24, marginTop: "auto" },
});
