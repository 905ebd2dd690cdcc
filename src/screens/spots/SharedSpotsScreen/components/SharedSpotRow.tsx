/*
 * Draws one line of the shared spots' list: names on the left, the spot's picture on the right,
 * and a row of visitors' faces below the names. The spot's status decides whether a press opens it
 * and how grey its texts are. `Visitors` gets the same spot and works out from its count alone how
 * many faces to draw.
 */
import { StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Avatar, Icon, PlacePicture, Pressable, Typography } from "@/components";
import { colors, radii } from "@/constants";
import { NeighborhoodSharedSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useUserStore } from "@/stores";
import { formatCurrency } from "@/utils";

/** Visitors that are shown with their pictures. */
const MOST_FACES = 4;

/** A neighbourhood spot with its owner and its most faithful visitors. One that has only been asked for can't be opened. */
export const SharedSpotRow = ({ spot }: { spot: NeighborhoodSharedSpot }) => {
  const navigation = useScreenNavigation();
  const nick = useUserStore(({ user }) => user?.nick);
  const isRequested = spot.status === NeighborhoodSharedSpot.Status.REQUEST;
  // The nick has to be there first: without that check a user with no nick and a spot with no
  // owner would match as undefined === undefined, and the row would get the crown.
  const isMine = !!nick && spot.ownerNickname === nick;
  return (
    <Pressable
      hitSlop={0}
      disabled={isRequested}
      onPress={() => navigation.navigate("SharedSpot", { id: spot.id })}
      style={styles.row}
    >
      <View style={styles.texts}>
        <View style={styles.owner}>
          <Typography
            variant="H11_M"
            color={spot.ownerNickname && !isRequested ? "GRAY9" : "GRAY6"}
            numberOfLines={1}
            style={styles.shrink}
          >
            {spot.spotname}
          </Typography>
          {isMine && <Icon name="CROWN_IN_YELLOW_CIRCLE" size={18} />}
        </View>
        <Typography variant="H7_B" color={isRequested ? "GRAY6" : "GRAY11"} numberOfLines={1} mt={2}>
          {spot.name}
        </Typography>
        <Visitors spot={spot} />
      </View>
      <PlacePicture
        url={spot.media?.bufferFullUrl}
        placeholder={images.EMPTY_SHARED_SPOT}
        rewardStatus={spot.rewardStatus}
        size={66}
        coinSize={26}
      />
    </Pressable>
  );
};

/**
 * The number of circles follows `activeUsers`, not the pictures at hand. A visitor without a
 * picture still gets an avatar, just with no url.
 */
const Visitors = ({ spot: { activeUsers, top4 } }: { spot: NeighborhoodSharedSpot }) => {
  // Ranks start at 1, as `getImageByRank` is asked for the first visitor with 1. With 6 visitors
  // min(6, 4) gives the ranks 1 to 4, and the rest shows as "+ 2"; with 3 there are three faces
  // and no rest.
  const ranks = Array.from({ length: Math.min(activeUsers, MOST_FACES) }, (_, index) => index + 1);
  if (!ranks.length) return null;
  return (
    <View style={styles.visitors} accessible accessibilityLabel={`체크인한 사람 ${activeUsers}명`}>
      {ranks.map((rank) => (
        <View key={rank} style={[styles.face, rank > 1 && styles.overlap]}>
          <Avatar url={top4?.getImageByRank(rank)?.bufferFullUrl} size={22} />
        </View>
      ))}
      {activeUsers > MOST_FACES && (
        <View style={[styles.more, styles.overlap]}>
          <Typography variant="H12_M" color="GRAY8">
            {`+ ${formatCurrency(activeUsers - MOST_FACES)}`}
          </Typography>
        </View>
      )}
    </View>
  );
};

/**
 * A face is 22 wide plus 1 of white padding on both sides, so 24, and the radius of 12 makes it
 * round. With the overlap of -10 each further face adds 14: four take 24 + 3 × 14 = 66. The white
 * edge keeps neighbours apart where they overlap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingVertical: 12, paddingHorizontal: 20 },
  texts: { flex: 1 },
  owner: { flexDirection: "row", alignItems: "center", gap: 4 },
  shrink: { flexShrink: 1 },
  visitors: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", height: 24, marginTop: 8 },
  face: { padding: 1, borderRadius: 12, backgroundColor: colors.WHITE },
  overlap: { marginLeft: -10 },
  more: {
    justifyContent: "center",
    height: 24,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.WHITE,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY2,
  },
});
