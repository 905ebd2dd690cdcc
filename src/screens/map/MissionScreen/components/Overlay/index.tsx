/*
 * Stacks the filters at the top and the actions at the bottom of one layer over the map, passing
 * the same props to both.
 */
import { useBottomTabBarHeight } from "@react-navigation/bottom-tabs";
import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { MissionActions, type MissionActionsProps } from "./MissionActions";
import { MissionFilter, type MissionFilterProps } from "./MissionFilter";

type Props = MissionFilterProps & MissionActionsProps;

/** The controls over the map. Touches between them reach the map. */
export const Overlay = memo(function Overlay(props: Props) {
  // Lifts the layer's lower edge above the tab bar; with overflow hidden, buttons that slide down
  // are cut off there.
  const tabBarHeight = useBottomTabBarHeight();
  return (
    <View style={[StyleSheet.absoluteFill, styles.frame, { bottom: tabBarHeight }]} pointerEvents="box-none">
      <MissionFilter {...props} />
      <MissionActions {...props} />
    </View>
  );
});

const styles = StyleSheet.create({ frame: { overflow: "hidden", justifyContent: "space-between" } });
