/*
 * One centred line under the walk's facts, built around a highlighted middle part. That part is
 * the running clock while fruits are missing, and a fixed word once all are harvested; the texts
 * before and after it change along.
 */
import dayjs from "dayjs";
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useTimer } from "@/hooks";

type Props = { isAllHarvested: boolean; endTime?: string };

/**
 * Pads to two digits but doesn't cut, so 5 gives "05" and 100 stays "100".
 */
const twoDigits = (value: number) => String(value).padStart(2, "0");

/** On the mission's last day: how long it still runs. */
export const Timer = ({ isAllHarvested, endTime }: Props) => {
  const { timeLeft } = useTimer({ endTime: dayjs(endTime) });
  // 3 hours, 4 minutes and 5 seconds read 03:04:05.
  const clock = [timeLeft.hours, timeLeft.minutes, timeLeft.seconds].map(twoDigits).join(":");
  return (
    <View style={styles.line}>
      <Typography variant="BODY8" color="GRAY9" textAlign="center">
        {isAllHarvested ? strings.ALL_HARVESTED_DESCRIPTION_1 : strings.UNTIL_MISSION_END_DATE}{" "}
        <Typography inherit bold color="MAIN5">
          {isAllHarvested ? strings.MISSION_OVER : clock}
        </Typography>
        {isAllHarvested ? strings.ALL_HARVESTED_DESCRIPTION_2 : ` ${strings.LEFT_DESCRIPTION}`}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { marginTop: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.GRAY3 },
});
