/*
 * Lists the kinds of text that can be searched, each pattern with its example, under a title, and
 * adds a spinner below them while a search runs. The patterns also serve as React keys, so no two
 * may be equal. The bottom space is read by a hook inside the style, which holds only because that
 * line runs on every render.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { colors, strings } from "@/constants";

import { Typography } from "../primitives/Typography";
import { useBottomSpace } from "../primitives/useSafeAreaInsets";

/** What finds an address, each with an example. */
const guides = [
  { pattern: strings.SEARCH_GUIDE_FIRST, example: strings.SEARCH_GUIDE_FIRST_EXAMPLE },
  { pattern: strings.SEARCH_GUIDE_SECOND, example: strings.SEARCH_GUIDE_SECOND_EXAMPLE },
  { pattern: strings.SEARCH_GUIDE_THIRD, example: strings.SEARCH_GUIDE_THIRD_EXAMPLE },
  { pattern: strings.SEARCH_GUIDE_FOURTH, example: strings.SEARCH_GUIDE_FOURTH_EXAMPLE },
];

/** Stands in the list for as long as it has no address to show. */
export const SearchGuideView = ({ isSearching }: { isSearching: boolean }) => (
  <View style={[styles.block, { paddingBottom: useBottomSpace() }]}>
    <Typography variant="H6_M" color="GRAY11" mb={8}>
      {strings.SEARCH_GUIDE_TITLE}
    </Typography>
    {guides.map(({ pattern, example }) => (
      <View key={pattern} style={styles.guide}>
        <Typography variant="H8_M" color="GRAY11">
          {pattern}
        </Typography>
        <Typography variant="BODY7" color="MAIN5" mt={7}>
          {example}
        </Typography>
      </View>
    ))}
    {isSearching && <ActivityIndicator color={colors.MAIN5} style={styles.spinner} />}
  </View>
);

/**
 * The block grows to fill what its parent leaves free, so the grey reaches the lower edge.
 */
const styles = StyleSheet.create({
  block: { flexGrow: 1, padding: 20, backgroundColor: colors.GRAY1 },
  guide: { marginTop: 16 },
  spinner: { marginTop: 32 },
});
