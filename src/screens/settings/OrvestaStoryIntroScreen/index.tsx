/*
 * Draws a card for each entry of `STORIES`; a press opens the page named by the entry and sends
 * the entry's click event. Text, picture, target and event all come from that list, so the screen
 * itself holds no state.
 */
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { customMoreEventCategories as events, sendClick } from "@/analytics";
import { Pressable, Typography, useBackArrow, useBottomSpace } from "@/components";
import { colors } from "@/constants";
import { navigationRef } from "@/navigation";

import { STORIES } from "./stories";

/** The sides of the service, each with a page of its own. */
export default function OrvestaStoryIntroScreen() {
  // Goes to the contents, not to the ScrollView, so cards can pass through the space at the bottom
  // while the last one can still be scrolled above it.
  const bottomSpace = useBottomSpace();
  useBackArrow({ event: events.ORVESTASTORY_BACK_BTN, tintColor: colors.GRAY10 });
  return (
    <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottomSpace }]}>
      {STORIES.map(({ title, subtitle, image, navigation, event }) => (
        <Pressable
          key={title}
          opacity={0.5}
          onPress={() => {
            // `navigation` is the entry's target, a screen name with optional params, and not a
            // navigation object.
            navigationRef.navigateTo(navigation);
            sendClick(event);
          }}
          style={styles.card}
        >
          <View style={styles.texts}>
            <Typography variant="BODY7" color="GRAY8">
              {subtitle}
            </Typography>
            <Typography variant="H5_B" color="GRAY11" mt={4}>
              {title}
            </Typography>
          </View>
          <Image source={image} style={styles.picture} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The card has padding on the left only, so the picture touches its right edge, and `overflow`
 * trims it to the rounded corners.
 */
const styles = StyleSheet.create({
  list: { gap: 16, paddingTop: 12, paddingHorizontal: 20 },
  card: {
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 20,
    borderRadius: 16,
    overflow: "hidden",
    backgroundColor: colors.GRAY1,
  },
  texts: { flex: 1 },
  picture: { width: 120, height: 120 },
});
