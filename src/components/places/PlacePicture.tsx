import { Image, StyleSheet, View } from "react-native";

import { colors } from "@/constants";
import { Spot } from "@/models";

import { Photo } from "../media/Photo";
import { Icon } from "../primitives/Icon";

const { NONE, NONE_GRAY, YELLOW } = Spot.RewardStatus;

type Props = {
  /** The place's own picture, if it has one. */
  url?: string;
  placeholder: number;
  rewardStatus: Spot.RewardStatus;
  size?: number;
  coinSize?: number;
};

/** A place's round picture, with a coin while a check-in there pays and a grey one once it has paid. */
export const PlacePicture = ({ url, placeholder, rewardStatus, size = 48, coinSize = 22 }: Props) => {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={circle}>
      {url ? <Photo source={url} style={circle} /> : <Image source={placeholder} style={circle} />}
      {rewardStatus !== NONE && rewardStatus !== NONE_GRAY && (
        <View style={styles.coin}>
          <Icon name={rewardStatus === YELLOW ? "POINT_COIN" : "POINT_COIN_DISABLED"} size={coinSize} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  coin: { position: "absolute", right: -5, bottom: -5, padding: 1, borderRadius: 100, backgroundColor: colors.WHITE },
});
