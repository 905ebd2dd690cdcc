import { type ReactNode, useState } from "react";
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";

type Props = {
  title: string;
  isFetching: boolean;
  /** The height of the box with as many rows as the service usually sends. */
  usualHeight: number;
  style?: StyleProp<ViewStyle>;
  /** Around the rows. */
  boxStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A headed box of posts, with a spinner in their place while they are loading. */
export const HotBlock = ({ title, isFetching, usualHeight, style, boxStyle, children }: Props) => {
  // The box has its height meanwhile, so that what stands below stays where the reader sees it.
  const [height, setHeight] = useState<number>();
  return (
    <View style={[styles.block, style]}>
      <Typography variant="H5_B" color="GRAY11" accessibilityRole="header" style={styles.title}>
        {title}
      </Typography>
      <View
        style={[boxStyle, isFetching && { minHeight: height ?? usualHeight, justifyContent: "center" }]}
        onLayout={({ nativeEvent }) => !isFetching && nativeEvent.layout.height && setHeight(nativeEvent.layout.height)}
      >
        {isFetching ? <ActivityIndicator color={colors.MAIN5} accessibilityLabel={`${title} 불러오는 중`} /> : children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { marginTop: 24 },
  title: { marginBottom: 14, paddingHorizontal: 20 },
});
