import { StyleSheet, View } from "react-native";

import { Icon, Typography } from "@/components";

/** How far the user has come, once that is known, and what there is to know. */
export const MissionHeader = ({ count }: { count?: number }) => (
  <View style={styles.block}>
    <Typography variant="H6_M" color="GRAY8">
      매일 매일 체크인하기
    </Typography>
    <Typography variant="H1_B" color="GRAY11" accessibilityRole="header" mt={2} mb={12}>
      {count === undefined ? (
        "체크인 30회"
      ) : (
        <>
          {`${count}회차 성공`}
          <Typography inherit color="GRAY6" fontSize={16}>
            {" / 30 회차"}
          </Typography>
        </>
      )}
    </Typography>
    <View style={styles.rule}>
      <Icon name="CHECK_IN_FLAG" />
      <Typography variant="BODY7" color="GRAY8" flex={1}>
        체크인 종류에 상관없이 스탬프 제공
      </Typography>
    </View>
    <View style={styles.rule}>
      <Icon name="HOUSE" />
      <Typography variant="BODY7" color="GRAY8" flex={1}>
        30회 체크인 시 동네 스팟 1회 개설 가능
      </Typography>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 4, paddingTop: 12, paddingHorizontal: 20, paddingBottom: 16 },
  rule: { flexDirection: "row", alignItems: "center", gap: 8 },
});
