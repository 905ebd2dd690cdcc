/*
 * Draws one bulleted line: a small marker shape in a fixed box, with the label or the children
 * beside it. The marker is a plain view sized by `markers`, and its colour is taken from the
 * label's style so that the two match.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

import { colors } from "@/constants";

import { Typo } from "../primitives/Typo";

/** The markers; only "dot" keeps a gap before the text. */
const markers = {
  dot: { width: 6, height: 6, borderRadius: 3 },
  square: { width: 6, height: 6 },
  middot: { width: 3, height: 3, borderRadius: 1.5 },
  lineDot: { width: 6, height: 6, borderRadius: 3, borderWidth: 1 },
  dash: { width: 6, height: 1 },
} satisfies Record<string, ViewStyle>;

type Props = {
  /**
   * Shown only while `children` is null or undefined.
   */
  label?: string;
  listType?: keyof typeof markers;
  /** Its colour is also the marker's. */
  labelStyle?: TextStyle;
  style?: StyleProp<ViewStyle>;
  /** Drawn in place of the label. */
  children?: ReactNode;
};

/** A line of a bulleted list. */
export const UnorderedListItem = ({ label, listType = "dot", labelStyle, style, children }: Props) => {
  // Falls back to the grey that the label has by default. For "lineDot" this colour goes to the
  // border around a white middle; the other markers have no border width, so they show it as their
  // fill.
  const color = labelStyle?.color ?? colors.GRAY6;
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.markerBox, listType === "dot" && styles.gap]}>
        <View
          style={[
            markers[listType] ?? markers.dot,
            { backgroundColor: listType === "lineDot" ? colors.WHITE : color, borderColor: color },
          ]}
        />
      </View>
      {children ?? (
        <Typo type="BODY7" style={[styles.label, labelStyle]}>
          {label}
        </Typo>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  markerBox: { alignItems: "center", justifyContent: "center", width: 20, height: 20 },
  gap: { marginRight: 4 },
  label: { flex: 1, color: colors.GRAY6 },
});
