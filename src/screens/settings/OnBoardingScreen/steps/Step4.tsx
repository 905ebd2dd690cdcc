/*
 * Shows a message for one second and then moves on to step 5 without a press.
 */
import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";

import { customOnboardingCategories as events, sendView } from "@/analytics";

import { Block } from "../components/Block";
import { Heading } from "../components/Heading";
import type { NextStep } from ".";

/** There is a spot now. */
export const Step4 = ({ onNextStep }: { onNextStep: NextStep }) => {
  // The screen passes a new `onNextStep` on each render. Reading it through an effect event keeps
  // it current without restarting the timer.
  const goOn = useEffectEvent(() => onNextStep(5));
  useEffect(() => {
    sendView(events.ONBOARDING_MYSPOT_FINISH);
    const timer = setTimeout(() => goOn(), 1000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Block order={0} style={styles.middle}>
      <Heading title="내 스팟을 만들었어요!" />
    </Block>
  );
};

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: "center" } });
