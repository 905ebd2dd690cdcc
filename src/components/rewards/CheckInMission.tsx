/*
 * Draws a row that shows progress towards 30 check-ins and opens the "CheckInStamp" screen when
 * pressed. The count is the number of rows that the check-in rewards query returns.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { checkInRewardsQuery, useServerQuery } from "@/query";

import { Icon } from "../primitives/Icon";
import { Typography } from "../primitives/Typography";

/** How many stamps the user has of those that allow a neighbourhood spot. */
export const CheckInMission = () => {
  const navigation = useScreenNavigation();
  // `data` is undefined until the query has an answer, so the row reads 0/30 meanwhile and stays
  // pressable.
  const { data } = useServerQuery(checkInRewardsQuery);
  return (
    <TouchableOpacity
      activeOpacity={0.5}
      onPress={() => navigation.navigate("CheckInStamp")}
      accessibilityRole="button"
      style={styles.row}
    >
      <Icon name="HOUSE_ON_MOUNTAIN" size={48} />
      <View style={styles.texts}>
        <Typography variant="H6_B" color="GRAY11">
          체크인 30회 미션
        </Typography>
        <Typography variant="H11_M" color="GRAY8">
          30회 달성시 동네 스팟 설정가능 해요
        </Typography>
      </View>
      <Icon name="FLAG" size={20} color="MAIN5" />
      <Typography variant="H7_M" color="GRAY11">
        {`${data?.rows.length ?? 0}/30`}
      </Typography>
      <Icon name="CHEVRON_RIGHT" size={22} />
    </TouchableOpacity>
  );
};

/**
 * `flex: 1` lets the texts take the spare width, which pushes the flag, count and arrow to the
 * right edge. The goal of 30 is written out in both texts and in the count, so all three have to
 * change together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  texts: { flex: 1, marginHorizontal: 8 },
});
