import { useEffect } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { colors } from "@/constants";
import { onBackPress } from "@/platform/backPress";

import { Layer } from "./Layer";

const ignore = () => true;

/** Covers its screen, and takes touches and back presses, while something that the user has started goes on. */
export const BusyCover = () => (
  <Layer name="dialog">
    <Cover />
  </Layer>
);

const Cover = () => {
  useEffect(() => onBackPress(ignore), []);
  return (
    <View style={styles.cover} accessibilityRole="progressbar" accessibilityLabel="잠시만 기다려 주세요">
      <ActivityIndicator size="large" color={colors.MAIN5} />
    </View>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
