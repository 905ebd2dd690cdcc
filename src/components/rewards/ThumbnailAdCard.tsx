/*
 * Draws one task as a tappable card in either of two layouts. The row's `sub_type` picks an icon,
 * and perhaps a banner, from the table, while a banner that comes with the row itself goes before
 * the table's. Both layouts share the texts and the price. The large one puts the banner on top
 * and the icon beside the name; the compact one has only the icon, enlarged, at the left.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { icons, images } from "@/assets";
import type { CampaignRow } from "@/api";
import { colors, radii, shadowPresets } from "@/constants";
import { formatCurrency } from "@/utils/money";

import { Photo } from "../media/Photo";
import { Icon } from "../primitives/Icon";
import { Typography } from "../primitives/Typography";

/** The pictures of each kind of task, by its number; some have no banner of their own. */
const kinds: { icon: number; banner?: number }[] = [
  { icon: icons.CAMPAIGN_ETC, banner: images.CAMPAIGN_BANNER_ETC },
  { icon: icons.CAMPAIGN_PLACE, banner: images.CAMPAIGN_BANNER_PLACE },
  { icon: icons.CAMPAIGN_QUIZ, banner: images.CAMPAIGN_BANNER_QUIZ },
  { icon: icons.CAMPAIGN_STORE_HEART },
  { icon: icons.CAMPAIGN_STORE_ALERT },
  { icon: icons.CAMPAIGN_ETC, banner: images.CAMPAIGN_BANNER_ETC },
  { icon: icons.CAMPAIGN_SNS },
];

/**
 * The `type` that marks an entry of `ctv` as the one whose `url` fills the large card's banner.
 */
const BANNER_CREATIVE = 1;

type Props = {
  /**
   * A `price` of 0, or none, leaves out the coin and the amount. The `!!` matters there: a bare 0
   * would be rendered as text outside a text component, which React Native rejects.
   */
  data: CampaignRow;
  /** With the campaign's banner, or as a row with a small picture. */
  type?: "lg" | "md";
  onPress: () => void;
};

/** An advertiser's task that pays points. */
export const ThumbnailAdCard = ({ data, type = "lg", onPress }: Props) => {
  // `sub_type` is a position in `kinds`, so the order of that table must not change. A number past
  // its end, such as 7, finds nothing; the empty object then leaves both pictures undefined, and
  // `Photo` gets null.
  const { icon, banner } = kinds[data.sub_type] ?? {};
  const isLarge = type === "lg";
  // The first match wins, and a row without `ctv` has none. With `sub_type` 3, which has no banner
  // in the table, a large card without a creative passes null as its banner.
  const creative = data.ctv?.find((entry) => entry.type === BANNER_CREATIVE);
  return (
    <TouchableOpacity activeOpacity={0.8} onPress={onPress} accessibilityRole="button" style={styles.shadow}>
      <View style={[styles.card, isLarge ? styles.large : styles.compact]}>
        <Photo
          source={isLarge ? (creative?.url ?? banner ?? null) : (icon ?? null)}
          style={isLarge ? styles.banner : styles.picture}
        />
        <View style={[styles.row, isLarge && styles.footer]}>
          <View style={styles.texts}>
            <View style={styles.heading}>
              {isLarge && <Photo source={icon ?? null} style={styles.icon} />}
              <Typography variant="H7_B" color="GRAY11" numberOfLines={1} style={styles.name}>
                {data.name}
              </Typography>
            </View>
            <Typography variant="BODY8" color="GRAY8" numberOfLines={1} mt={2}>
              {data.rewarddesc}
            </Typography>
          </View>
          {!!data.price && (
            <View style={styles.price}>
              <Icon name="POINT_COIN" label="포인트" size={20} />
              <Typography variant="H7_B" color="GRAY11">
                {formatCurrency(data.price)}
              </Typography>
            </View>
          )}
        </View>
      </View>
    </TouchableOpacity>
  );
};

/**
 * The shadow sits on the outer view because `card` clips what leaves its rounded corners, and on
 * iOS would clip its own shadow too. At a width of 335 the large card is 208 high; the footer
 * takes at least 68 of it, so the banner gets up to 140. `footer` must follow `row` in the style
 * array for its `flex: 0` to win.
 */
const styles = StyleSheet.create({
  shadow: {
    borderRadius: radii.sm,
    backgroundColor: colors.WHITE,
    shadowColor: colors.GRAY8,
    ...shadowPresets.DP2,
    shadowOffset: { width: 0, height: 8 },
  },
  card: { borderRadius: radii.sm, overflow: "hidden" },
  large: { aspectRatio: 335 / 208 },
  compact: { flexDirection: "row", alignItems: "center", paddingVertical: 10, paddingLeft: 10 },
  banner: { flex: 1 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  row: { flex: 1, flexDirection: "row", alignItems: "center", paddingHorizontal: 16 },
  footer: { flex: 0, minHeight: 68 },
  texts: { flex: 1 },
  heading: { flexDirection: "row", alignItems: "center", gap: 6 },
  icon: { width: 24, height: 24, borderRadius: 6 },
  name: { flexShrink: 1 },
  price: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 2,
    minWidth: "20%",
    paddingLeft: 8,
  },
});
