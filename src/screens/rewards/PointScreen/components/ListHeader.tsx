/*
 * Draws the title with a link to the point guide, the balance, and the heading for the list that
 * follows. It loads nothing itself: totalPoint comes from the parent and goes on to MyPoint
 * unchanged, also while it is undefined.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";

import { MyPoint } from "./MyPoint";

/** What stands above the history. */
export const ListHeader = ({ totalPoint }: { totalPoint?: number }) => {
  const navigation = useScreenNavigation();
  return (
    <>
      <View style={styles.top}>
        <View style={styles.title}>
          <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
            {strings.POINT}
          </Typography>
          <Pressable onPress={() => navigation.navigate("PointGuide")} style={styles.guide}>
            <Typography variant="BODY7" color="GRAY8">
              {strings.HOW_TO_USE}
            </Typography>
            <Icon name="QUESTION_CIRCLE" size={20} />
          </Pressable>
        </View>
        <MyPoint totalPoint={totalPoint} />
      </View>
      <Typography variant="H5_B" color="GRAY11" accessibilityRole="header" style={styles.heading}>
        {strings.POINT_HISTORIES}
      </Typography>
    </>
  );
};

/**
 * The thick bottom border of top is the grey band between balance and history. The heading lies
 * outside top, so it repeats the side distance of 20 as a margin.
 */
const styles = StyleSheet.create({
  top: { gap: 16, paddingHorizontal: 20, paddingBottom: 24, borderBottomWidth: 10, borderBottomColor: colors.GRAY2 },
  title: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  guide: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 44 },
  heading: { marginTop: 24, marginBottom: 8, marginHorizontal: 20 },
});
