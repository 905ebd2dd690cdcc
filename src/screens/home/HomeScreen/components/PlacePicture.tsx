/*
 * Draws a place's round picture, or the placeholder where the media has no small URL, and lays a
 * coin over its corner according to the reward status.
 */
import { Image, StyleSheet, View } from "react-native";

import { Icon, Photo } from "@/components";
import { colors } from "@/constants";
import { type Media, Spot } from "@/models";

/**
 * `NONE` and `NONE_GRAY` show no coin, `YELLOW` shows the coloured one, and any other status gets
 * the disabled one.
 */
const { NONE, NONE_GRAY, YELLOW } = Spot.RewardStatus;

type Props = { media?: Media; placeholder: number; rewardStatus: Spot.RewardStatus };

/** A place's round picture, with a coin while a check-in there pays and a grey one once it has paid. */
export const PlacePicture = ({ media, placeholder, rewardStatus }: Props) => (
  <View style={styles.frame}>
    {media?.smallFullUrl ? (
      <Photo source={media.smallFullUrl} style={styles.picture} />
    ) : (
      <Image source={placeholder} style={styles.picture} alt="" />
    )}
    {rewardStatus !== NONE && rewardStatus !== NONE_GRAY && (
      <View style={styles.coin}>
        <Icon name={rewardStatus === YELLOW ? "POINT_COIN" : "POINT_COIN_DISABLED"} size={22} />
      </View>
    )}
  </View>
);

/**
 * The coin reaches 5 beyond the frame on two sides, so the frame must not clip its content.
 */
const styles = StyleSheet.create({
  frame: { width: 48, height: 48 },
  picture: { width: 48, height: 48, borderRadius: 24 },
  coin: { position: "absolute", right: -5, bottom: -5, padding: 1, borderRadius: 12, backgroundColor: colors.WHITE },
});
