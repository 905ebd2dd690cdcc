/*
 * Lays photos out in a row that scrolls sideways, each with a button to take it away, and puts the
 * adding tile before or after them. It holds no state: presses are reported to the caller, who
 * passes a new list of addresses.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { FadeOut, LinearTransition } from "react-native-reanimated";

import { colors } from "@/constants";

import { AddPhoto } from "../inputs/AddPhoto";
import { Photo } from "../media/Photo";
import { IconButton } from "../primitives/IconButton";

type Props = {
  /**
   * An address is also its photo's key: when the second of three goes, the third keeps its own and
   * slides over.
   */
  addresses: (string | undefined)[];
  /**
   * Decides about the tile alone; addresses beyond it are still drawn.
   */
  max: number;
  onPressAdd: () => void;
  /**
   * Counts from 0, while the spoken labels count from 1: "사진 1" is position 0.
   */
  onPressRemove: (position: number) => void;
  /** Where the tile stands that adds photos; none where something else does. */
  tile?: "first" | "last" | "none";
  style?: StyleProp<ViewStyle>;
};

/** The photos of a text that is being written, and while there is room the tile that adds one. */
export const PhotoStrip = ({ addresses, max, onPressAdd, onPressRemove, tile = "first", style }: Props) => {
  // Without photos and tile, not even the row's padding takes up room.
  if (tile === "none" && addresses.length === 0) return null;
  // With a `max` of 3, two photos leave the tile and three make this false, which draws nothing.
  const addTile = addresses.length < max && <AddPhoto current={addresses.length} max={max} onPress={onPressAdd} />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
      style={style}
    >
      {tile === "first" && addTile}
      {addresses.map((address, position) => (
        <Animated.View key={address} layout={LinearTransition} exiting={FadeOut.duration(150)} style={styles.photo}>
          <Photo source={address} alt={`사진 ${position + 1}`} style={styles.picture} />
          <View style={styles.remove}>
            <IconButton
              name="CLOSE_BASIC"
              label={`사진 ${position + 1} 삭제`}
              size={14}
              color="WHITE"
              onPress={() => onPressRemove(position)}
            />
          </View>
        </Animated.View>
      ))}
      {tile === "last" && addTile}
    </ScrollView>
  );
};

/**
 * The 8 of padding matches the buttons' offset of -8, so the scroll view doesn't cut them off.
 */
const styles = StyleSheet.create({
  // The buttons stand out over the photos' corners.
  row: { gap: 12, paddingTop: 8, paddingRight: 8 },
  photo: { width: 72, height: 72 },
  picture: { flex: 1, borderWidth: 1, borderColor: colors.GRAY3, borderRadius: 6 },
  remove: {
    position: "absolute",
    top: -8,
    right: -8,
    alignItems: "center",
    justifyContent: "center",
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: colors.GRAY10,
  },
});
