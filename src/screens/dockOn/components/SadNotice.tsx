/*
 * Lays out a full-page notice: title and text on top, a crying character in the middle, one button
 * at the bottom. It holds no state and doesn't navigate by itself; the caller passes the words,
 * the picture's width and what the button does.
 */
import { type DimensionValue, Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Button, Typography, useBottomSpace } from "@/components";
import { strings } from "@/constants";

/**
 * The width may be a number or a percentage; the height follows from it.
 */
type Props = { title: string; text: string; pictureWidth: DimensionValue; onPress: () => void };

/** A mission that can't go on, and the way back to the map. */
export const SadNotice = ({ title, text, pictureWidth, onPress }: Props) => {
  const paddingBottom = useBottomSpace();
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
        {title}
      </Typography>
      <Typography variant="BODY5" color="GRAY8" mt={12}>
        {text}
      </Typography>
      <View style={styles.middle}>
        <Image
          source={images.CHARACTER_DOCK_ON_CRY}
          style={[styles.picture, { width: pictureWidth }]}
          resizeMode="contain"
        />
      </View>
      <Button label={strings.GO_TO_MAP} onPress={onPress} />
    </View>
  );
};

/**
 * The middle part takes all the free height and so pushes the button down. A picture 249 wide
 * becomes 296 high, and maxHeight keeps it within the middle part on short screens.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 20, paddingHorizontal: 20 },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", paddingVertical: 20 },
  picture: { height: "auto", aspectRatio: 249 / 296, maxHeight: "100%" },
});
