import { type ReactNode, useState } from "react";
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";

type Props = {
  title: string;
  isFetching: boolean;
  style?: StyleProp<ViewStyle>;
  /** Around the rows. */
  boxStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A headed box of posts, with a spinner in their place while they are loading. */
export const HotBlock = ({ title, isFetching, style, boxStyle, children }: Props) => {
  // The box keeps its height meanwhile, so that the list below stands where the reader left it.
  const [height, setHeight] = useState<number>();
  return (
    <View style={[styles.block, style]}>
      <Typography variant="H5_B" color="GRAY11" accessibilityRole="header" style={styles.title}>
        {title}
      </Typography>
      <View
        style={[boxStyle, isFetching && { minHeight: height ?? 80, justifyContent: "center" }]}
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
