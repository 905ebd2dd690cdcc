/*
 * Draws the button that starts a dock-on and, in development for kickboards with hasRxModule, a
 * second one beside it that skips the check. The first waits for dockOn and shows a spinner
 * meanwhile, the second opens the scan at once.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { Button, Typography } from "@/components";
import { colors, radii } from "@/constants";
import type { MapElements } from "@/models";
import { config } from "@/platform/config";

import { useDockOn } from "./useDockOn";

/** Leads to the scan that begins a dock-on. */
export const DockOnButtons = ({ device }: { device: MapElements.Device }) => {
  const { dockOn, dockOnUnchecked } = useDockOn(device);
  const [isChecking, setIsChecking] = useState(false);
  // The busy state covers the whole of dockOn: finding the position, the check and any message it
  // waits for. Failures of the first two go to a handler inside dockOn, so none is caught here.
  const press = async () => {
    setIsChecking(true);
    await dockOn();
    setIsChecking(false);
  };
  return (
    <View style={styles.row}>
      <DockOnButton tag="Beta" isChecking={isChecking} isGrey={!device.canDockOn} onPress={press} />
      {config.ENV === "DEVELOPMENT" && device.hasRxModule && <DockOnButton tag="Dev" onPress={dockOnUnchecked} />}
    </View>
  );
};

type Props = {
  tag: string;
  /**
   * Left out for the Dev button, whose press has nothing to wait for.
   */
  isChecking?: boolean;
  /** It will hardly work, but a press tells why. */
  isGrey?: boolean;
  onPress: () => unknown;
};

/**
 * Only isChecking disables the button; isGrey changes nothing but the colour, so a grey one still
 * runs onPress.
 */
const DockOnButton = ({ tag, isChecking = false, isGrey = false, onPress }: Props) => (
  <Button
    onPress={onPress}
    disabled={isChecking}
    accessibilityLabel={`zuva ${tag}`}
    accessibilityState={{ disabled: isChecking, busy: isChecking }}
    style={styles.button}
    contentsStyle={{ backgroundColor: isGrey ? colors.GRAY4 : colors.MAIN5 }}
  >
    {isChecking ? (
      <ActivityIndicator color={colors.WHITE} style={styles.spinner} />
    ) : (
      <>
        <Typography variant="BUTTON2" color="WHITE">
          zuva
        </Typography>
        <View style={styles.tag}>
          <Typography variant="BUTTON6" color="WHITE">
            {tag}
          </Typography>
        </View>
      </>
    )}
  </Button>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
  spinner: { height: 24 },
  tag: {
    marginLeft: 6,
    paddingVertical: 1,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: colors.WHITE,
    borderRadius: radii.full,
  },
});
