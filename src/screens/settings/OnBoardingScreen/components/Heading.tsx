/*
 * Stacks a centred title and, where there is one, a smaller description beneath it.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";

/**
 * An empty `description` counts as none: `!!` makes it false, so no bare string ends up inside the
 * View.
 */
type Props = { title: string; description?: string };

/** What a step is about. */
export const Heading = ({ title, description }: Props) => (
  <View style={styles.heading}>
    <Typography variant="H2_B" color="WHITE" textAlign="center" accessibilityRole="header">
      {title}
    </Typography>
    {!!description && (
      <Typography variant="BUTTON3" color="GRAY2" textAlign="center" mt={12}>
        {description}
      </Typography>
    )}
  </View>
);

const styles = StyleSheet.create({ heading: { paddingVertical: 10, paddingHorizontal: 20 } });
