import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

type Props = {
  label?: string;
  badge?: "new";
  /** What stands at the end of the row; a chevron unless given. */
  rightSign?: "registrationComplete" | "empty";
  /** Without it the row takes no touches. */
  onPress?: () => void;
};

/** A row of a settings menu. */
export const MenuItem = ({ label = "", badge, rightSign, onPress }: Props) => (
  <Pressable
    style={styles.row}
    onPress={onPress}
    pointerEvents={onPress ? "auto" : "none"}
    accessibilityRole={onPress ? "button" : "text"}
  >
    <View style={styles.start}>
      <Typography variant="BODY5" color="GRAY11" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
      {badge === "new" && <Icon name="NEW_CIRCLE" size={20} />}
    </View>
    {rightSign === "registrationComplete" ? (
      <View style={styles.pill}>
        <Typography variant="BODY9" color="WHITE">
          등록완료
        </Typography>
      </View>
    ) : (
      rightSign !== "empty" && <Icon name="CHEVRON_RIGHT" size={28} style={styles.chevron} />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 60,
    paddingHorizontal: 20,
  },
  start: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: 4 },
  label: { flexShrink: 1 },
  /** The picture has some air beside the arrow. */
  chevron: { marginRight: -8 },
  pill: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 9999, backgroundColor: colors.MAIN4 },
});
