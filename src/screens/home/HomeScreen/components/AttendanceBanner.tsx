import { StyleSheet, View } from "react-native";

import { lotties } from "@/assets";
import { Typography } from "@/components";
import { useAuthCheckNavigation } from "@/hooks";
import { Animation } from "@/platform/animation";

import { IconLine } from "./IconLine";
import { Panel } from "./Panel";

/** Leads to the day's piece of the puzzle. */
export const AttendanceBanner = () => {
  const navigation = useAuthCheckNavigation();
  return (
    <Panel onPress={() => navigation.navigate("AttendancePuzzle")} style={styles.panel}>
      <View style={styles.texts}>
        <Typography variant="H6_B" color="GRAY11">
          출석하고 퍼즐 맞추기
        </Typography>
        <IconLine icon="POINT_COIN" text="7일간 매일 출석하면 최대 130P" />
      </View>
      <Animation source={lotties.CHARACTER_PUZZLE} autoPlay loop style={styles.character} />
    </Panel>
  );
};

const styles = StyleSheet.create({
  panel: { flexDirection: "row", alignItems: "center", paddingVertical: 18, paddingHorizontal: 20 },
  texts: { flex: 1, gap: 6 },
  character: { width: 55, height: 55 },
});
