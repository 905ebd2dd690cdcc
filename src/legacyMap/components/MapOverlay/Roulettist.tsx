/*
 * Shows a roulette logo while the user has at least one ready reward of the SINGLE type and the
 * event has not ended. Pressing it opens the Invitation dialog, from which the user goes on to the
 * roulette or closes it. The rewards are read again on each focus, so a chance used up on another
 * screen is noticed on return. Whether the dialog is open is kept in Roulettist; Invitation only
 * reports back through onClose.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useState } from "react";
import { Image, StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

import { icons, lotties } from "@/assets";
import { Button, Modal, Pressable, shadowPresets, Typography } from "@/components";
import { colors, rouletteEndedDate, strings } from "@/constants";
import { useAppState, useEvent, useRewardQuery } from "@/hooks";
import { Reward } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { Animation } from "@/platform/animation";
import { readAnew } from "@/query";
import { now } from "@/utils";

/** From this window on there is room for a larger logo. */
const LARGE_WIDTH = 768;

/** Invites users who hold a chance at the roulette to play it. */
export const Roulettist = () => {
  // Follows the window, so turning the device can change the size: a width of 767 gives a logo of
  // 70, and 768 one of 84.
  const isLarge = useWindowDimensions().width >= LARGE_WIDTH;
  // Serves as the key of the star animation: a change of the app's state mounts it anew, and
  // autoPlay starts it again.
  const appState = useAppState();
  const [isAsking, setIsAsking] = useState(false);
  const chances = useRewardQuery({ rewardType: Reward.Type.SINGLE, rewardStatus: Reward.Status.READY });
  const { isEnabled, refetch } = chances;
  // Reading by hand goes past the query's own condition, so isEnabled is checked here.
  const ask = useEvent(() => {
    if (isEnabled) readAnew(refetch);
  });
  // Must stay above the early return. Hooks have to run on every render, and a user without a
  // chance would otherwise never be asked about again on focus.
  useFocusEffect(ask);
  // An error hides the logo even if rows from an earlier answer are still there. The end date
  // itself still counts as running, since isAfter is strict; it is compared on render, not by a
  // timer.
  if (chances.isError || !chances.data?.rows?.length || now().isAfter(rouletteEndedDate)) return null;

  // The star has the logo's size and is moved up by half and left by 0.4 of it: for 70 that is top
  // -35 and left -28.
  const size = isLarge ? 84 : 70;
  return (
    <Animated.View entering={FadeIn.duration(500)} exiting={FadeOut.duration(500)} style={{ width: size }}>
      <Pressable onPress={() => setIsAsking(true)} accessibilityLabel={strings.ACTION_SPIN_ROULETTE}>
        <Image source={icons.ROULETTE_LOGO} style={{ width: size, height: size }} />
        <View style={[styles.star, { width: size, height: size, top: -size / 2, left: -size * 0.4 }]}>
          <Animation key={appState} source={lotties.SHINING_STAR} autoPlay loop style={StyleSheet.absoluteFill} />
        </View>
        <View style={styles.label}>
          <Typography variant={isLarge ? "BUTTON5" : "BUTTON6"} color="GRAY11" numberOfLines={1}>
            {strings.ACTION_SPIN_ROULETTE}
          </Typography>
        </View>
      </Pressable>
      <Invitation isShown={isAsking} onClose={() => setIsAsking(false)} />
    </Animated.View>
  );
};

/**
 * Closing stores nothing, so the logo stays and the dialog can be opened again.
 */
const Invitation = ({ isShown, onClose }: { isShown: boolean; onClose: () => void }) => {
  const navigation = useScreenNavigation();
  const goToRoulette = () => {
    // Closes first, because the map may stay mounted beneath the roulette and would then still
    // show the dialog on return.
    onClose();
    navigation.navigate("Roulette", { previous: "Map" });
  };
  return (
    <Modal visible={isShown} onDismiss={onClose} contentContainerStyle={styles.dialog}>
      <Typography variant="H3_B" textAlign="center">
        {strings.ROULETTE_EVENT}
      </Typography>
      <Image source={icons.ROULETTE_LOGO} style={styles.logo} />
      <Typography variant="H7_B" textAlign="center">
        {strings.ROULETTE_EVENT_MESSAGE_PRIMARY}
      </Typography>
      <Typography variant="BODY5" color="GRAY10" textAlign="center">
        {strings.ROULETTE_EVENT_MESSAGE_SECONDARY}
      </Typography>
      <View style={styles.note}>
        <Typography variant="BODY8" color="GRAY6" textAlign="center">
          {strings.ROULETTE_EVENT_PUSH_NOTICE}
        </Typography>
      </View>
      <View style={styles.buttons}>
        <Button type="solid-light-gray" label={strings.ACTION_DO_NEXT} onPress={onClose} style={styles.button} />
        <Button label={strings.GO_TO_ROULETTE} onPress={goToRoulette} style={styles.button} />
      </View>
    </Modal>
  );
};

/**
 * The star reaches beyond the logo at the top and left, so it lets touches through to whatever
 * lies under it.
 */
const styles = StyleSheet.create({
  star: { position: "absolute", pointerEvents: "none" },
  label: {
    position: "absolute",
    bottom: 0,
    alignSelf: "center",
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
  dialog: { gap: 12, padding: 20 },
  logo: { width: 120, height: 120, alignSelf: "center" },
  note: { padding: 12, borderRadius: 8, backgroundColor: colors.GRAY1 },
  buttons: { flexDirection: "row", gap: 8, marginTop: 8 },
  button: { flex: 1 },
});
