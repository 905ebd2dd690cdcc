import { StyleSheet, View } from "react-native";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";

/** A close button in place of a sheet's handle bar. */
export const BottomSheetCloseHeader = ({ onDismiss }: { onDismiss?: () => void }) => (
  <View style={styles.row}>
    <Pressable onPress={onDismiss} accessibilityLabel="닫기">
      <Icon name="CLOSE_BASIC" size={28} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({ row: { alignItems: "flex-end", padding: 16 } });
