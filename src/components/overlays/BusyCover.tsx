import { useEffect } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useStore } from "zustand";

import { giveUpUploads, uploadProgress } from "@/api";
import { colors, radii, shadowPresets } from "@/constants";
import { onBackPress } from "@/platform/backPress";
import { FocusTrap } from "@/platform/focusTrap";

import { Button } from "../primitives/Button";
import { Typography } from "../primitives/Typography";
import { Layer } from "./Layer";

const ignore = () => true;

/**
 * Covers its screen, and takes touches, keys and back presses, while something that the user has started goes on. When photos
 * take their time, it tells how far they are and lets them be given up.
 */
export const BusyCover = () => (
  <Layer name="dialog">
    <Cover />
  </Layer>
);

const Cover = () => {
  useEffect(() => onBackPress(ignore), []);
  const sentPart = useStore(uploadProgress, ({ part }) => part);
  return (
    <FocusTrap style={styles.cover}>
      <View accessible accessibilityRole="progressbar" accessibilityLabel="잠시만 기다려 주세요">
        <ActivityIndicator size="large" color={colors.MAIN5} />
      </View>
      {sentPart !== undefined && (
        <View style={styles.panel}>
          <Typography variant="H6_M" color="GRAY11">{`사진을 올리고 있어요 ${Math.floor(sentPart * 100)}%`}</Typography>
          <Button size="H_48" type="outline-black" label="그만 올리기" onPress={giveUpUploads} />
        </View>
      )}
    </FocusTrap>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", gap: 16 },
  panel: {
    gap: 12,
    padding: 20,
    borderRadius: radii.md,
    backgroundColor: colors.WHITE,
    shadowColor: colors.GRAY8,
    ...shadowPresets.DP8,
  },
});
