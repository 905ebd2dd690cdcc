/*
 * Shows the points spent and the coins applied for, both read from the route params, under a check
 * animation. It fetches and computes nothing: useExchange has already worked out the coin text
 * with coinsFor and opens this screen by replace. The exchange screen is therefore no longer
 * beneath it, and the button's goBack leads to whatever was open before the exchange.
 */
import { StyleSheet, View } from "react-native";

import { lotties } from "@/assets";
import { Button, Icon, SafeAreaView, Typography, useBottomSpace } from "@/components";
import { colors } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { Animation } from "@/platform/animation";
import { formatCurrency } from "@/utils";

/** The receipt of an exchange of points into coins. */
export default function HederaExchangeCompleteScreen() {
  // Only the footer button uses it.
  const navigation = useScreenNavigation();
  // coinNumber is shown as it comes, since it is already a text with six decimals: 3,000 points at
  // a price of 125 arrive as "24.000000".
  const { point, coinNumber } = useScreenRoute<"HederaExchangeComplete">().params;
  const bottomSpace = useBottomSpace();
  // Each label also serves as the React key of its row, so no two may be the same.
  const rows = [
    { label: "사용한 포인트", value: `${formatCurrency(point)}P` },
    { label: "헤데라 코인(HBAR)", value: `${coinNumber} HBAR` },
  ];
  return (
    <SafeAreaView backgroundColor={colors.WHITE}>
      <View style={styles.page}>
        <Animation source={lotties.CHECK} autoPlay style={styles.check} />
        <Typography variant="H4_B" color="GRAY11" textAlign="center">
          헤데라 코인 교환 신청 완료!
        </Typography>
        <Typography variant="BODY6" color="GRAY8" textAlign="center">
          30분 후 Tamrix앱을 통해 확인해 주세요.
        </Typography>
        <View style={styles.box}>
          {rows.map(({ label, value }) => (
            <View key={label} style={styles.row}>
              <Typography variant="BODY6" color="GRAY8">
                {label}
              </Typography>
              <Typography variant="H7_B" color="GRAY11">
                {value}
              </Typography>
            </View>
          ))}
        </View>
        <View style={styles.hint}>
          <Icon name="INFO_CIRCLE" size={16} />
          <Typography variant="BODY8" color="GRAY8" flex={1}>
            헤데라 코인의 사용 방법 및 문의사항은 Tamrix 앱을 통해 확인하실 수 있습니다.
          </Typography>
        </View>
      </View>
      <View style={[styles.footer, { paddingBottom: bottomSpace }]}>
        <Button label="이벤트 페이지로 이동" onPress={() => navigation.goBack()} />
      </View>
    </SafeAreaView>
  );
}

/**
 * The page takes all the height the footer leaves, which centres the receipt and keeps the button
 * at the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12, padding: 20 },
  check: { width: 48, height: 48 },
  box: { alignSelf: "stretch", gap: 12, marginTop: 12, padding: 20, borderRadius: 12, backgroundColor: colors.GRAY1 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  hint: { flexDirection: "row", gap: 6 },
  footer: { paddingHorizontal: 20 },
});
