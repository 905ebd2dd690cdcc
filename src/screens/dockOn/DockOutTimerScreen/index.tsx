/*
 * Gives the user one minute to take a kickboard out and watches for it by polling. Either the
 * clock runs out or the query brings an activity, and both meet in tellEnd, which leads to the
 * photo or to another try. A new try gives up the old activity first and then replaces this screen
 * with one for the new activity. Leaving has its own question, which is taken back as soon as an
 * end is told.
 */
import { useRef, useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import type { SpotActivityRow } from "@/api";
import { images } from "@/assets";
import { Typography, useBackArrow } from "@/components";
import { spotActivityType, strings } from "@/constants";
import { useOnLeave, useOutcome, useSingleFlight, useTimer } from "@/hooks";
import { useHeldScreen, useScreenNavigation, useScreenRoute } from "@/navigation";
import { tellAnywhere } from "@/stores";
import { now } from "@/utils";

import { giveUpActivity } from "../activity";
import { startDockOff } from "../dockOff";
import { ProgressCircle } from "./components/ProgressCircle";
import { useSpotTimerQuery } from "./useSpotTimerQuery";

/** The minute in which a kickboard has to be taken out of its station. */
export default function DockOutTimerScreen() {
  const { id, pmDeviceId, fromConfirm = false } = useScreenRoute<"DockOutTimer">().params ?? {};
  const navigation = useScreenNavigation();
  const { alert, tellFailure, replace } = useOutcome();
  // Holds the function that takes the last leave question down; before the first one it is
  // undefined and closing does nothing.
  const takeQuestionBack = useRef<() => void>(undefined);
  const closeLeaveQuestion = () => takeQuestionBack.current?.();
  // The initializer runs once, so later renders don't push the end on.
  const [end] = useState(() => now().add(1, "minute"));

  const askForPhoto = async () => {
    await alert("", <TakenOut />, { altOK: strings.NEXT, dismissable: false });
    replace("Camera", { previous: spotActivityType.DOCK_OUT, spotActivityId: id, fromConfirm });
  };
  /** The station takes one try at a time. */
  const tryAgain = async () => {
    // Without a device there is nothing to start again.
    if (pmDeviceId === undefined) return navigation.goBack();
    // A failed giving up is ignored, and the new start goes ahead.
    const given = id ? await giveUpActivity(id).catch(() => undefined) : undefined;
    // It was taken out while the connection was missing.
    if (given?.row.isSuccess) return askForPhoto();
    replace("DockOutTimer", { ...(await startDockOff(pmDeviceId)), fromConfirm });
  };
  const offerAnotherTry = async () => {
    const button = { altOK: strings.DOCK_OFF_TIMEOUT_OK, dismissable: false };
    await alert(strings.DOCK_OFF_TIMEOUT_TITLE, strings.DOCK_OFF_TIMEOUT_DESC, button);
    // Covers a failure of startDockOff, which tryAgain itself doesn't catch.
    await tryAgain().catch(tellFailure);
  };
  /** Until it is answered, the service may have told it again. */
  const tellEnd = useSingleFlight((isSuccess: boolean) => {
    closeLeaveQuestion();
    return isSuccess ? askForPhoto() : offerAnotherTry();
  });

  const { timeLeft, isRunning, stop } = useTimer({ endTime: end, onFailed: () => tellEnd(false) });
  const finish = ({ isSuccess }: SpotActivityRow) => {
    stop();
    // Just an explicit false counts as not taken out; null leads to the photo too.
    tellEnd(isSuccess !== false);
  };
  // An id of 0 becomes undefined and asks nothing, and polling ends together with the clock.
  useSpotTimerQuery({ id: id || undefined, isRetry: isRunning, onSuccess: finish });

  useHeldScreen(true, (leave) => {
    const end = () => {
      // Not awaited, so leaving doesn't hang on the connection.
      if (id) void giveUpActivity(id).catch(() => {});
      leave();
    };
    const actions = [{ label: strings.CONTINUE }, { label: strings.ACTION_END, onPress: end }];
    // A second attempt to leave replaces the open question instead of adding another.
    closeLeaveQuestion();
    takeQuestionBack.current = tellAnywhere({ title: strings.TEMPLATE_CONFIRM_CLOSE(strings.DOCK_OFF), actions });
  });
  useBackArrow({});
  // Otherwise a question told through the store could outlast the screen.
  useOnLeave(closeLeaveQuestion);

  return (
    <ScrollView contentContainerStyle={styles.contents}>
      <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
        {strings.REQUEST_PLEASE_DOCK_OFF_BEFORE_TIMEOUT}
      </Typography>
      <Typography variant="BODY6" color="GRAY8" mt={8}>
        {strings.DOCK_OFF_NOTICE}
      </Typography>
      <View style={styles.clock}>
        <ProgressCircle secondsLeft={timeLeft.minutes * 60 + timeLeft.seconds} isRunning={isRunning} />
      </View>
    </ScrollView>
  );
}

const TakenOut = () => (
  <>
    <Typography variant="H4_B" color="GRAY11" textAlign="center" accessibilityRole="header">
      {strings.DOCK_OFF_SUCCESS_TITLE}
    </Typography>
    <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={8}>
      {strings.DOCK_OFF_SUCCESS_DESC_PART1}
      <Typography inherit color="MAIN5">
        {strings.DOCK_OFF_SUCCESS_DESC_PART2}
      </Typography>
      {strings.DOCK_OFF_SUCCESS_DESC_PART3}
    </Typography>
    <Image source={images.STATION_AND_KICKBOARD} style={styles.picture} resizeMode="contain" />
  </>
);

const styles = StyleSheet.create({
  contents: { flexGrow: 1, padding: 20 },
  clock: { flex: 1, alignItems: "center", justifyContent: "center", paddingVertical: 32 },
  picture: { width: "100%", height: "auto", aspectRatio: 1.5, marginTop: 16, borderRadius: 12 },
});
