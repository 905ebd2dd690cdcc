/*
 * Offers three buttons, of which the event status enables one at a time: the coins when linked,
 * the exchange after event 1, the bonus after event 2. The first sends a request from here and
 * reports its outcome. The other two close the sheet and go on to the exchange screen.
 */
import { useState } from "react";
import { ActivityIndicator, Image, StyleSheet, View } from "react-native";

import { requestParticipateHederaEvent1 } from "@/api";
import { images } from "@/assets";
import { Button, Typography } from "@/components";
import { colors, hederaEventStatus } from "@/constants";
import { useFirstPress, useOutcome } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { tellAnywhere } from "@/stores";

import { showHederaEventStatus, useHederaEventStatus } from "../../../shared/useHederaEventStatus";
import { AlertContents } from "./AlertContents";

/** Presses within this time after the last one are ignored. */
const PAUSE = 5000;

const Waiting = () => <ActivityIndicator size="large" color={colors.MAIN5} style={styles.waiting} />;

const Granted = () => (
  <AlertContents
    title={"헤데라 코인 지급 요청이\n완료되었어요!"}
    text="30분 후 Tamrix 앱을 통해 확인해 주세요."
    picture={<Image source={images.CHARACTER_SUNFLOWER} style={styles.flower} />}
    notes={["지급된 코인이 확인되지 않을 경우", " 오르베스타 고객센터로 문의해 주세요."]}
  />
);

/** The event's three steps, of which the next one can be taken. */
export const ParticipateContent = ({ onClose }: { onClose: () => void }) => {
  const navigation = useScreenNavigation();
  const { eventStatus, refetch } = useHederaEventStatus();
  const { alert } = useOutcome();
  const [isAsking, setIsAsking] = useState(false);

  // The order matters: the waiting notice goes up before the request and comes down before the
  // outcome is shown. `isAsking` keeps the button disabled throughout.
  const takeCoins = useFirstPress(async () => {
    setIsAsking(true);
    const takeBack = tellAnywhere({ contents: () => <Waiting />, actions: [], dismissable: false });
    // A rejected request becomes `false` instead of throwing, so the status is still read again
    // below.
    const isGranted = await requestParticipateHederaEvent1().then(
      ({ row }) => row.isSuccess,
      () => false,
    );
    // With a granted request the new status is passed on directly, and the `||` below skips the
    // refetch.
    if (isGranted) showHederaEventStatus(hederaEventStatus.EVENT_1_COMPLETED);
    // The answer alone may have been lost.
    const isDone = isGranted || (await refetch()) === hederaEventStatus.EVENT_1_COMPLETED;
    // The notice has no actions and can't be dismissed, so it would stay if it weren't taken back
    // here.
    takeBack();
    if (isDone) void alert("", <Granted />);
    else void alert("앗! 헤데라 코인 지급 요청에 실패했어요", "잠시 후에 다시 요청해 주세요.");
    setIsAsking(false);
  }, PAUSE);

  // Shared by both exchange buttons, and so is its pause. With the status at EVENT_2_COMPLETED the
  // screen gets that as `eventType`; otherwise it gets EVENT_1_COMPLETED.
  const exchange = useFirstPress(() => {
    const { EVENT_1_COMPLETED, EVENT_2_COMPLETED } = hederaEventStatus;
    onClose();
    navigation.navigate("HederaExchange", {
      eventType: eventStatus === EVENT_2_COMPLETED ? EVENT_2_COMPLETED : EVENT_1_COMPLETED,
    });
  }, PAUSE);

  return (
    <View style={styles.page}>
      <Typography variant="H5_B" color="GRAY11">
        Tamrix 이벤트 참여하기
      </Typography>
      <Button
        label="Event 1. 지갑 연동 완료 헤데라 코인 받기"
        disabled={eventStatus !== hederaEventStatus.LINKED || isAsking}
        isLoading={isAsking}
        onPress={takeCoins}
      />
      <Button
        label="Event 2. 3,000P 헤데라 코인 교환하기"
        disabled={eventStatus !== hederaEventStatus.EVENT_1_COMPLETED}
        onPress={exchange}
      />
      <Button
        label="Bonus! 2,000P 추가 교환하기"
        disabled={eventStatus !== hederaEventStatus.EVENT_2_COMPLETED}
        onPress={exchange}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 24 },
  waiting: { padding: 24 },
  flower: { width: 124, height: 120 },
});
