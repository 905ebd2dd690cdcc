/*
 * Draws a single map above the guide page that looks like part of it while small and fills the
 * screen when large. MapPlace reserves the room in the scrolling page and reports its frame;
 * FloatingMap lays the real map over that frame and follows the scroll position. One shared value,
 * growth, runs from 0 (small) to 1 (large) and drives position, size, corners, clipping and the
 * close button together. Since the map isn't moved to another parent, it can grow without being
 * mounted anew.
 */
import { type Ref, useEffect, useState } from "react";
import { type LayoutRectangle, StyleSheet, View } from "react-native";
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";

import type { NearestSpotRow } from "@/api";
import { IconButton, MyLocationMarker, Pressable } from "@/components";
import { colors, DEFAULT_LOCATION } from "@/constants";
import { useLocationPermission } from "@/hooks";
import type { MapElements } from "@/models";
import { hapticTick } from "@/platform/haptics";

import { WayMap } from "../../components/WayMap";

export type MapFrame = LayoutRectangle;

/**
 * Shared by the placeholder and the small map, whose corners have to coincide.
 */
const RADIUS = 16;

type PlaceProps = { ref: Ref<View>; onFrame: (frame: MapFrame) => void; onPress: () => void };

/** Keeps the map's place on the page, and takes its touches while it is small, so that the page scrolls under it. */
export const MapPlace = ({ ref, onFrame, onPress }: PlaceProps) => (
  <View onLayout={({ nativeEvent: { layout } }) => onFrame(layout)}>
    <Pressable
      ref={ref}
      accessibilityLabel="지도 크게 보기"
      onPress={() => {
        hapticTick("medium");
        onPress();
      }}
      style={styles.place}
    />
  </View>
);

type Props = {
  device: MapElements.Device;
  station: NearestSpotRow;
  /** Where it belongs on the page, and how far that has scrolled. */
  place: MapFrame;
  scrolled: SharedValue<number>;
  /** Of what shows of the page: below it are the buttons, which only the large map covers. */
  pageHeight: number;
  isLarge: boolean;
  onClose: () => void;
};

/** One map that lies on its place of the page, and grows over the whole screen. */
export const FloatingMap = ({ device, station, place, scrolled, pageHeight, isLarge, onClose }: Props) => {
  const { location = DEFAULT_LOCATION } = useLocationPermission();
  // Stays 0 by 0 until the first layout, which does no harm while growth is 0, as the large size
  // then has no weight.
  const [screen, setScreen] = useState({ width: 0, height: 0 });
  const growth = useSharedValue(0);
  // The animation sets out from the present value, so closing a map that is still growing turns it
  // round without a jump.
  useEffect(() => growth.set(withTiming(isLarge ? 1 : 0)), [growth, isLarge]);

  // The place is measured within the scrolled contents, so the scroll offset is taken off to get a
  // position on the screen. With place.y 300 and 120 scrolled, top is 180 when small, 90 at half
  // growth and 0 when large.
  const frame = useAnimatedStyle(() => {
    const between = (small: number, large: number) => interpolate(growth.get(), [0, 1], [small, large]);
    return {
      left: between(place.x, 0),
      top: between(place.y - scrolled.get(), 0),
      width: between(place.width, screen.width),
      height: between(place.height, screen.height),
      borderRadius: between(RADIUS, 0),
    };
  });
  // While small, the map is cut off at the lower edge of the scroll view, so that it doesn't slide
  // over the buttons; the clip grows with the map to the full height.
  const clip = useAnimatedStyle(() => ({ height: interpolate(growth.get(), [0, 1], [pageHeight, screen.height]) }));
  // The close button slides in from the right edge, fading in and turning from 180 degrees to 0.
  // It stays mounted while invisible, hence its being disabled and hidden from screen readers
  // until the map is large.
  const arrival = useAnimatedStyle(() => ({
    opacity: growth.get(),
    right: interpolate(growth.get(), [0, 1], [-20, 20]),
    transform: [{ rotate: `${180 - 180 * growth.get()}deg` }],
  }));

  // With pointerEvents "none" the small map lets touches through to MapPlace and the scroll view
  // below. The outer view measures the area that the large map fills.
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.clipped]}
      pointerEvents={isLarge ? "auto" : "none"}
      onLayout={({ nativeEvent: { layout } }) => setScreen(layout)}
    >
      <Animated.View style={[styles.clipped, clip]}>
        <Animated.View style={[styles.frame, frame]}>
          <WayMap device={device} station={station} isMovable={isLarge} style={styles.map}>
            <MyLocationMarker location={location} />
          </WayMap>
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.close, arrival]} aria-hidden={!isLarge}>
        <IconButton
          name="CLOSE_BASIC"
          label="지도 작게 보기"
          size={20}
          color="WHITE"
          disabled={!isLarge}
          onPress={() => {
            hapticTick();
            onClose();
          }}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { width: "100%", aspectRatio: 67 / 50, borderRadius: RADIUS, backgroundColor: colors.GRAY2 },
  clipped: { overflow: "hidden" },
  frame: { position: "absolute", overflow: "hidden" },
  map: { flex: 1 },
  close: {
    position: "absolute",
    top: 20,
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: colors.BLACK,
  },
});
