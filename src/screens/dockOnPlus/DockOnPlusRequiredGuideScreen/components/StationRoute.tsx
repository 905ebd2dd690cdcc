/*
 * Sets the stops of the way to one station in a grey rounded box, and hands the station and the
 * optional position on to Stops unchanged.
 */
import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";
import type { TargetStation } from "@/models";
import type { Location } from "@/utils";

import { Stops } from "../../shared/Stops";

/** The way over the kickboard to the station. */
export const StationRoute = (way: { station: TargetStation; position?: Location }) => (
  <View style={styles.box}>
    <Stops {...way} />
  </View>
);

const styles = StyleSheet.create({
  box: { paddingVertical: 12, paddingHorizontal: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
});
