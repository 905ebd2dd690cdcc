import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Button } from "../primitives/Button";
import { Typography } from "../primitives/Typography";

type Props = { onRetry: () => unknown; style?: StyleProp<ViewStyle> };

/** Stands where something would be, had the service answered. */
export const LoadFailure = ({ onRetry, style }: Props) => (
  <View style={[styles.block, style]}>
    <Typography variant="BODY6" color="GRAY8" textAlign="center">
      {"불러오지 못했어요.\n연결을 확인하고 다시 시도해 주세요."}
    </Typography>
    <Button type="outline-purple" size="H_48" label="다시 시도" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({ block: { alignItems: "center", gap: 20, padding: 20 } });
