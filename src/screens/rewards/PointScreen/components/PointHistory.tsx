/*
 * Turns a history entry into a `HistoryRow` by writing its value as an amount with a unit and, for
 * gains, a sign.
 */
import { StyleSheet, View } from "react-native";

import type { PointHistoryRow } from "@/api";
import { strings } from "@/constants";
import { formatCurrency } from "@/utils";

import { HistoryRow } from "../../shared/HistoryRow";

export const PointHistory = ({ history }: { history: PointHistoryRow }) => {
  // Just values above zero get the sign: 500 does, while 0 and -500 get nothing from here.
  const sign = history.value > 0 ? strings.PLUS_SIGN : "";
  return (
    <View style={styles.row}>
      <HistoryRow
        history={history}
        amount={`${sign}${formatCurrency(history.value)}${strings.UNIT_POINT}`}
        amountColor="MAIN5"
      />
    </View>
  );
};

const styles = StyleSheet.create({ row: { paddingVertical: 12, paddingHorizontal: 20 } });
