/*
 * Draws an event as a pressable card of picture, title and date, and leaves the press to the list.
 */
import { StyleSheet } from "react-native";

import { Photo, Pressable, Typography } from "@/components";
import { colors, radii } from "@/constants";
import { formatDate } from "@/utils";

type Props = { title: string; createdAt: string; thumbnailImage?: string; onPress: () => void };

export const EventItem = ({ title, createdAt, thumbnailImage, onPress }: Props) => (
  <Pressable opacity={0.5} hitSlop={0} onPress={onPress}>
    <Photo source={thumbnailImage} style={styles.thumbnail} />
    <Typography variant="H5_B" color="GRAY11" numberOfLines={1} mt={12}>
      {title}
    </Typography>
    <Typography variant="BODY8" color="GRAY7" mt={4}>
      {formatDate(createdAt)}
    </Typography>
  </Pressable>
);

/**
 * The height follows the width, so a card 335 wide has a picture 180 high. The grey keeps that
 * place visible when an event has no picture.
 */
const styles = StyleSheet.create({
  thumbnail: { width: "100%", aspectRatio: 335 / 180, borderRadius: radii.md, backgroundColor: colors.GRAY2 },
});
