/*
 * Takes an id from the route, looks up the wording that belongs to it and lays it out as a
 * scrolling page: the title, an opening if there is one, then the numbered articles. The texts are
 * part of the app, so nothing is loaded and there is no waiting state.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { Placeholder, Typography, useBottomSpace } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenRoute } from "@/navigation";

import { coinEventConsents } from "./consents";

/** A consent that belongs to the coin event, and isn't one of the service's terms. */
export default function TermsHardCodingScreen() {
  const { id } = useScreenRoute<"TermsHardCoding">().params;
  const bottomSpace = useBottomSpace();
  const consent = coinEventConsents[id];
  // An id without an entry ends here. The hooks stand above this return, so they run in the same
  // order for every id.
  if (!consent) return <Placeholder prefix={strings.TERMS} />;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.contents, { paddingBottom: bottomSpace }]}>
      <Typography variant="H4_M" color="GRAY11">
        {consent.title}
      </Typography>
      {consent.opening && (
        <Typography variant="BODY6" color="GRAY8">
          {consent.opening}
        </Typography>
      )}
      {consent.articles.map(({ heading, text }, index) => (
        <View key={heading} style={styles.article}>
          <Typography variant="H8_M" color="GRAY11">
            {index + 1}. {heading}
          </Typography>
          <Typography variant="BODY6" color="GRAY8">
            {text}
          </Typography>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The bottom padding is missing here because it depends on a hook and is added while rendering.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colors.WHITE },
  contents: { gap: 20, paddingHorizontal: 20, paddingTop: 16 },
  article: { gap: 4 },
});
