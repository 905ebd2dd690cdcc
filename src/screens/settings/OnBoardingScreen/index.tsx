import { useEffect, useLayoutEffect, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import Animated, { FadeOut } from "react-native-reanimated";

import { customOnboardingCategories as events, sendClick, sendView } from "@/analytics";
import { useBottomSpace } from "@/components";
import { colors, OnBoardingStatus } from "@/constants";
import { useDialog, useEvent, useScreenBackPress } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { changeCustomerJson, useUserStore } from "@/stores";

import { SkipButton } from "./components/SkipButton";
import { Step1, Step2, Step3, Step4, Step5, Step6 } from "./steps";
import { useFirstSpot } from "./useFirstSpot";

/** Between two steps the page stays black for a moment. */
const PAUSE_MS = 500;

/** Leads a new user to a first spot of their own and a first check-in there. */
export default function OnBoardingScreen() {
  const navigation = useScreenNavigation();
  const { tell } = useDialog();
  const bottomSpace = useBottomSpace();
  /** From 1 to 6; half a step before each is its pause. */
  const [step, setStep] = useState(0.5);
  const goTo = (next: number) => setStep(next - 0.5);
  const firstSpot = useFirstSpot();

  useEffect(() => {
    if (Number.isInteger(step)) return;
    const timer = setTimeout(() => setStep(step + 0.5), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [step]);

  const goHome = () => navigation.navigate("MainTab", { screen: "Home" });
  const quit = useEvent(() => {
    const { user } = useUserStore.getState();
    // The spot may have been made while the question was open.
    const isComplete = firstSpot.spotId !== undefined || user?.json?.onboarding === OnBoardingStatus.COMPLETE;
    // Of a guest, whom a link has led here, nothing is noted down; and nobody is kept until it is.
    if (user && !isComplete) changeCustomerJson({ onboarding: OnBoardingStatus.LEAVE }).catch(() => {});
    goHome();
  });
  const askToQuit = useEvent(() => {
    sendView(events.POPUP_ONBOARDING_STOP);
    tell({
      title: "내 스팟 만들기를 취소하시겠어요?",
      description: "10초만 투자하면 내 스팟을 만들고\n포인트를 받을 수 있어요",
      actions: [
        { label: "계속하기", onPress: () => sendClick(events.POPUP_ONBOARDING_STOP_GOON_BTN) },
        {
          label: "다음에 하기",
          onPress: () => {
            sendClick(events.POPUP_ONBOARDING_STOP_CANCEL_BTN);
            quit();
          },
        },
      ],
    });
  });
  // Whoever has a spot goes on; without one nobody is kept.
  const canQuit = step >= 1 && step <= 3 && firstSpot.spotId === undefined;
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <SkipButton isShown={canQuit} onPress={askToQuit} /> });
  }, [askToQuit, canQuit, navigation]);
  useScreenBackPress(() => true);

  return (
    <View style={[styles.screen, { paddingBottom: bottomSpace }]}>
      <StatusBar barStyle="light-content" />
      {Number.isInteger(step) && (
        <Animated.View key={step} exiting={FadeOut.duration(300)} style={styles.step}>
          {step === 1 && <Step1 onNextStep={goTo} />}
          {step === 2 && <Step2 onNextStep={goTo} />}
          {step === 3 && <Step3 firstSpot={firstSpot} onNextStep={goTo} />}
          {step === 4 && <Step4 onNextStep={goTo} />}
          {step === 5 && <Step5 spotId={firstSpot.spotId} address={firstSpot.address} onNextStep={goTo} />}
          {step === 6 && <Step6 onPressHome={goHome} />}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.BLACK },
  step: { flex: 1 },
});
