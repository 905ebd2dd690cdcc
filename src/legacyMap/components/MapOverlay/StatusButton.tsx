/*
 * Shows a button that opens the history screen belonging to the current map filter, and nothing
 * for signed-out users or under ALL.
 */
import { StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

import { Icon, Pressable, shadowPresets, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { useUserStore } from "@/stores";

import type { MapFilterKey } from "../../filters";

/** Leads to what the user has done of the kind that the map shows. */
export const StatusButton = ({ mapFilter }: { mapFilter: MapFilterKey }) => {
  const isSignedIn = useUserStore(({ user }) => !!user);
  const navigation = useScreenNavigation();
  // ALL is ruled out here, so open below needs no case for it.
  if (mapFilter === "ALL" || !isSignedIn) return null;

  // The last branch takes every remaining filter and hands it on: KICK_PLANT opens
  // DockActivityHistory with the filter KICK_PLANT. A new filter key would land there too unless
  // it gets a branch of its own.
  const open = () => {
    if (mapFilter === "GRAPE") navigation.navigate("SpotHarvestHistory");
    else if (mapFilter === "GO_AROUND_TOWN") navigation.navigate("GoAroundTownHistory");
    else navigation.navigate("DockActivityHistory", { filter: mapFilter });
  };
  return (
    <Animated.View entering={FadeIn.duration(500)} exiting={FadeOut.duration(500)}>
      <Pressable onPress={open} style={styles.pill}>
        <Icon name="LIST" size={20} />
        <Typography variant="H9_M" color="GRAY11">
          {strings.SHOW_STATUS_LIST}
        </Typography>
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 22,
    backgroundColor: colors.WHITE,
    ...shadowPresets.MAP_DP2,
  },
});
