import dayjs from "dayjs";
import { useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import type { SpotActivityRow } from "@/api";
import { images } from "@/assets";
import { Button, Modal, Typography, useBackArrow } from "@/components";
import { spotActivityType, strings } from "@/constants";
import { useOnLeave, useScreenBackPress, useSpotTimerQuery, useTimer } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useAlertStore } from "@/stores";

import { ProgressCircle } from "./components/ProgressCircle";

const LEAVE_QUESTION = strings.TEMPLATE_CONFIRM_CLOSE(strings.DOCK_OFF);

/** The minute in which a kickboard has to be taken out of its station. */
export default function DockOutTimerScreen() {
  const { id, fromConfirm = false } = useScreenRoute<"DockOutTimer">().params ?? {};
  const navigation = useScreenNavigation();
  const { show } = useAlertStore.getState();
  const [end] = useState(() => dayjs().add(1, "minute"));
  const [isDone, setIsDone] = useState(false);

  const offerAnotherTry = () =>
    show({
      title: strings.DOCK_OFF_TIMEOUT_TITLE,
      description: strings.DOCK_OFF_TIMEOUT_DESC,
      dismissable: false,
      actions: [
        {
          label: strings.DOCK_OFF_TIMEOUT_OK,
          onPress: () => navigation.replace("QrCamera", { isRental: true }),
        },
      ],
    });
  const { timeLeft, isRunning, stop } = useTimer({ endTime: end, onFailed: offerAnotherTry });

  const finish = ({ isSuccess }: SpotActivityRow) => {
    stop();
    closeLeaveQuestion();
    if (isSuccess) setIsDone(true);
    else offerAnotherTry();
  };
  const { mutate: giveUp } = useSpotTimerQuery({ id: id || undefined, isRetry: isRunning, onSuccess: finish });

  const askToLeave = () => {
    const leave = () => {
      if (id) void giveUp(id).catch(() => {});
      navigation.goBack();
    };
    const actions = [{ label: strings.CONTINUE }, { label: strings.ACTION_END, onPress: leave }];
    show({ title: LEAVE_QUESTION, actions });
  };
  useBackArrow({ onPress: askToLeave });
  useScreenBackPress(() => {
    askToLeave();
    return true;
  });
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
      <Modal visible={isDone} dismissable={false} contentContainerStyle={styles.modal}>
        <Typography variant="H4_B" color="GRAY11" textAlign="center">
          {strings.DOCK_OFF_SUCCESS_TITLE}
        </Typography>
        <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={8}>
          {strings.DOCK_OFF_SUCCESS_DESC_PART1}
          <Typography inherit color="MAIN5">
            {strings.DOCK_OFF_SUCCESS_DESC_PART2}
          </Typography>
          {strings.DOCK_OFF_SUCCESS_DESC_PART3}
        </Typography>
        <Image source={images.STATION_AND_KICKBOARD} style={styles.picture} resizeMode="contain" alt="" />
        <Button
          label={strings.NEXT}
          onPress={() =>
            navigation.replace("Camera", { previous: spotActivityType.DOCK_OUT, spotActivityId: id, fromConfirm })
          }
        />
      </Modal>
    </ScrollView>
  );
}

/** No other alert is this screen's to close. */
const closeLeaveQuestion = () => {
  const { visible, title, dismiss } = useAlertStore.getState();
  if (visible && title === LEAVE_QUESTION) dismiss();
};

const styles = StyleSheet.create({
  contents: { flexGrow: 1, padding: 20 },
  clock: { flex: 1, alignItems: "center", justifyContent: "center", paddingVertical: 32 },
  modal: { padding: 20, paddingTop: 28 },
  picture: { width: "100%", height: "auto", aspectRatio: 1.5, marginVertical: 16 },
});
