import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";

import { formatPoint } from "../../shared/formatPoint";

type Props = { icon: ImageSourcePropType; label: string; value?: number };

/** Something with its points. */
export const LabelValueRow = ({ icon, label, value }: Props) => (
  <View style={styles.row}>
    <View style={styles.circle}>
      <Image source={icon} style={styles.icon} />
    </View>
    <Typography variant="BODY5" color="GRAY11" style={styles.label}>
      {label}
    </Typography>
    <Typography variant="BODY5" color="GRAY11">
      {formatPoint(value)}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  circle: {
    alignItems: "center",
    justifyContent: "center",
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: colors.GRAY2,
  },
  icon: { width: 28, height: 28 },
  label: { flex: 1 },
});
