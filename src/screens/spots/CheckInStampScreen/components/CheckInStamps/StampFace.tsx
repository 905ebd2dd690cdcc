/*
 * Draws the round face of an earned stamp at any given size: a picture that fills the disc, with
 * the date and the title centred on it.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Typography } from "@/components";
import { colors } from "@/constants";
import type { Reward } from "@/models";
import { formatDate } from "@/utils";

/** An earned stamp, with what is written on it. */
export const StampFace = ({ reward, size }: { reward: Reward; size: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <Icon name="STAMP_CHECK_IN_MISSION" size={size} style={styles.picture} />
    <Typography variant="H12_M" color="GRAY10" textAlign="center" fontSize={10} lineHeight={14}>
      {formatDate(reward.createdAt, "MM/DD HH:mm")}
    </Typography>
    <Typography variant="H11_B" color="GRAY11" textAlign="center" lineHeight={15}>
      {reward.stampTitle}
    </Typography>
  </View>
);

/**
 * The picture is taken out of the layout, so that the two texts alone are centred in the disc. It
 * is rendered before them and therefore lies beneath.
 */
const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center", backgroundColor: colors.MAIN1 },
  picture: { position: "absolute" },
});
