/*
 * Shows a centred message that the terms couldn't be loaded, with a button that leaves the retry
 * to the caller through `onRetry`; it keeps no state of its own.
 */
import { StyleSheet, View } from "react-native";

import { Button, Typography } from "@/components";

/** Nobody signs up without having seen the terms. */
export const LoadFailure = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={styles.block}>
    <Typography variant="BODY6" color="GRAY8" textAlign="center">
      약관을 불러오지 못했어요.{"\n"}연결을 확인하고 다시 시도해 주세요.
    </Typography>
    <Button type="outline-purple" size="H_48" label="다시 시도" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  block: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20 },
});
