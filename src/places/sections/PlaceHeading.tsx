/*
 * Lays out the head of a place: a pill, the name and the address at the left, a round picture at
 * the right. The optional parts, which are the action after the name, the map button and the coin,
 * take no room when they aren't given. `PlaceHeading` itself keeps no state; the picture is a
 * component of its own because it holds the ref that opens the zoom modal. The reward status goes
 * through `coinOf`, which turns it into an icon name or into nothing.
 */
import { type ReactNode, useRef } from "react";
import { Image, StyleSheet, View } from "react-native";

import { type ImageName, images } from "@/assets";
import { Icon, type ImageZoomHandle, ImageZoomModal, Photo, Pressable, Typography } from "@/components";
import { type ColorName, colors, radii } from "@/constants";
import { type Media, Spot } from "@/models";

type Props = {
  /** The kind of place, on a pill. */
  tag: string;
  tagColor?: ColorName;
  name: string;
  address: string;
  media?: Media;
  /** In place of a photo. */
  emptyImage: ImageName;
  /** Whether a check-in pays, for the coin on the photo. */
  rewardStatus?: Spot.RewardStatus;
  /** Right after the name. */
  nameAction?: ReactNode;
  /** Leads from the place's page to the map. */
  onPressMap?: () => void;
};

/**
 * The picture alone. The ring adds a padding of 1 and a border of 1 on both sides, so the whole
 * takes 76 + 2 + 2 = 80, the size of the circle in `HeadingSkeleton`. Change both together, or the
 * heading jumps when it replaces its skeleton.
 */
const PHOTO_SIZE = 76;

/** What and where a place is, beside its photo. */
export const PlaceHeading = ({
  tag,
  tagColor = "MAIN5",
  name,
  address,
  media,
  emptyImage,
  rewardStatus,
  nameAction,
  onPressMap,
}: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <View style={[styles.tag, { backgroundColor: colors[tagColor] }]}>
        <Typography variant="H11_M" color="WHITE">
          {tag}
        </Typography>
      </View>
      <View style={styles.name}>
        <Typography variant="H4_B" color="GRAY11" accessibilityRole="header" style={styles.nameText}>
          {name}
        </Typography>
        {nameAction}
      </View>
      <Typography variant="BODY7" color="GRAY8" mt={4}>
        {address}
      </Typography>
      {onPressMap && (
        <Pressable onPress={onPressMap} hitSlop={10} style={styles.map}>
          <Icon name="MAP_POINT" size={14} color="GRAY8" />
          <Typography variant="BUTTON5" color="GRAY8">
            지도보기
          </Typography>
        </Pressable>
      )}
    </View>
    <PlacePhoto media={media} emptyImage={emptyImage} rewardStatus={rewardStatus} />
  </View>
);

/**
 * Gives the icon name of the coin, or undefined for no coin at all.
 */
const coinOf = (rewardStatus: Spot.RewardStatus | undefined) => {
  const { NONE, NONE_GRAY, YELLOW, YELLOW_WITH_POINT } = Spot.RewardStatus;
  if (!rewardStatus || rewardStatus === NONE || rewardStatus === NONE_GRAY) return undefined;
  // Whatever status is left over gets the disabled coin, so a status that is added to the enum
  // later shows as disabled until it is named here.
  return rewardStatus === YELLOW || rewardStatus === YELLOW_WITH_POINT ? "POINT_COIN" : "POINT_COIN_DISABLED";
};

/**
 * The url decides everything at once: with one, the photo can be pressed and the modal is mounted;
 * without one, the bundled image stands there, the press is disabled and screen readers don't meet
 * a button that does nothing.
 */
const PlacePhoto = ({ media, emptyImage, rewardStatus }: Pick<Props, "media" | "emptyImage" | "rewardStatus">) => {
  // Empty until the modal is mounted, hence the `?.` on each press.
  const viewer = useRef<ImageZoomHandle>(null);
  const url = media?.bufferFullUrl;
  const coin = coinOf(rewardStatus);
  return (
    <View>
      <Pressable
        onPress={() => viewer.current?.present()}
        disabled={!url}
        accessible={!!url}
        accessibilityRole="button"
        accessibilityLabel="사진 크게 보기"
        style={styles.ring}
      >
        {url ? <Photo source={url} style={styles.photo} /> : <Image source={images[emptyImage]} style={styles.photo} />}
      </Pressable>
      {coin && <Icon name={coin} size={32} style={styles.coin} />}
      {url && <ImageZoomModal ref={viewer} images={url} />}
    </View>
  );
};

/**
 * `texts` aligns its children to the start so that the pill and the map button stay as wide as
 * their content. The coin hangs over the ring's edge by 4 at the right and 2 at the bottom, and
 * lets touches through to the picture below it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 16 },
  texts: { flex: 1, alignItems: "flex-start" },
  tag: { paddingVertical: 3, paddingHorizontal: 9, borderRadius: radii.full },
  // A name may be one word that is longer than the line.
  name: { flexDirection: "row", alignItems: "center", columnGap: 6, marginTop: 8, maxWidth: "100%" },
  nameText: { flexShrink: 1, minWidth: 0 },
  map: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    marginTop: 8,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.GRAY4,
    borderRadius: radii.full,
  },
  ring: { padding: 1, borderWidth: 1, borderColor: colors.GRAY4, borderRadius: radii.full },
  photo: { width: PHOTO_SIZE, height: PHOTO_SIZE, borderRadius: PHOTO_SIZE / 2 },
  coin: { position: "absolute", right: -4, bottom: -2, pointerEvents: "none" },
});
