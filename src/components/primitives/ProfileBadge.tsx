/*
 * Draws a small pill whose colours and text style come from one table, looked up by scheme. The
 * point scheme differs from the others: it adds a coin and may put an amount before the label,
 * with a dot between them.
 */
import { StyleSheet, View } from "react-native";

import { type ColorName, colors, type TypoPresetName } from "@/constants";

import { Icon } from "./Icon";
import { Typography } from "./Typography";

export const colorScheme = { GRAY: "gray", PURPLE: "purple", POINT: "point", RED: "red" } as const;
export type ColorScheme = (typeof colorScheme)[keyof typeof colorScheme];

/**
 * Typed as a full `Record`, so a scheme added to `colorScheme` doesn't compile until it has a look
 * here.
 */
const looks: Record<ColorScheme, { fill: ColorName; color: ColorName; variant: TypoPresetName }> = {
  gray: { fill: "GRAY2", color: "GRAY8", variant: "BUTTON6" },
  purple: { fill: "PLUS1", color: "MAIN5", variant: "BUTTON6" },
  red: { fill: "RED7", color: "RED5", variant: "BUTTON6" },
  point: { fill: "YELLOW7", color: "GRAY10", variant: "H11_B" },
};

type Props = { label?: string; colorScheme?: ColorScheme; point?: number };

/** The pill above a community post: its subject, or the points that it offers. */
export const ProfileBadge = ({ label, colorScheme: scheme = "gray", point = 0 }: Props) => {
  const { fill, color, variant } = looks[scheme];
  const isPoint = scheme === "point";
  // Other schemes ignore `point`, and 0 counts as no amount. In the point scheme, 50 with a label
  // shows coin, 50, dot, label; 0 leaves just the coin and the label, without the spaces that keep
  // text off the dot.
  const amount = isPoint && point !== 0 ? point : undefined;
  return (
    <View style={[styles.pill, { backgroundColor: colors[fill] }]}>
      {isPoint && <Icon name="POINT_COIN" label="포인트" size={14} style={styles.coin} />}
      {amount !== undefined && (
        <Typography variant={variant} color={color}>
          {`${amount} `}
        </Typography>
      )}
      {amount !== undefined && !!label && <View style={styles.dot} />}
      {!!label && (
        <Typography variant={variant} color={color}>
          {amount === undefined ? label : ` ${label}`}
        </Typography>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 9999,
    paddingVertical: 5,
    paddingHorizontal: 8,
  },
  coin: { marginRight: 2 },
  dot: { width: 2, height: 2, borderRadius: 1, backgroundColor: colors.GRAY8 },
});
