import { StyleSheet } from "react-native";

import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

type Props = {
  label: string;
  isEnabled: boolean;
  /** Takes a press also before, for an answer that says what is missing. */
  isPressable?: boolean;
  onPress: () => void;
};

/** At the right of a form's header: sends what was written, once there is something. */
export const HeaderAction = ({ label, isEnabled, isPressable = isEnabled, onPress }: Props) => (
  <Pressable
    disabled={!isPressable}
    accessibilityState={{ disabled: !isPressable }}
    hitSlop={{ left: 12, right: 12 }}
    onPress={onPress}
    style={styles.reach}
  >
    <Typography variant="H7_M" color={isEnabled ? "MAIN5" : "GRAY4"}>
      {label}
    </Typography>
  </Pressable>
);

const styles = StyleSheet.create({
  reach: { alignItems: "flex-end", justifyContent: "center", minWidth: 44, minHeight: 44 },
});
