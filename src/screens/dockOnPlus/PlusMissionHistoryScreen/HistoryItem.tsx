/*
 * Renders one past ride as a card with its result, kickboard and creation time. The whole card is
 * the button: it navigates to the detail screen by itself and passes just the id, from which that
 * screen fetches the ride. The list therefore has no tap handler to supply.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import type { ActivityHistory } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { formatDate } from "@/utils";

import { ResultBadge } from "../shared/ResultBadge";

/** One ride that is over. */
export const HistoryItem = ({ activity }: { activity: ActivityHistory.Item }) => {
  const navigation = useScreenNavigation();
  const { id, isSuccess, pmCompanyKoName, maskedSerial, createdAt } = activity;
  return (
    <Pressable hitSlop={0} onPress={() => navigation.navigate("PlusMissionHistoryDetail", { id })} style={styles.card}>
      <View style={styles.texts}>
        <ResultBadge isSuccess={isSuccess} />
        <Typography variant="H7_M" color="GRAY11" mt={8}>
          {`${pmCompanyKoName} ${maskedSerial}`}
        </Typography>
        <Typography variant="BODY8" color="GRAY8" mt={2}>
          {formatDate(createdAt, "YYYY. MM. DD HH:mm")}
        </Typography>
      </View>
      <Icon name="CHEVRON_RIGHT" color="GRAY6" />
    </Pressable>
  );
};

/**
 * The bottom margin keeps neighbouring cards apart, so the list passes no separator of its own.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    marginBottom: 12,
    marginHorizontal: 20,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1 },
});
