import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors, radii } from "@/constants";

import type { HistorySection } from "../useCheckInHistory";

export const DayHeader = ({ date, index, monthChanged }: HistorySection) => (
  <View style={styles.header}>
    {index > 0 && (
      <View style={styles.divider}>
        <View style={styles.line} />
        {monthChanged && (
          <>
            <View style={styles.month}>
              <Typography variant="H11_M" color="GRAY8">{`${date.split(".")[1]}월`}</Typography>
            </View>
            <View style={styles.line} />
          </>
        )}
      </View>
    )}
    <Typography variant="H8_M" color="GRAY8">
      {date}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  header: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 12 },
  divider: { flexDirection: "row", alignItems: "center", marginBottom: 20 },
  line: { flex: 1, height: 1, backgroundColor: colors.GRAY3 },
  month: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: radii.full, backgroundColor: colors.GRAY2 },
});
