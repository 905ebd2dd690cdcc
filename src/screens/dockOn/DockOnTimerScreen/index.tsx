/*
 * Counts down the three minutes of a walk and, beside it, lets useVerdict find out how the walk
 * ends. The deadline is worked out once and goes to both the clock and the verdict hook, so the
 * two agree on when time is up. A verdict stops the clock through onVerdict, while leaving, by the
 * button or by navigation, goes through the hook's stop, which asks first.
 */
import dayjs from "dayjs";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { BottomBar, BusyCover, Button, Icon, Progress, Typography } from "@/components";
import { colors } from "@/constants";
import { useAnnouncement, useRemainTimer } from "@/hooks";
import { useHeldScreen, useScreenNavigation, useScreenRoute } from "@/navigation";
import { keepAwake } from "@/platform/keepAwake";
import { now } from "@/utils";

import { useDockOnHeader } from "../useDockOnHeader";
import { Way } from "./components/Way";
import { useVerdict } from "./useVerdict";

/**
 * Sets the deadline and the full length of the bar together: with 90 s left the bar stands at 90 /
 * 180, or 50 %.
 */
const TIME_LIMIT_MINUTES = 3;

/** The clock that runs while somebody walks an unlocked kickboard to its station. */
export default function DockOnTimerScreen() {
  const { activity, device, station } = useScreenRoute<"DockOnTimer">().params;
  const { goBack } = useScreenNavigation();
  // Counted from the recorded start where there is one, so opening the screen again gives no fresh
  // three minutes: a start at 10:00:00 ends at 10:03:00 whenever this mounts. State keeps the same
  // Date across renders; a new one each time would run the effect below again and restart the
  // clock.
  const [end] = useState(() =>
    dayjs(activity.activityStartAt ?? now())
      .add(TIME_LIMIT_MINUTES, "minute")
      .toDate(),
  );
  const { remainTime, start, stop: stopClock } = useRemainTimer(true);
  const { minutues: minutes, seconds, totalRemainSeconds } = remainTime;
  const { stop, isStopping, isOver } = useVerdict({ activityId: activity.id, device, end, onVerdict: stopClock });

  // Zero is left out, so an expired clock announces nothing. At 45 s the text is that of the last
  // minute, and from 30 s on it changes to the second one.
  const isLate = totalRemainSeconds > 0 && totalRemainSeconds <= 60;
  useAnnouncement(isLate && (totalRemainSeconds > 30 ? "마지막 1분이에요" : "마지막 30초예요"));

  // What keepAwake returns becomes the effect's cleanup.
  useEffect(() => keepAwake("dockOn"), []);
  useEffect(() => {
    sendView(events.STAND_ONGOING);
    start(end);
  }, [end, start]);

  useDockOnHeader({ event: events.STAND_ONGOING_BACK_BTN });
  // Holds until the verdict is in; then isOver lets go, so the way to the outcome isn't stopped by
  // the question.
  useHeldScreen(!isOver, (leave) => void stop(leave));

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <View>
          <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
            {"제한시간 내 킥보드를\nzuva 완료해 주세요"}
          </Typography>
          <Typography variant="BODY6" color="GRAY8" mt={8}>
            {device.hasGoldenChance
              ? "zuva 후 성공 화면이 뜰 때까지 기다려주세요."
              : "zuva 후 팝업이 뜰 때 까지 잠시 기다려주세요."}
          </Typography>
        </View>
        <View style={styles.clock}>
          <Typography variant="H5_M" color="GRAY11" textAlign="center">
            {"남은시간 "}
            <Typography variant="DISPLAY2" color="MAIN5" style={styles.time}>
              {/* Where the line is too short, the time as a whole goes to the next one. */}
              {`${minutes}분\u00a0${seconds}초`}
            </Typography>
          </Typography>
          <Progress
            percentage={(totalRemainSeconds / (TIME_LIMIT_MINUTES * 60)) * 100}
            thickness={12}
            bg={colors.WHITE}
          />
          <Typography variant="BODY7" color="GRAY8" textAlign="center">
            킥보드에서 스테이션까지
          </Typography>
        </View>
        <Way device={device} station={station} />
        <View style={styles.tip}>
          <View style={styles.tipTitle}>
            <Icon name="CLAPPING_HANDS" size={20} />
            <Typography variant="H9_B" color="GRAY11" flex={1}>
              잠깐! 스테이션이 이미 킥보드로 꽉차 있나요?
            </Typography>
          </View>
          <Typography variant="BODY7" color="GRAY8" mt={6}>
            {"주차된 킥보드를 빼놓고 zuva를 마무리해주세요.\n빼놓은 킥보드는 가지런히 정리해주세요."}
          </Typography>
        </View>
      </ScrollView>
      <BottomBar>
        <Button
          type="outline-purple"
          label="그만 할래요"
          onPress={() => {
            sendClick(events.STAND_ONGOING_STOP_BTN);
            return stop(goBack);
          }}
        />
      </BottomBar>
      {isStopping && <BusyCover />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { gap: 20, paddingTop: 20, paddingHorizontal: 20, paddingBottom: 32 },
  clock: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: colors.PLUS1 },
  time: { fontVariant: ["tabular-nums"] },
  tip: { padding: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
  tipTitle: { flexDirection: "row", alignItems: "center", gap: 6 },
});
