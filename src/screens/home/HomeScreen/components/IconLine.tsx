import { StyleSheet, View } from "react-native";

import type { IconName } from "@/assets";
import { Icon, Typography } from "@/components";

/** What a mission brings: a small picture with a few words. */
export const IconLine = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.line}>
    <Icon name={icon} size={18} />
    <Typography variant="BODY7" color="GRAY8" style={styles.text}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  text: { flexShrink: 1 },
});
