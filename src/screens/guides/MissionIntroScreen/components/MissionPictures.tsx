/*
 * Draws a mission's page from a PicturePage record: the cover, the waves over its end and the
 * pictures in their order. What differs between missions lies in the record, so another mission of
 * this form needs data and no new layout.
 */
import { Image, StyleSheet, View } from "react-native";

import { icons } from "@/assets";
import { colors } from "@/constants";

import type { PicturePage } from "../pages";
import { DarkHeader } from "./DarkHeader";
import { Picture } from "./Picture";

/** A mission told in pictures. */
export const MissionPictures = ({ page }: { page: PicturePage }) => (
  <View style={page.isDark && styles.dark}>
    {page.isDark && <DarkHeader />}
    <Picture name={page.cover} height={525} />
    <Image source={icons[page.waves]} style={styles.waves} />
    {page.pictures.map(([name, height], index) => {
      // With six pictures only index 5 can be raised; it moves up by 36 over the one before, while
      // the others stand edge to edge.
      const isRaised = page.isLastRaised && index === page.pictures.length - 1;
      return <Picture key={name} name={name} height={height} marginTop={isRaised ? -36 : undefined} />;
    })}
  </View>
);

/**
 * On a page 375 wide the waves are 375 * 12 / 125 = 36 high. Pulled up by 34, they cover the
 * cover's end and leave 2 below it.
 */
const styles = StyleSheet.create({
  waves: { width: "100%", height: "auto", aspectRatio: 125 / 12, marginTop: -34 },
  dark: { flexGrow: 1, paddingBottom: 40, backgroundColor: colors.GRAY9 },
});
