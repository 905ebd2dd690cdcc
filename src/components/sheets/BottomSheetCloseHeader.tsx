import { StyleSheet, View } from "react-native";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";

type Props = { onDismiss?: () => void };

const CloseRow = ({ onDismiss, size }: Props & { size: number }) => (
  <View style={styles.row}>
    <Pressable onPress={onDismiss} accessibilityLabel="닫기">
      <Icon name="CLOSE_BASIC" size={size} />
    </Pressable>
  </View>
);

/** A close button in place of a sheet's handle bar. */
export const BottomSheetCloseHeader = (props: Props) => <CloseRow {...props} size={28} />;

/** The same, a little smaller. */
export const BottomSheetXCloseHandle = (props: Props) => <CloseRow {...props} size={24} />;

const styles = StyleSheet.create({ row: { alignItems: "flex-end", padding: 16 } });
