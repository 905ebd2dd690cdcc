import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";

/** Between two sections of a place. */
export const Divider = () => <View style={styles.bar} />;

const styles = StyleSheet.create({ bar: { height: 10, backgroundColor: colors.GRAY1 } });
