/*
 * Lays a store and its bookmark star side by side as separate press targets, so a press on the
 * star does not open the store. The row holds no state: the star's picture and its selected state
 * both follow `isBookmarked`.
 */
import { StyleSheet, View } from "react-native";

import { images } from "@/assets";

import { Photo } from "../media/Photo";
import { IconButton } from "../primitives/IconButton";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

type Props = {
  name: string;
  address: string;
  /** Of its picture; a store without one shows none. */
  pictureUrl?: string;
  isBookmarked: boolean;
  /**
   * The star's label stays the same in both states, and `accessibilityState` tells them apart.
   * Without `onPress` the store part is disabled and loses its button role, while the star still
   * works.
   */
  onToggleBookmark: () => void;
  /** Opens the store. */
  onPress?: () => void;
};

/** A store with its bookmark star. */
export const StoreRow = ({ name, address, pictureUrl, isBookmarked, onToggleBookmark, onPress }: Props) => (
  <View style={styles.row}>
    <Pressable
      hitSlop={0}
      disabled={!onPress}
      accessibilityRole={onPress && "button"}
      onPress={onPress}
      style={styles.store}
    >
      {pictureUrl && <Photo source={pictureUrl} placeholder={images.EMPTY_STORE_SPOT} style={styles.picture} />}
      <View style={styles.texts}>
        <Typography variant="H7_B" color="GRAY11" numberOfLines={1}>
          {name}
        </Typography>
        <Typography variant="BODY8" color="GRAY8" numberOfLines={1}>
          {address}
        </Typography>
      </View>
    </Pressable>
    <IconButton
      name={isBookmarked ? "STAR_FILL" : "STAR_FILL_GRAY"}
      label="즐겨찾기"
      accessibilityState={{ selected: isBookmarked }}
      onPress={onToggleBookmark}
    />
  </View>
);

/**
 * `flex: 1` on the store takes the width that the star leaves, and on the texts it gives long
 * names a bound to be cut at. The radius of 21 is half of 42, which makes the picture a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  store: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12 },
  picture: { width: 42, height: 42, borderRadius: 21 },
  texts: { flex: 1 },
});
