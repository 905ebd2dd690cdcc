import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { colors } from "@/constants";

type Props = { size?: "small" | "large"; style?: StyleProp<ViewStyle> };

/** Stands in the middle of the room that its contents will take. */
export const Loading = ({ size = "large", style }: Props) => (
  <ActivityIndicator size={size} color={colors.MAIN5} accessibilityLabel="불러오는 중" style={[styles.room, style]} />
);

const styles = StyleSheet.create({ room: { flexGrow: 1 } });
