/*
 * Lays the map's controls out in two groups, the banner and filter chips at the top and the
 * roulette, history button and map buttons at the bottom. The filter belongs to the caller:
 * mapFilter feeds both the chips and the history button, and a choice goes back through
 * onChangeMapFilter.
 */
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

import { Icon, MapButton, useSafeAreaInsets } from "@/components";
import { useRotateAnimation } from "@/hooks";

import type { MapFilterKey } from "../../filters";
import { MapFilter } from "./MapFilter";
import { Notices } from "./Notices";
import { Roulettist } from "./Roulettist";
import { StatusButton } from "./StatusButton";

type Props = {
  onMoveToMyLocation: () => void;
  onRefreshMap: () => void;
  mapFilter: MapFilterKey;
  onChangeMapFilter: (filter: MapFilterKey) => void;
};

/** The controls over the map. Touches between them reach the map. */
export const MapOverlay = ({ onMoveToMyLocation, onRefreshMap, mapFilter, onChangeMapFilter }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  // From 45 to 405 degrees is exactly one full turn, so the icon ends as it began.
  const turn = useRotateAnimation({ degree: [45, 405] });
  // The turn only answers the press. onRefreshMap returns nothing to wait for, so the end of the
  // turn doesn't mean that the map is up to date.
  const refresh = () => {
    turn.rotate();
    onRefreshMap();
  };
  // Each wrapping View needs its own box-none, since one without it would catch touches on its
  // empty area. The lower edge is the inset plus 60, so 34 gives 94, or 70 without an inset.
  return (
    <View style={[styles.overlay, { top, bottom: bottom ? bottom + 60 : 70 }]} pointerEvents="box-none">
      <View pointerEvents="box-none">
        <Notices />
        <MapFilter value={mapFilter} onChange={onChangeMapFilter} />
      </View>
      <View style={styles.bottom} pointerEvents="box-none">
        <View style={styles.side} pointerEvents="box-none">
          <Roulettist />
        </View>
        <View style={styles.middle} pointerEvents="box-none">
          <StatusButton mapFilter={mapFilter} />
        </View>
        <View style={[styles.side, styles.buttons]} pointerEvents="box-none">
          <MapButton label="내 위치로 이동" hitSlop={4} onPress={onMoveToMyLocation}>
            <Icon name="CURRENT_LOCATION" />
          </MapButton>
          <MapButton label="지도 새로고침" hitSlop={4} onPress={refresh}>
            <Animated.View style={turn.style}>
              <Icon name="REFRESH" />
            </Animated.View>
          </MapButton>
        </View>
      </View>
    </View>
  );
};

/**
 * The sides share the width 1:2:1 with the middle, which keeps the history button centred even
 * when the roulette renders nothing.
 */
const styles = StyleSheet.create({
  overlay: { position: "absolute", left: 0, right: 0, justifyContent: "space-between" },
  bottom: { flexDirection: "row", alignItems: "flex-end", paddingHorizontal: 16 },
  side: { flex: 1 },
  middle: { flex: 2, height: 100, alignItems: "center", justifyContent: "center" },
  buttons: { alignItems: "flex-end", gap: 8 },
});
