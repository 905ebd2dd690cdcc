/*
 * Draws one entry of the point history: a round picture, up to four lines of text and the amount
 * at the right. The row leaves out whatever the entry lacks, while the wording and colour of the
 * amount are the caller's choice.
 */
import { StyleSheet, View } from "react-native";

import type { PointHistoryRow } from "@/api";
import { Photo, Typography } from "@/components";
import { type ColorName, colors } from "@/constants";
import { formatDate } from "@/utils";

type Props = {
  history: PointHistoryRow;
  /** How the screen writes the change. */
  amount: string;
  amountColor: ColorName;
};

/** One change of the balance. */
export const HistoryRow = ({ history, amount, amountColor }: Props) => {
  const { description, subDescription, createdAt, pointTemplate } = history;
  // The first line becomes the title and the second a smaller text: "A\nB\nC" shows A and B, and C
  // is dropped. Without a description the empty array leaves both undefined, so neither is drawn.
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
            {formatDate(createdAt)}
          </Typography>
        )}
      </View>
      <Typography variant="H6_B" color={amountColor}>
        {Number.isFinite(history.value) && amount}
      </Typography>
    </View>
  );
};

/**
 * `texts` takes the width that the picture and the amount leave, so long descriptions wrap and
 * don't push the amount out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.GRAY4 },
  texts: { flex: 1 },
});
