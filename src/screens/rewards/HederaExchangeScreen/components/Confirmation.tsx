/*
 * Shows the points and the wallet address it is given, as the body of the dialog that
 * HederaExchangeScreen opens before an exchange. It keeps no state and has no buttons; the answer
 * comes from the dialog around it.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";
import { formatCurrency } from "@/utils";

/** What will happen, and to whose wallet. */
export const Confirmation = ({ points, walletAddress }: { points: number; walletAddress: string }) => (
  <View style={styles.contents}>
    <Typography variant="H6_B" color="GRAY11" textAlign="center">
      {`${formatCurrency(points)}P 를 사용하여 헤데라 코인으로 교환 신청합니다`}
    </Typography>
    <Typography variant="BODY6" color="GRAY8" textAlign="center">
      연동된 지갑 주소가 올바른지 확인해 주세요.
    </Typography>
    <View style={styles.address}>
      <Typography variant="BODY7" color="GRAY8">{`• 주소 : ${walletAddress}`}</Typography>
    </View>
  </View>
);

const styles = StyleSheet.create({
  contents: { gap: 12 },
  address: { padding: 12, borderRadius: 8, backgroundColor: colors.GRAY1 },
});
