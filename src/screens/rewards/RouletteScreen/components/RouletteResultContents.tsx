/*
 * Shows the outcome of one turn and has it announced in matching words. A single test on the point
 * decides both: zero and undefined count as a miss, any other amount as a win. A win passes the
 * remaining props on to its own layout, while a miss needs none of them.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { images } from "@/assets";
import { Typography } from "@/components";
import { colors, radii, strings } from "@/constants";
import { useAnnouncement } from "@/hooks";
import { formatCurrency } from "@/utils";

type Props = {
  point?: number;
  totalPoints?: number;
  /** The chances that are left. */
  remainCount?: number;
  /** The kickboard that brought the chance was low on battery, which brings more of them. */
  isLowBatt?: boolean;
  /** It was parked a moment ago. */
  isMount?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What a turn has brought. */
export const RouletteResultContents = ({ point, style, ...rest }: Props) => {
  // Keep this condition the same as the one that picks the layout below, or the announcement and
  // the picture could contradict each other.
  useAnnouncement(
    point
      ? `${strings.CONGRATULATIONS} ${strings.TEMPLATE_POINT(formatCurrency(point))}`
      : strings.FAIL_TRY_AGAIN_MESSAGE,
  );
  return <View style={[styles.contents, style]}>{point ? <Win point={point} {...rest} /> : <Miss />}</View>;
};

const Miss = () => (
  <>
    <Typography variant="H4_B" color="GRAY11" textAlign="center">
      {strings.FAIL_TRY_AGAIN_MESSAGE}
    </Typography>
    <Image source={images.UPSET} style={styles.upset} />
  </>
);

/**
 * The double negation matters: a bare 0 would be rendered as text outside a Text element, which
 * React Native rejects. So a total or a count of zero simply leaves its part out. The low battery
 * wording needs isLowBatt alone, the grey box needs isMount as well: with 2 chances left and only
 * isLowBatt set, the special words stand without a box.
 */
const Win = ({ point, totalPoints, remainCount, isLowBatt, isMount }: Props) => (
  <>
    <Typography variant="H4_B" color="GRAY11" textAlign="center">
      {strings.CONGRATULATIONS}
    </Typography>
    <Typography variant="DISPLAY2" color="MAIN5" textAlign="center" mt={8}>
      {strings.TEMPLATE_POINT(formatCurrency(point))}
    </Typography>
    {!!totalPoints && (
      <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={4}>
        {strings.TEMPLATE_CURRENT_POINT(totalPoints)}
      </Typography>
    )}
    {!!remainCount && (
      <View style={[styles.remain, isLowBatt && isMount && styles.box]}>
        <Typography variant="H7_M" color="GRAY11" textAlign="center">
          {isLowBatt ? strings.REMAIN_COUNT_ABOUT_ROW_BATTERY_DESCRIPTION : strings.REMAIN_COUNT_DESCRIPTION}
        </Typography>
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  contents: { alignItems: "center", paddingBottom: 8 },
  upset: { width: 100, height: 100, marginTop: 16 },
  remain: { alignSelf: "stretch", marginTop: 20 },
  box: { padding: 16, borderRadius: radii.sm, backgroundColor: colors.GRAY1 },
});
