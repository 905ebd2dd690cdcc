/*
 * Lays out the popup for a won draw, with the points won and the new total, and announces the win
 * in the same words.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Typography } from "@/components";
import { useAnnouncement } from "@/hooks";
import { formatCurrency, formatAmount } from "@/utils";

type Props = {
  /** The chances before this one was played. */
  remainCount: number;
  point: number;
  /**
   * Where it is missing, 0 is shown as the present total.
   */
  totalPoint?: number;
};

/**
 * As the count includes the chance just played, 2 means one is left and the hint shows; at 1 it is
 * left out.
 */
export const ResultAlertContents = ({ remainCount, point, totalPoint = 0 }: Props) => {
  useAnnouncement(`랜덤 포인트를 받았어요 ${formatAmount(point, "P")}`);
  return (
    <View style={styles.contents}>
      <Typography variant="H4_B" color="GRAY11" textAlign="center">
        랜덤 포인트를 받았어요
      </Typography>
      {remainCount > 1 && (
        <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={8}>
          {"획득 기회가 아직 남았어요.\n포인트 더 받아가세요!"}
        </Typography>
      )}
      <Image source={images.TREASURE_CHEST} style={styles.chest} resizeMode="contain" />
      <Typography variant="DISPLAY2" color="MAIN5" textAlign="center">
        {formatAmount(point, "P")}
      </Typography>
      <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={4}>
        {`현재 포인트 : ${formatCurrency(totalPoint)}P`}
      </Typography>
    </View>
  );
};

/**
 * The chest's height follows from its width by the ratio, 199 at the full 262.
 */
const styles = StyleSheet.create({
  contents: { alignItems: "center" },
  chest: { width: "100%", maxWidth: 262, height: "auto", aspectRatio: 262 / 199 },
});
