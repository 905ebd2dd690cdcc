import { StyleSheet, View } from "react-native";

import { Pressable } from "@/components";
import { colors, radii } from "@/constants";
import type { AddedSpotType } from "@/navigation/params/spots";
import { type MapCamera, MapView, Marker } from "@/platform/map";

import { addedSpotKinds, PIN_SIZE } from "../../shared/addedSpotKinds";

type Props = { type: AddedSpotType; location: MapCamera; onPress: () => void };

/** The chosen place on a small, still map. */
export const PlaceOnMap = ({ type, location, onPress }: Props) => (
  <Pressable
    hitSlop={0}
    opacity={0.9}
    accessibilityLabel="지도에서 위치 변경하기"
    onPress={onPress}
    style={styles.card}
  >
    <View style={styles.map} aria-hidden importantForAccessibility="no-hide-descendants">
      <MapView initialCamera={location} isScrollEnabled={false} isZoomEnabled={false} style={styles.map}>
        <Marker
          latitude={location.latitude}
          longitude={location.longitude}
          image={addedSpotKinds[type].pin}
          {...PIN_SIZE}
        />
      </MapView>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    aspectRatio: 16 / 9,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: radii.sm,
    overflow: "hidden",
  },
  map: { flex: 1, pointerEvents: "none" },
});
