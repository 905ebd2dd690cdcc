import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { BadgeRow } from "@/api";
import { Typography } from "@/components";
import { colors, strings } from "@/constants";

import { formatPoint } from "../../shared/formatPoint";

type Props = { badgeList: BadgeRow[]; userTotalPoint: number; badgeTotalPoint: number };

/** What is ordered, and what it does to the user's points. */
export const OrderInformationHeader = ({ badgeList, userTotalPoint, badgeTotalPoint }: Props) => (
  <View style={styles.block}>
    <Typography variant="H5_B" color="GRAY11" accessibilityRole="header" mb={8}>
      {strings.APPLY_INFORMATION}
    </Typography>
    <Row label={strings.SELECTED_BADGES}>
      <Value>{badgeList.map(({ title }) => title).join("\n")}</Value>
    </Row>
    <Row label={strings.MY_POINT}>
      <Value isPurple>{formatPoint(userTotalPoint)}</Value>
    </Row>
    <Row label={strings.POINT_TO_BE_USED}>
      <Value isPurple>{formatPoint(badgeTotalPoint)}</Value>
    </Row>
    <Row label={strings.POINT_AFTER_USE}>
      <Value isPurple>{formatPoint(userTotalPoint - badgeTotalPoint)}</Value>
    </Row>
  </View>
);

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Typography variant="BODY5" color="GRAY8" style={styles.label}>
      {label}
    </Typography>
    {children}
  </View>
);

const Value = ({ isPurple = false, children }: { isPurple?: boolean; children: string }) => (
  <Typography variant="BODY5" color={isPurple ? "MAIN5" : "GRAY11"} style={styles.value}>
    {children}
  </Typography>
);

const styles = StyleSheet.create({
  block: { gap: 8, padding: 20, paddingBottom: 28, borderBottomWidth: 8, borderBottomColor: colors.GRAY2 },
  row: { flexDirection: "row" },
  /** On a small phone two fifths are less than the longest label. */
  label: { width: "40%", minWidth: 128 },
  value: { flex: 1 },
});
