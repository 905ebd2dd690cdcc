import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customMoreEventCategories, sendClick } from "@/analytics";
import { AppError, type CustomerRow, type PushConsents, requestModifyUser } from "@/api";
import { LabelToggleSwitchRow, SafeAreaView, Typography, useBackArrow } from "@/components";
import { colors, strings } from "@/constants";
import { useSingleFlight, useUserQuery } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { changeUser, useAlertStore, useUserStore } from "@/stores";

import type { HHmm } from "./components/time";
import { TimePicker, type TimeType } from "./components/TimePicker";

/** Between two presses of the switch. */
const PAUSE = 1000;

const tell = (title: string, onPress?: () => void) =>
  useAlertStore.getState().show({ title, actions: [{ label: strings.SUBMIT, onPress }] });

type Times = Record<TimeType, HHmm>;

/** The window that is set; it needs both of its ends. */
const timesOf = (user?: CustomerRow): Times | undefined => {
  const { disturbForbiddenHHMMStartAt: startTime, disturbForbiddenHHMMEndAt: endTime } = user?.account ?? {};
  return startTime && endTime ? { startTime, endTime } : undefined;
};

/** Tells whether the service has taken the change. */
const save = async (changes: Partial<PushConsents>): Promise<boolean> => {
  try {
    await changeUser(() => requestModifyUser(changes));
    return true;
  } catch (failure) {
    tell(AppError.from(failure).message);
    return false;
  }
};

/** A daily window in which the service sends nothing. */
export default function SettingDoNotDisturbScreen() {
  const { goBack } = useScreenNavigation();
  const user = useUserStore((state) => state.user);
  const isOn = !!timesOf(user);
  const [times, setTimes] = useState<Times>(() => timesOf(user) ?? { startTime: "0000", endTime: "0800" });
  useUserQuery({
    onSuccess: (fetched) => setTimes((shown) => timesOf(fetched) ?? shown),
    onError: ({ message }) => void tell(message, goBack),
  });

  useBackArrow({ event: customMoreEventCategories.DONOTDISTURB_BACK_BTN });

  const onToggleSwitch = useSingleFlight(async () => {
    sendClick(customMoreEventCategories.DONOTDISTURB_TOGGLE_BTN);
    await save({
      disturbForbiddenHHMMStartAt: isOn ? null : times.startTime,
      disturbForbiddenHHMMEndAt: isOn ? null : times.endTime,
    });
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  });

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
