import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { images } from "@/assets";
import { strings } from "@/constants";

import { Typography } from "../primitives/Typography";

type Props = {
  /** What there is none of. */
  prefix?: string;
  /** A whole sentence in place of the usual one. */
  replace?: string;
  picture?: number;
  style?: StyleProp<ViewStyle>;
};

/** Stands where a list has nothing to show. */
export const Placeholder = ({ prefix, replace, picture = images.EMPTY, style }: Props) => (
  <View style={[styles.block, style]}>
    <Image source={picture} style={styles.picture} alt="" />
    <Typography variant="H6_M" color="GRAY6" textAlign="center" mt={8}>
      {replace || strings.TEMPLATE_EMPTY_WITH_LABEL(prefix || "목록")}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  picture: { width: 100, height: 100 },
});
