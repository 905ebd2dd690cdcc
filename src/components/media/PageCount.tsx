import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { radii } from "@/constants";

import { Typography } from "../primitives/Typography";

type Props = {
  /** Counted from 0. */
  page: number;
  totalPage: number;
  style?: StyleProp<ViewStyle>;
};

/** Tells in a corner of pictures which of how many is on show. */
export const PageCount = ({ page, totalPage, style }: Props) => (
  <View style={[styles.count, style]}>
    <Typography variant="LABEL3" color="WHITE">{`${page + 1}/${totalPage}`}</Typography>
  </View>
);

const styles = StyleSheet.create({
  count: {
    position: "absolute",
    top: 10,
    right: 10,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: radii.full,
    backgroundColor: "rgba(22, 25, 29, .4)",
    pointerEvents: "none",
  },
});
