import { StyleSheet } from "react-native";

import { Pressable, Typography } from "@/components";

/** The lesser way on, under a button. */
export const TextLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.link}>
    <Typography variant="BUTTON4" color="GRAY10" underline>
      {label}
    </Typography>
  </Pressable>
);

const styles = StyleSheet.create({ link: { alignItems: "center", justifyContent: "center", minHeight: 44 } });
