/*
 * Draws two buttons over the scanner for trying the missions without a real code. One jumps from
 * the kickboard in the route's params straight to the mission's guide; the other asks the parent
 * to switch its development mode, whose state lives there and comes back as isDeveloping. Rental
 * has no such jump, so that button is left out for it.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Pressable, Typography, useBottomSpace } from "@/components";
import { colors, radii } from "@/constants";
import { changed } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { config } from "@/platform/config";
import { hapticTick } from "@/platform/haptics";
import { useUserStore } from "@/stores";

/** In builds for testing: past the scan without a code, and past the checks. */
export const DeveloperButtons = ({ isDeveloping, onToggle }: { isDeveloping: boolean; onToggle: () => void }) => {
  const { device, plusDevice, targetStationId, isRental } = useScreenRoute<"QrCamera">().params ?? {};
  const navigation = useScreenNavigation();
  const hasGoldenChance = useUserStore(({ user }) => user?.hasGoldenChance ?? false);
  const bottom = useBottomSpace();

  const skip = () => {
    // The plus mission comes first, and the comparison with undefined lets a target id of 0 count
    // as well. With neither a target id nor a device, the press does nothing.
    const targetPmId = plusDevice?.pmDevice?.targetPmId;
    if (targetPmId !== undefined) navigation.navigate("DockOnPlusRequiredGuide", { targetPmId, targetStationId });
    else if (device) {
      // No offer has been fetched on this way, so the golden chance is taken from the user store
      // instead.
      const golden = changed(device, { hasGoldenChance });
      navigation.navigate("DockOnRequiredGuide", { device: golden, alreadyGotBenefit: false });
    }
  };
  const toggle = () => {
    // The tick comes with any press, but the mode changes in the DEVELOPMENT environment alone.
    hapticTick("medium");
    if (config.ENV === "DEVELOPMENT") onToggle();
  };

  return (
    <View style={[styles.buttons, { bottom }]}>
      {!isRental && (
        <Pressable onPress={skip}>
          <View style={styles.button}>
            <Typography variant="BUTTON5" color="WHITE">
              Skip
            </Typography>
          </View>
        </Pressable>
      )}
      <Pressable
        onPress={toggle}
        accessibilityRole="switch"
        accessibilityLabel="개발 모드"
        accessibilityState={{ checked: isDeveloping }}
      >
        <View style={[styles.button, isDeveloping && styles.on]}>
          <Icon name="DEV" size={24} color={isDeveloping ? "BLACK" : "WHITE"} />
        </View>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  buttons: { position: "absolute", right: 20, flexDirection: "row", gap: 12 },
  button: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.full,
    backgroundColor: colors.GRAY9,
  },
  on: { backgroundColor: colors.WHITE },
});
