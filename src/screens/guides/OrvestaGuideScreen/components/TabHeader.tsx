/*
 * Draws the centred heading block that GuidePage puts above its contents.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";

/**
 * Without topTitle the block starts at the title. Only the title carries the header role, so
 * screen readers announce a single heading.
 */
type Props = { topTitle?: string; title: string; subTitle: string };

/** The heading of a page. */
export const TabHeader = ({ topTitle, title, subTitle }: Props) => (
  <View style={styles.block}>
    {topTitle && (
      <Typography variant="H8_B" color="GRAY11" textAlign="center">
        {topTitle}
      </Typography>
    )}
    <Typography variant="H2_B" color="GRAY11" textAlign="center" accessibilityRole="header">
      {title}
    </Typography>
    <Typography variant="BODY6" color="GRAY8" textAlign="center">
      {subTitle}
    </Typography>
  </View>
);

const styles = StyleSheet.create({ block: { gap: 4, paddingVertical: 60, paddingHorizontal: 20 } });
