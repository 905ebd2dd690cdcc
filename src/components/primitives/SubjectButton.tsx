/*
 * Draws one subject as a chip that acts as a radio button. The chip keeps no selection of its own:
 * a press hands the whole subject to `onPress`, and the parent answers through `selected`.
 */
import { StyleSheet, TouchableOpacity } from "react-native";

import type { CommunitySubjectRow } from "@/api";
import { colors } from "@/constants";

import { Icon } from "./Icon";
import { Typography } from "./Typography";

/**
 * `fill` and `border` are finished colour values, whereas `title` is a colour name that
 * `Typography` looks up. `as const` keeps those names as literal types, which its `color` needs.
 */
const looks = {
  selected: { fill: colors.GRAY11, border: colors.GRAY3, title: "WHITE" },
  highlighted: { fill: "#FFECEC", border: "#FFECEC", title: "RED5" },
  plain: { fill: colors.WHITE, border: colors.GRAY3, title: "GRAY6" },
} as const;

type Props = {
  subject: CommunitySubjectRow;
  selected?: boolean;
  onPress?: (subject: CommunitySubjectRow) => void;
};

/** A chip of the community's subjects; chips stand in rows that wrap. */
export const SubjectButton = ({ subject, selected = false, onPress }: Props) => {
  // Selection wins over highlighting, so a highlighted subject loses its red look while it is
  // selected.
  const { fill, border, title } = looks[selected ? "selected" : subject.isHighlighted ? "highlighted" : "plain"];
  return (
    <TouchableOpacity
      activeOpacity={0.5}
      onPress={() => onPress?.(subject)}
      hitSlop={{ top: 5, bottom: 5 }}
      accessibilityRole="radio"
      aria-checked={selected}
      style={[styles.chip, { backgroundColor: fill, borderColor: border }]}
    >
      {subject.iconType === "EVENT" && <Icon name="EVENT_GIFT" size={18} style={styles.icon} />}
      {subject.iconType === "POINT" && (
        <Icon name={selected ? "SUBJECT_POINT_BLACK" : "SUBJECT_POINT_GRAY"} size={18} style={styles.icon} />
      )}
      <Typography variant="H10_M" color={title} textAlign="center">
        {subject.title}
      </Typography>
    </TouchableOpacity>
  );
};

/**
 * The height of 34 and the `hitSlop` of 5 above and below make 44 to touch. The bottom margin of
 * 12 leaves room for that between wrapped rows, where two chips reach 10 into it.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: "row",
    alignItems: "center",
    height: 34,
    paddingHorizontal: 14,
    marginRight: 6,
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 9999,
  },
  icon: { marginRight: 1 },
});
