/*
 * Draws the first three rankers twice over. The visible row runs second, first, third and is
 * hidden from screen readers; a transparent layer on top carries the spoken labels in the order
 * first, second, third, and lets touches through. A missing ranker keeps its step in the row, so
 * the first place stays in the middle, but gets no spoken item. Passing a shine is what makes a
 * step the first place: it selects the size, the crown, the badge colour and the uncut name.
 */
import { StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Photo, Typography } from "@/components";
import { colors, radii } from "@/constants";
import type { SharedSpot } from "@/models";
import { cutText, formatAmount } from "@/utils";

import { Crowned, CROWNED_SIZE, type Shine } from "./Light";
import { PlaceBadge } from "./PlaceBadge";

const SIDE_SIZE = 58;
/** Letters of a name beside the first place. */
const NAME_LIMIT = 3;

/** The first three: the first in the middle, higher and shining. */
export const Podium = ({ ranking: [first, second, third], shine }: { ranking: SharedSpot.Ranker[]; shine: Shine }) => (
  <View>
    <View style={styles.row} aria-hidden importantForAccessibility="no-hide-descendants">
      <Step place={2} ranker={second} />
      <Step place={1} ranker={first} shine={shine} />
      <Step place={3} ranker={third} />
    </View>
    {/* Read in their order, which phones go by from top to bottom. */}
    <View role="list" style={StyleSheet.absoluteFill} pointerEvents="none">
      {[first, second, third].map(
        (ranker, index) =>
          ranker && (
            <View
              key={ranker.id}
              accessible
              role="listitem"
              accessibilityLabel={`${index + 1}등 ${ranker.nickname} ${formatAmount(ranker.checkInCount, "회")}`}
              style={styles.read}
            />
          ),
      )}
    </View>
  </View>
);

type StepProps = { place: number; ranker?: SharedSpot.Ranker; shine?: Shine };

const Step = ({ place, ranker, shine }: StepProps) => {
  // Without a ranker the step shows a blank name, a space so that the text line keeps its height,
  // and a count of zero.
  const { nickname = " ", checkInCount = 0, media } = ranker ?? {};
  const size = shine ? CROWNED_SIZE : SIDE_SIZE;
  // Half the size as radius makes a circle: 58 wide gives 29.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  // A ranker without a picture gets the stock image, a missing ranker a plain circle of the same
  // size.
  const picture = ranker ? (
    <Photo source={media?.bufferFullUrl ?? images.EMPTY_RANKER} style={circle} />
  ) : (
    <View style={[circle, styles.nobody]} />
  );
  // At the sides a name of 3 characters stays whole, while one of 4 goes through cutText and gets
  // dots behind it.
  const isCut = !shine && nickname.length > NAME_LIMIT;
  return (
    <View style={styles.step}>
      <View>
        {shine ? <Crowned shine={shine}>{picture}</Crowned> : picture}
        <PlaceBadge place={place} color={shine && "#FFD83C"} style={styles.badge} />
      </View>
      <View style={styles.count}>
        <Typography variant="H11_M" color="WHITE">
          {formatAmount(checkInCount, "회")}
        </Typography>
      </View>
      <Typography variant="H9_M" color="GRAY11" textAlign="center" mt={6}>
        {isCut ? `${cutText(nickname, NAME_LIMIT)}...` : nickname}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  // Room for the rays above the first place.
  row: { flexDirection: "row", alignItems: "flex-end", paddingTop: 48 },
  read: { flex: 1 },
  step: { flex: 1, alignItems: "center" },
  nobody: { backgroundColor: colors.GRAY4 },
  badge: { position: "absolute", top: -13, alignSelf: "center" },
  count: {
    marginTop: -12,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY10,
  },
});
