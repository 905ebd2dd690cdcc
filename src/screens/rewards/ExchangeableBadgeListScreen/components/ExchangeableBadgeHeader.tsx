/*
 * Shows the heading above the badge list and the points that can be spent. It keeps no state: the
 * caller supplies the total and, through `style`, the spacing.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";

import { Typography } from "@/components";
import { strings } from "@/constants";

import { formatPoint } from "../../shared/formatPoint";

type Props = { totalPoint: number; style?: StyleProp<ViewStyle> };

export const ExchangeableBadgeHeader = ({ totalPoint, style }: Props) => (
  <View style={style}>
    <Typography variant="H2_M" color="GRAY11" accessibilityRole="header">
      {strings.SELECT_BADGES}
    </Typography>
    <Typography variant="BODY5" color="MAIN5" mt={8}>
      {`${strings.USABLE_POINT_WITH_COLON} ${formatPoint(totalPoint)}`}
    </Typography>
  </View>
);
