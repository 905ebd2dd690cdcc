/*
 * Shows one end of the daily window as a row and opens a sheet to change it. The wheels write to a
 * draft held here, while the row goes on showing the time it was given. Only the sheet's button
 * hands the draft to onSubmit, and the answer decides whether the sheet closes.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Pressable, type SheetHandle, Typography } from "@/components";
import { colors, strings } from "@/constants";

import { formatTime, type HHmm } from "./time";
import { TimePickerBottomSheet } from "./TimePickerBottomSheet";

const labels = { startTime: strings.START_TIME, endTime: strings.END_TIME };
export type TimeType = keyof typeof labels;

type Props = {
  type: TimeType;
  time: HHmm;
  disabled: boolean;
  /** Whether the time has been kept; otherwise the sheet stays for another try. */
  onSubmit: (type: TimeType, time: HHmm) => Promise<boolean>;
};

export const TimePicker = ({ type, time, disabled, onSubmit }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const [pendingTime, setPendingTime] = useState(time);

  // Starts each opening from the time now shown. useState took the prop on the first render only,
  // so without this copy the sheet would open on a draft given up earlier, or on a time that has
  // since been replaced.
  const open = () => {
    setPendingTime(time);
    sheet.current?.expand();
  };
  const submit = async () => {
    if (await onSubmit(type, pendingTime)) sheet.current?.close();
  };

  return (
    <View style={styles.row}>
      <Typography variant="H7_M" color={disabled ? "GRAY6" : "GRAY11"}>
        {labels[type]}
      </Typography>
      <Pressable
        disabled={disabled}
        onPress={open}
        accessibilityLabel={`${labels[type]} ${formatTime(time)}`}
        style={styles.time}
      >
        <Typography variant="H7_M" color={disabled ? "GRAY6" : "MAIN5"}>
          {formatTime(time)}
        </Typography>
      </Pressable>
      <TimePickerBottomSheet ref={sheet} time={pendingTime} setTime={setPendingTime} onSubmit={submit} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 56 },
  time: { paddingVertical: 8, paddingHorizontal: 14, borderRadius: 10, backgroundColor: colors.GRAY1 },
});
