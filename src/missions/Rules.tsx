import { Image, StyleSheet, View } from "react-native";

import { type ImageName, images } from "@/assets";
import { Typography } from "@/components";

export type Rule = { picture: ImageName; title: string; description: string };

/** Pictured rules, under a heading of their own where the page has others. */
export const Rules = ({ heading, rules }: { heading?: string; rules: Rule[] }) => (
  <View style={styles.rules}>
    {heading && (
      <Typography variant="H7_B" color="GRAY11" accessibilityRole="header">
        {heading}
      </Typography>
    )}
    {rules.map(({ picture, title, description }) => (
      <View key={title} style={styles.rule}>
        <Image source={images[picture]} style={styles.picture} resizeMode="contain" />
        <View style={styles.texts}>
          <Typography variant="H8_M" color="GRAY11">
            {title}
          </Typography>
          <Typography variant="BODY7" color="GRAY8" mt={2}>
            {description}
          </Typography>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rules: { gap: 16 },
  rule: { flexDirection: "row", gap: 12 },
  picture: { width: 40, height: 40 },
  texts: { flex: 1 },
});
