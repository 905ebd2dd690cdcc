/*
 * Lets the user check in once at the spot just made. A press fetches the position, hands it to
 * `sendCheckIn` with the spot's id, and has the outcome told by a dialog or a snack bar.
 * `progress` only moves forward, from open through checking to done, and done starts the timer
 * that leads to step 6.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { customOnboardingCategories as events, sendClick, sendView } from "@/analytics";
import { images, lotties } from "@/assets";
import { useAppState, useDialog, useGlobalConfigurationStore } from "@/hooks";
import { checkInFailure, useSendCheckIn } from "@/places";
import { Animation } from "@/platform/animation";
import { getCurrentPosition } from "@/platform/location";
import { useSnackBarStore } from "@/stores";
import { formatCurrency } from "@/utils";

import { AddressPanel } from "../components/AddressPanel";
import { Block } from "../components/Block";
import { Heading } from "../components/Heading";
import { NextButton } from "../components/NextButton";
import { Spotlight } from "../components/Spotlight";
import { useScale } from "../useScale";
import type { NextStep } from ".";

type Props = { spotId?: number; address?: string; onNextStep: NextStep };

/** The first check-in, at the new spot. */
export const Step5 = ({ spotId, address = "", onNextStep }: Props) => {
  const scale = useScale();
  const appState = useAppState();
  const sendCheckIn = useSendCheckIn();
  const { tellFailure } = useDialog();
  const { personalSpotCheckInPoint: point } = useGlobalConfigurationStore();
  // Anything but open also shows the layer of coins, which then stays until the step is left.
  const [progress, setProgress] = useState<"open" | "checking" | "done">("open");
  useEffect(() => sendView(events.ONBOARDING_MYSPOT_CHECKIN), []);

  const goOn = useEffectEvent(() => onNextStep(6));
  useEffect(() => {
    // The two seconds count from the end of the check-in, not from the press, so a slow answer
    // does not cut them short.
    if (progress !== "done") return;
    const timer = setTimeout(() => goOn(), 2000);
    return () => clearTimeout(timer);
  }, [progress]);

  const tellPoints = () => {
    // With a point value of 0, or none at all, no snack bar appears.
    if (point) useSnackBarStore.getState().show({ label: `${formatCurrency(point)}P 획득`, position: "top" });
  };
  const press = async () => {
    // The button is never disabled, so this line turns away presses while a check-in runs or after
    // it.
    if (spotId === undefined || progress !== "open") return;
    setProgress("checking");
    sendClick(events.ONBOARDING_MYSPOT_CHECKIN_BTN);
    // Serves twice: `sendCheckIn` gets it for failures it reports itself, and the catch below uses
    // it for rejections, such as a position that could not be had.
    const tell = (failure: unknown) => tellFailure(checkInFailure(failure));
    await getCurrentPosition()
      .then((location) =>
        sendCheckIn({ type: "personalSpot", id: spotId }, location, { tellFailure: tell, tellResult: tellPoints }),
      )
      .catch(tell);
    // Reached after a failure too, because the catch has ended the rejection. A failed check-in
    // therefore does not hold the user here.
    setProgress("done");
  };

  // At a width of 375 the coin reaches from 148 to 244 and overlaps the panel, which begins at
  // 200. The panel's top padding of 56 puts its caption at 256, below the coin. Change one of
  // these numbers and the others must follow.
  const coinSize = 96 * scale;
  return (
    <>
      <Block order={0}>
        <Heading title={"내 스팟에\n체크인 해볼까요?"} />
      </Block>
      <Block order={1} style={styles.scene}>
        <Image source={images.ONBOARDING_STEP5} style={styles.picture} />
        <Spotlight top={105} />
        <View style={[styles.coin, { top: 148 * scale }]}>
          <Animation
            // The players stop while the app is away, and begin anew.
            key={appState}
            source={lotties.ONBOARDING_SPIN_COIN}
            autoPlay
            loop
            style={{ width: coinSize, height: coinSize }}
          />
        </View>
        <AddressPanel text={address} style={{ marginTop: 200 * scale, paddingTop: 56 * scale }} />
      </Block>
      <NextButton order={2} label="체크인 하기" onPress={press} />
      {progress !== "open" && (
        <View style={styles.coins}>
          <Animation
            key={appState}
            source={lotties.GOLD_COIN2}
            autoPlay
            loop
            isCovering
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
    </>
  );
};

/**
 * The picture is absolute and takes up no room; the panel's top margin alone sets its place.
 * `zIndex` lifts the coin above the panel, which is drawn later.
 */
const styles = StyleSheet.create({
  scene: { flex: 1 },
  picture: { position: "absolute", top: 0, width: "100%", height: "auto", aspectRatio: 375 / 226 },
  coin: { position: "absolute", left: 0, right: 0, alignItems: "center", zIndex: 1 },
  coins: { ...StyleSheet.absoluteFill, top: -10, bottom: 10, pointerEvents: "none" },
});
