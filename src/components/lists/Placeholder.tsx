import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { images } from "@/assets";
import { strings } from "@/constants";

import { Button } from "../primitives/Button";
import { Typography } from "../primitives/Typography";

type Props = {
  /** What there is none of. */
  prefix?: string;
  /** A whole sentence in place of the usual one. */
  replace?: string;
  picture?: number;
  /** A way to something that belongs here. */
  action?: { label: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
};

/** Stands where a list has nothing to show. */
export const Placeholder = ({ prefix, replace, picture = images.EMPTY, action, style }: Props) => (
  <View style={[styles.block, style]}>
    <Image source={picture} style={styles.picture} />
    <Typography variant="H6_M" color="GRAY6" textAlign="center" mt={8}>
      {replace || strings.TEMPLATE_EMPTY_WITH_LABEL(prefix || "목록")}
    </Typography>
    {action && <Button type="outline-purple" size="H_32" {...action} style={styles.action} />}
  </View>
);

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  picture: { width: 100, height: 100 },
  action: { marginTop: 16 },
});
