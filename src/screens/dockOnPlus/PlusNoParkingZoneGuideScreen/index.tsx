/*
 * Warns of the penalties and lets the user go back to riding or end the ride here. The button for
 * ending and the countdown ring both lead to `end`, which covers the page, waits a moment and then
 * gives up the ride read from the store. `step` and visibility together decide whether the ring
 * runs, so the countdown can't go on beside a running or failed attempt.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { BottomBar, BusyCover, Button, Typography, UnorderedListItem } from "@/components";
import { colors, plusParkingActivityType } from "@/constants";
import { useAppState, useDialog, useHasGone, useIsInFront, useLocationPermission, useSingleFlight } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useDockOnPlusActivityStore } from "@/stores";
import { sleep } from "@/utils";

import { useGiveUpRide } from "../shared/useGiveUpRide";
import { ZonesAroundMe } from "../shared/ZonesAroundMe";
import { CircleProgress } from "./components/CircleProgress";

const SECONDS_TO_CHOOSE = 30;
/**
 * Milliseconds, unlike the seconds above: this one goes to `sleep`, the other to the ring.
 */
const BEFORE_THE_END = 3000;

const PENALTIES = [
  "주차금지구역에 주차한 경우 견인 가능성이 높아요. 견인되는 경우, 사용자에게 견인비가 청구될 수 있어요.",
  "주차금지구역 내 주차가 반복되는 경우 zuva 플러스 참여가 제한될 수 있어요.",
];

/**
 * The user wants to end the ride where kickboards get towed. Without another word it ends after half a minute, which begins
 * anew when the page has been out of sight.
 */
export default function PlusNoParkingZoneGuideScreen() {
  const { targetPmId } = useScreenRoute<"PlusNoParkingZoneGuide">().params ?? {};
  const navigation = useScreenNavigation();
  const { location: position } = useLocationPermission();
  // "ending" shows the cover and halts the ring. "notEnded" takes both away, so that after a
  // failure the user chooses without a clock.
  const [step, setStep] = useState<"choosing" | "ending" | "notEnded">("choosing");
  const { alert, tellFailure } = useDialog();
  const giveUpRide = useGiveUpRide();
  const hasGone = useHasGone();
  const isInFront = useIsInFront();
  // Falls to false when the app leaves the foreground or another page lies on top. The ring then
  // stops, and on return it starts with all 30 seconds, even if only 5 were left.
  const isSeen = useAppState() === "active" && isInFront;

  const end = useSingleFlight(async () => {
    setStep("ending");
    // Read once, before the wait, so that the check and the request below concern the same ride.
    const ride = useDockOnPlusActivityStore.getState().activity;
    await sleep(BEFORE_THE_END);
    // Whoever left the page during the three seconds keeps the ride: nothing is sent.
    if (hasGone()) return;
    // Only a running ride with an id can be given up. Otherwise the user is told so and, once the
    // alert is closed, taken to the first page.
    if (ride?.activityStatus !== plusParkingActivityType.ON_ACTIVITY || !ride.activityId) {
      await alert("zuva 플러스 진행중이 아닙니다.");
      return navigation.popToTop();
    }
    try {
      await giveUpRide({ activityId: ride.activityId, targetPmId, position });
    } catch (failure) {
      // Lifts the cover, so that the buttons can be reached for another try.
      setStep("notEnded");
      tellFailure(failure);
    }
  });

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
          {"현재 주차금지 구역에 있어요.\n이 위치에서 종료하면 패널티가 부여돼요."}
        </Typography>
        <Typography variant="BODY5" color="GRAY8" mt={8}>
          계속하기 버튼을 누른 후 제한시간 내 스테이션에 주차해 주세요.
        </Typography>
        <View style={styles.map}>
          <ZonesAroundMe onPress={() => navigation.navigate("PlusNoParkingZone")} />
        </View>
        <Typography variant="H7_B" color="GRAY11" mb={8} accessibilityRole="header">
          패널티 안내
        </Typography>
        {PENALTIES.map((penalty) => (
          <UnorderedListItem key={penalty} listType="middot" label={penalty} labelStyle={styles.penalty} />
        ))}
      </ScrollView>
      <BottomBar>
        <View style={styles.buttons}>
          <Button type="solid-light-gray" label="종료하기" onPress={end} style={styles.button} />
          <Button accessibilityLabel="계속하기" onPress={navigation.goBack} style={styles.button}>
            <CircleProgress duration={SECONDS_TO_CHOOSE} isStarted={step === "choosing" && isSeen} onComplete={end} />
            <Typography variant="BUTTON2" color="WHITE" ml={8}>
              계속하기
            </Typography>
          </Button>
        </View>
      </BottomBar>
      {step === "ending" && <BusyCover />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { padding: 20 },
  map: { aspectRatio: 67 / 48, marginVertical: 20, borderRadius: 12, overflow: "hidden" },
  penalty: { color: colors.GRAY8 },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
});
