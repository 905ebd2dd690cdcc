/*
 * Draws one entry of the point history with its picture, texts, date and signed amount. Each text
 * is left out when the entry lacks it, so a sparse entry gives a shorter row.
 */
import dayjs from "dayjs";
import { StyleSheet, View } from "react-native";

import type { PointHistoryRow } from "@/api";
import { Photo, Typography } from "@/components";
import { colors } from "@/constants";
import { formatCurrency } from "@/utils";

type Props = {
  history: PointHistoryRow;
  /** Spent points, not earned ones. */
  usage: boolean;
};

/** One change of the balance. */
export const HistoryRow = ({ history, usage }: Props) => {
  // The sign of value is dropped, and usage alone chooses plus or minus and the colour. A value
  // that isn't a finite number shows no amount.
  const { value, description, subDescription, createdAt, pointTemplate } = history;
  // "A\nB" gives the title A and the second line B, and further lines are dropped. Without a
  // description both are undefined.
  const [title, secondLine] = description?.split("\n") ?? [];
  return (
    <View style={styles.row}>
      <Photo source={pointTemplate?.pointTemplateMedia?.bufferFullUrl ?? null} style={styles.picture} />
      <View style={styles.texts}>
        {!!subDescription && (
          <Typography variant="BODY9" color="GRAY7">
            {subDescription}
          </Typography>
        )}
        {!!title && (
          <Typography variant="H6_M" color="GRAY11">
            {title}
          </Typography>
        )}
        {!!secondLine && (
          <Typography variant="BODY7" color="GRAY11">
            {secondLine}
          </Typography>
        )}
        {!!createdAt && (
          <Typography variant="BODY9" color="GRAY7" mt={2}>
            {dayjs(createdAt).format("YYYY.MM.DD")}
          </Typography>
        )}
      </View>
      <Typography variant="H6_B" color={usage ? "RED5" : "MAIN5"}>
        {Number.isFinite(value) && `${usage ? "-" : "+"} ${formatCurrency(Math.abs(value))}P`}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.GRAY4 },
  texts: { flex: 1 },
});
