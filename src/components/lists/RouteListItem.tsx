import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { icons } from "@/assets";
import { colors } from "@/constants";

import { Typography } from "../primitives/Typography";

type Props = {
  label: string;
  /** The stop's picture, such as an operator's logo. */
  labelImageSource?: ImageSourcePropType;
  isRecommended?: boolean;
  /** Draws the line that leads to the next stop. */
  isBottomLineVisible?: boolean;
  style?: StyleProp<ViewStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  /** The stop's details. */
  children?: ReactNode;
};

/** A stop of a route, with its details in a grey box. */
export const RouteListItem = ({
  label,
  labelImageSource = icons.BLUEBERRY_CIRCLE_GRAY,
  isRecommended = false,
  isBottomLineVisible = false,
  style,
  lineStyle,
  children,
}: Props) => (
  <View style={[styles.row, style]}>
    {isBottomLineVisible && <View style={[styles.line, lineStyle]} />}
    {/* A new picture gets a new element, so that the old one never stands in for it while it loads. */}
    <Image key={JSON.stringify(labelImageSource)} source={labelImageSource} style={styles.picture} />
    <View style={[styles.column, isBottomLineVisible && styles.spaceBelow]}>
      <View style={styles.heading}>
        <Typography variant="H7_B" color="GRAY11" numberOfLines={1} style={styles.label}>
          {label}
        </Typography>
        {isRecommended && (
          <View style={styles.pill}>
            <Typography variant="BODY9" color="WHITE" fontSize={9} lineHeight={11}>
              추천
            </Typography>
          </View>
        )}
      </View>
      <View style={styles.details}>{children}</View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  line: { position: "absolute", left: 20, top: 42, bottom: 0, width: 2, backgroundColor: colors.GRAY3 },
  picture: { width: 42, height: 42, borderRadius: 21, backgroundColor: colors.GRAY2 },
  column: { flex: 1, marginLeft: 8 },
  spaceBelow: { marginBottom: 40 },
  heading: { flexDirection: "row", alignItems: "center" },
  label: { flexShrink: 1 },
  pill: {
    marginLeft: 6,
    paddingVertical: 5,
    paddingHorizontal: 8,
    borderRadius: 64,
    backgroundColor: colors.MAIN5,
  },
  details: { marginTop: 10, padding: 12, borderRadius: 8, backgroundColor: colors.GRAY1 },
});
