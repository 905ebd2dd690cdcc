/*
 * Draws an outlined button that swaps its icon and text for a spinner while a fetch runs. It is
 * disabled during that time, so a second press can't start another fetch. The label is also given
 * as the accessibility label, which keeps the button's name when the text is gone.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { Button, Icon, Typography } from "@/components";
import { colors } from "@/constants";

/**
 * `onPress` may return anything, a promise too; it goes to `Button` as it is.
 */
type Props = { label: string; isFetching?: boolean; onPress: () => unknown };

/** Below a few entries: shows others in their place. */
export const RefreshButton = ({ label, isFetching = false, onPress }: Props) => (
  <Button
    type="outline-black"
    size="H_48"
    disabled={isFetching}
    accessibilityLabel={label}
    style={styles.button}
    onPress={onPress}
  >
    {isFetching ? (
      <ActivityIndicator size="small" color={colors.GRAY8} style={styles.spinner} />
    ) : (
      <View style={styles.label}>
        <Icon name="REFRESH_BOLD" size={16} color="GRAY8" />
        <Typography variant="BUTTON2" color="GRAY8">
          {label}
        </Typography>
      </View>
    )}
  </Button>
);

const styles = StyleSheet.create({
  button: { marginTop: 24 },
  label: { flexDirection: "row", alignItems: "center", gap: 6 },
  spinner: { height: 24 },
});
