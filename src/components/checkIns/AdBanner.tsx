/*
 * Draws a store as a card with two press targets: the picture and texts open the store, and the
 * star toggles the bookmark. The star is a sibling of the first target, not its child, so that
 * pressing it does not also open the store. The card keeps no state, so the star changes only once
 * the caller passes a new `isBookmarked`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { colors, radii } from "@/constants";
import type { Media } from "@/models";

import { Photo } from "../media/Photo";
import { Icon } from "../primitives/Icon";
import { IconButton } from "../primitives/IconButton";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

type Props = {
  name: string;
  address: string;
  /**
   * Without it, or without its `mediumFullUrl`, `Photo` gets null, and the picture area keeps its
   * fixed height.
   */
  media?: Media;
  isBookmarked: boolean;
  hasCoupon: boolean;
  navigateToStore: () => void;
  toggleBookmark: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A store with the picture that it advertises with. */
export const AdBanner = ({
  name,
  address,
  media,
  isBookmarked,
  hasCoupon,
  navigateToStore,
  toggleBookmark,
  style,
}: Props) => (
  <View style={[styles.card, style]}>
    <Pressable hitSlop={0} onPress={navigateToStore}>
      <Photo source={media?.mediumFullUrl ?? null} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Typography variant="H7_B" color="GRAY11" numberOfLines={1} style={styles.name}>
            {name}
          </Typography>
          {hasCoupon && <Icon name="COUPON_KOREAN" size={28} />}
        </View>
        <Typography variant="BODY8" color="GRAY7" numberOfLines={1}>
          {address}
        </Typography>
      </View>
    </Pressable>
    <View style={styles.star}>
      <IconButton
        name={isBookmarked ? "STAR_FILL" : "STAR_FILL_GRAY"}
        label={isBookmarked ? "즐겨찾기 해제" : "즐겨찾기"}
        onPress={toggleBookmark}
      />
    </View>
  </View>
);

/**
 * The heights add up: 140 for the picture, 68 for the texts and 2 for the borders make 210. The
 * right padding of 56 keeps long texts from running under the star.
 */
const styles = StyleSheet.create({
  card: {
    height: 210,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: radii.sm,
    backgroundColor: colors.WHITE,
    overflow: "hidden",
  },
  picture: { height: 140 },
  texts: { justifyContent: "center", height: 68, paddingLeft: 16, paddingRight: 56 },
  heading: { flexDirection: "row", alignItems: "center", gap: 6 },
  name: { flexShrink: 1 },
  star: { position: "absolute", right: 16, bottom: 22 },
});
