/*
 * Draws a coordinate as a locked map with one marker, under a button that goes back to where the
 * place is chosen. Until there is a coordinate, the same box holds a loading sign, or a retry
 * button once the lookup has failed. The three props are the result of useSetCoordinate, so
 * nothing is kept here.
 */
import { StyleSheet, View } from "react-native";

import { markers } from "@/assets";
import { Button, Loading } from "@/components";
import { colors } from "@/constants";
import { navigationRef } from "@/navigation";
import { MapView, Marker } from "@/platform/map";

import type { useSetCoordinate } from "./useSetCoordinate";

/** Where the text will stand, on a small, still map; the way back leads to another place. */
export const MiniMap = ({ coordinate, hasFailed, retry }: ReturnType<typeof useSetCoordinate>) => {
  // The coordinate is checked before hasFailed, so a known place is drawn whatever the lookup
  // says.
  if (!coordinate) {
    return (
      <View style={[styles.box, styles.wait]}>
        {hasFailed ? <Button type="outline-purple" size="H_32" label="다시 시도" onPress={retry} /> : <Loading />}
      </View>
    );
  }
  return (
    <View style={styles.box}>
      <View style={styles.map} aria-hidden importantForAccessibility="no-hide-descendants">
        {/* A map keeps the camera that it opened with, so another place gets another map. */}
        <MapView
          key={`${coordinate.latitude} ${coordinate.longitude}`}
          initialCamera={{ ...coordinate, zoom: 16 }}
          minZoom={15}
          isScrollEnabled={false}
          isZoomEnabled={false}
          style={styles.map}
        >
          <Marker {...coordinate} image={markers.COMMUNITY_STORY} width={32} height={110 / 3} />
        </MapView>
      </View>
      <View style={styles.change}>
        <Button type="outline-black" size="H_32" label="위치 수정하기" hitSlop={8} onPress={navigationRef.goBack} />
      </View>
    </View>
  );
};

/**
 * The box's height follows from its width: 335 wide gives 335 * 24 / 67 = 120 high, with or
 * without a map, so the layout stays still when the map arrives. The button stands outside the
 * view that ignores touches, or it couldn't be pressed.
 */
const styles = StyleSheet.create({
  box: {
    aspectRatio: 67 / 24,
    margin: 20,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: 8,
    overflow: "hidden",
  },
  wait: { alignItems: "center", justifyContent: "center", backgroundColor: colors.GRAY1 },
  map: { flex: 1, pointerEvents: "none" },
  change: { position: "absolute", right: 8, bottom: 8 },
});
