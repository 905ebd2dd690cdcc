/*
 * Draws one card of the point guide: an optional number in a circle, a text, an optional detail
 * and a picture at the bottom. It is plain layout, filled entirely by its props.
 */
import { Image, type ImageRequireSource, StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors, radii } from "@/constants";

type Props = { number?: number; text: string; detail?: string; picture: ImageRequireSource };

/**
 * The number is compared with undefined, so that a 0 would still be drawn.
 */
export const GuideCard = ({ number, text, detail, picture }: Props) => (
  <View style={styles.card}>
    {number !== undefined && (
      <View style={styles.number}>
        <Typography variant="H8_B" color="GRAY8">
          {number}
        </Typography>
      </View>
    )}
    <Typography variant="H6_B" color="GRAY9" textAlign="center" mx={16}>
      {text}
    </Typography>
    {detail && (
      <Typography variant="BODY7" color="GRAY7" textAlign="center" mt={8} mx={16}>
        {detail}
      </Typography>
    )}
    <Image source={picture} resizeMode="contain" style={styles.picture} />
  </View>
);

/**
 * The hidden overflow cuts the picture to the card's round corners. A picture 300 wide is 240
 * high.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    paddingTop: 24,
    borderRadius: radii.md,
    backgroundColor: colors.GRAY1,
    overflow: "hidden",
  },
  number: {
    alignItems: "center",
    justifyContent: "center",
    width: 28,
    height: 28,
    marginBottom: 12,
    borderRadius: 14,
    backgroundColor: colors.GRAY3,
  },
  picture: { width: "100%", height: "auto", aspectRatio: 1.25, marginTop: 12 },
});
