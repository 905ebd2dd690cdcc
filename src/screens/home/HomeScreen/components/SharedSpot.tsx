/*
 * Draws a shared spot as a pressable row, and a skeleton list that reuses the row's layout so
 * little moves when the spots arrive. A row gets its spot from the caller and looks into the user
 * store only to mark the user's own. A press reports the click first and then hands the spot's id
 * and location to the map. The visitors' faces are placed by rank, and those beyond the limit are
 * summed up in a number.
 */
import { StyleSheet, View } from "react-native";

import { customHomeEventCategories, sendClick } from "@/analytics";
import { images } from "@/assets";
import { Icon, Photo, PlacePicture, Pressable, Skeleton, Typography } from "@/components";
import { colors } from "@/constants";
import { useShowOnMap } from "@/hooks";
import { NeighborhoodSharedSpot } from "@/models";
import { useUserStore } from "@/stores";
import { formatCurrency } from "@/utils";

const SHOWN_VISITORS = 4;

/** A neighbourhood spot with its owner and its most faithful visitors; a press shows it on the map. */
export const SharedSpot = ({ spot }: { spot: NeighborhoodSharedSpot }) => {
  const showOnMap = useShowOnMap();
  // Ownership is told by nickname, as the spot is compared by nothing else. The check for a user
  // comes first so that a guest can't match a spot without an owner, where both names would be
  // undefined.
  const isMine = useUserStore(({ user }) => !!user && user.nick === spot.ownerNickname);
  // A requested spot is grey in both lines and can't be pressed, so open never runs for it. A spot
  // that merely lacks an owner has only its upper line in grey and stays pressable.
  const isRequested = spot.status === NeighborhoodSharedSpot.Status.REQUEST;

  const open = () => {
    sendClick(customHomeEventCategories.HOME_TOWNSPOT_BTN, { label: spot.name });
    showOnMap({ type: "spotGroup", id: spot.id, location: spot.location }, 1);
  };

  return (
    <Pressable disabled={isRequested} onPress={open} style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.owner}>
          <Typography
            variant="BODY8"
            color={isRequested || !spot.ownerNickname ? "GRAY6" : "GRAY9"}
            numberOfLines={1}
            style={styles.shrinking}
          >
            {spot.spotname}
          </Typography>
          {isMine && <Icon name="CROWN_IN_YELLOW_CIRCLE" size={18} />}
        </View>
        <Typography variant="H7_B" color={isRequested ? "GRAY6" : "GRAY11"} numberOfLines={1}>
          {spot.name}
        </Typography>
        {spot.activeUsers > 0 && <Visitors spot={spot} />}
      </View>
      <PlacePicture
        url={spot.media?.smallFullUrl}
        placeholder={images.EMPTY_SHARED_SPOT}
        rewardStatus={spot.rewardStatus}
      />
    </Pressable>
  );
};

/**
 * The number of faces follows activeUsers, not the pictures at hand. With 7 active users there are
 * 4 faces and "+ 3"; with 4 there is no badge, and with 2 there are just 2 faces. The caller
 * leaves this out at zero.
 */
const Visitors = ({ spot: { activeUsers, top4 } }: { spot: NeighborhoodSharedSpot }) => (
  <View style={styles.visitors}>
    {Array.from({ length: Math.min(activeUsers, SHOWN_VISITORS) }, (_, index) => {
      // Ranks start at 1 and the index at 0. A missing top4, rank or picture ends in undefined,
      // and the avatar icon takes the place.
      const picture = top4?.getImageByRank(index + 1)?.bufferFullUrl;
      return (
        <View key={index} style={[styles.visitor, index > 0 && styles.overlapping]}>
          {picture ? <Photo source={picture} style={styles.face} /> : <Icon name="AVATAR" style={styles.face} />}
        </View>
      );
    })}
    {activeUsers > SHOWN_VISITORS && (
      <View style={[styles.more, styles.overlapping]}>
        <Typography variant="H12_M" color="GRAY8">
          {`+ ${formatCurrency(activeUsers - SHOWN_VISITORS)}`}
        </Typography>
      </View>
    )}
  </View>
);

/** Stands where a list of them will be. */
export const SharedSpotsSkeleton = ({ count }: { count: number }) => (
  <View style={sharedSpotList}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={styles.row}>
        <View style={styles.texts}>
          <Skeleton width={72} height={16} />
          <Skeleton width="70%" height={18} style={styles.nameSkeleton} />
          <Skeleton width={96} height={24} style={styles.visitorsSkeleton} />
        </View>
        <Skeleton width={48} height={48} style={styles.pictureSkeleton} />
      </View>
    ))}
  </View>
);

/** How spots stand one under another. */
export const sharedSpotList = { gap: 24 } as const;

/**
 * A visitor is 26 wide: a face of 24 and a white padding of 1 on each side that sets it off from
 * its neighbour. Each later one is drawn 10 over the one before, so four take 26 + 3 × 16 = 74.
 * Row and badge are 26 high as well; change these sizes together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1, gap: 2 },
  shrinking: { flexShrink: 1 },
  owner: { flexDirection: "row", alignItems: "center", gap: 4 },
  visitors: { flexDirection: "row", alignItems: "center", height: 26, marginTop: 6 },
  visitor: { padding: 1, borderRadius: 13, backgroundColor: colors.WHITE },
  face: { width: 24, height: 24, borderRadius: 12 },
  overlapping: { marginLeft: -10 },
  more: {
    justifyContent: "center",
    height: 26,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.WHITE,
    borderRadius: 13,
    backgroundColor: colors.GRAY3,
  },
  nameSkeleton: { marginTop: 4 },
  visitorsSkeleton: { marginTop: 8, borderRadius: 12 },
  pictureSkeleton: { borderRadius: 24 },
});
