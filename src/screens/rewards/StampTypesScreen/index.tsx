/*
 * Lays the kinds of stamps out as one scrolling list: each row draws a stamp from a picture, a
 * pale disc and two short texts, and puts the title, the way to get it and sometimes a description
 * beside it. The rows come from the constant `stamps`, so nothing is loaded and the screen keeps
 * no state. The heading is the list's header and scrolls away with the rows.
 */
import { FlatList, StyleSheet, View } from "react-native";

import { Icon, Typography, useBottomSpace } from "@/components";
import { strings } from "@/constants";
import { formatDate, now } from "@/utils";

import { stamps } from "./stamps";

/** What kinds of stamps there are, and how to get them. */
export default function StampTypesScreen() {
  // Goes into the padding of the content and not of the list itself, so rows still pass through
  // that strip while scrolling and the last one can be scrolled clear of it.
  const paddingBottom = useBottomSpace();
  // Taken once per render and shared by the rows, so the stamps can't differ by a minute. The
  // seventh of March at five past nine reads "3/7 09:05", and stays so until the screen renders
  // again.
  const today = formatDate(now(), "M/D HH:mm");
  return (
    <FlatList
      data={stamps}
      keyExtractor={({ title }) => title}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingBottom }]}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <View style={styles.header}>
          <Typography variant="H3_B" color="GRAY11" accessibilityRole="header">
            {strings.STAMP_TYPE}
          </Typography>
          <Typography variant="BODY6" color="GRAY7" mt={8}>
            {strings.STAMP_TYPE_DESCRIPTION}
          </Typography>
        </View>
      }
      renderItem={({ item: { image, imageText, title, howToGet, description } }) => (
        <View style={styles.row}>
          <View style={styles.stamp}>
            <Icon name={image} size={80} style={styles.picture} />
            <View style={styles.paper} />
            <Typography variant="BODY9" color="GRAY11" fontSize={8} lineHeight={12}>
              {today}
            </Typography>
            <Typography variant="H10_M" bold color="GRAY11" textAlign="center" fontSize={11} lineHeight={14}>
              {imageText}
            </Typography>
          </View>
          <View style={styles.texts}>
            <Typography variant="H6_B" color="GRAY11">
              {title}
            </Typography>
            <Typography variant="BODY7" color="GRAY11" mt={2}>
              {howToGet}
            </Typography>
            {description && (
              <Typography variant="BODY9" color="GRAY7" mt={2}>
                {description}
              </Typography>
            )}
          </View>
        </View>
      )}
    />
  );
}

/**
 * Drawn between two rows only, not above the first or below the last; the header keeps its own
 * distance with a margin. It's defined outside the screen because a component created during
 * render would be a new type each time, and its views would be mounted anew.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * The picture and the paper are absolute, so only the two texts take up room in the 80 by 80
 * stamp, and the centring of `stamp` applies to all of them. The paper is a circle, 56 wide with a
 * radius of 28, and leaves (80 - 56) / 2 = 12 of the picture uncovered on each side. Later
 * children lie on top, so the order picture, paper, texts matters.
 */
const styles = StyleSheet.create({
  list: { paddingTop: 12, paddingHorizontal: 20 },
  header: { marginBottom: 24 },
  gap: { height: 20 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  stamp: { alignItems: "center", justifyContent: "center", width: 80, height: 80 },
  picture: { position: "absolute" },
  // The picture shines through the words only faintly.
  paper: {
    position: "absolute",
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: "rgba(255, 255, 255, 0.84)",
  },
  texts: { flex: 1 },
});
