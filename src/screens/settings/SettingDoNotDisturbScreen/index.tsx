/*
 * Switches a daily quiet window on and off and moves its two ends. The window is on when the
 * account holds both ends, and switching off writes null to both. The times shown live in local
 * state, so they outlast switching off and are sent again when it is switched on. The switch and
 * both pickers share save, which turns a failure into a message and false instead of throwing.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customMoreEventCategories, sendClick } from "@/analytics";
import { type CustomerChanges, type CustomerRow, requestModifyUser } from "@/api";
import { LabelToggleSwitchRow, SafeAreaView, Typography, useBackArrow } from "@/components";
import { colors, strings } from "@/constants";
import { useDialog, useSingleFlight } from "@/hooks";
import { changeUser, useUserStore } from "@/stores";
import { sleep } from "@/utils";

import { useOwnUser } from "../shared/useOwnUser";
import type { HHmm } from "./components/time";
import { TimePicker, type TimeType } from "./components/TimePicker";

/** Between two presses of the switch. */
const PAUSE = 1000;

type Times = Record<TimeType, HHmm>;

/** The window that is set; it needs both of its ends. */
const timesOf = (user?: CustomerRow): Times | undefined => {
  const { disturbForbiddenHHMMStartAt: startTime, disturbForbiddenHHMMEndAt: endTime } = user?.account ?? {};
  // Midnight counts as set, since "0000" is a truthy string; null or a missing field doesn't.
  return startTime && endTime ? { startTime, endTime } : undefined;
};

/** A daily window in which the service sends nothing. */
export default function SettingDoNotDisturbScreen() {
  const { tellFailure } = useDialog();
  // The store is read once, for the first render. Without a full window the pickers start at
  // "0000" and "0800", which reach the service only when the switch is turned on.
  const [times, setTimes] = useState<Times>(
    () => timesOf(useUserStore.getState().user) ?? { startTime: "0000", endTime: "0800" },
  );
  // A user handed to the callback replaces the times shown, unless that user has no full window.
  // The switch follows the returned user and not the local times, so it can be off while the
  // pickers still show times.
  const isOn = !!timesOf(useOwnUser((read) => setTimes((shown) => timesOf(read) ?? shown)));

  useBackArrow({ event: customMoreEventCategories.DONOTDISTURB_BACK_BTN });

  /** Tells whether the service has taken the change. */
  const save = async (changes: CustomerChanges): Promise<boolean> => {
    try {
      await changeUser(() => requestModifyUser(changes));
      return true;
    } catch (failure) {
      tellFailure(failure);
      return false;
    }
  };

  const onToggleSwitch = useSingleFlight(async () => {
    sendClick(customMoreEventCategories.DONOTDISTURB_TOGGLE_BTN);
    // Both ends go in one request, so the window is never half set by the switch.
    await save({
      disturbForbiddenHHMMStartAt: isOn ? null : times.startTime,
      disturbForbiddenHHMMEndAt: isOn ? null : times.endTime,
    });
    // The wait belongs to the same flight, so it holds back the next press after a failure too, as
    // save doesn't throw.
    await sleep(PAUSE);
  });

  // Sends only the end that was changed: an end time of "0700" goes out as
  // disturbForbiddenHHMMEndAt alone. The row takes the new time without waiting for the answer,
  // which goes back to the picker to close its sheet or keep it open.
  const handlePickerSubmit = (type: TimeType, time: HHmm) => {
    setTimes({ ...times, [type]: time });
    return save(type === "startTime" ? { disturbForbiddenHHMMStartAt: time } : { disturbForbiddenHHMMEndAt: time });
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <ScrollView contentContainerStyle={styles.contents}>
        <LabelToggleSwitchRow label={strings.DO_NOT_DISTURB} isOn={isOn} onToggle={onToggleSwitch} />
        <View style={styles.line} />
        <TimePicker type="startTime" time={times.startTime} disabled={!isOn} onSubmit={handlePickerSubmit} />
        <TimePicker type="endTime" time={times.endTime} disabled={!isOn} onSubmit={handlePickerSubmit} />
        <View style={styles.line} />
        <Typography variant="BODY9" color="GRAY7">
          방해금지로 설정된 시간에는 앱 푸시를 보내지 않아요.
        </Typography>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  contents: { padding: 20 },
  line: { height: 1, marginVertical: 14, backgroundColor: colors.GRAY2 },
});
