/*
 * Shows the map and its overlays through the native view. The handle's calls start camera
 * animations, and the idle event that ends them reports the camera, then settles the waiting
 * promises. A ref notes that the camera was sent somewhere or came to rest, which decides whether
 * a first report must still be coaxed out. Markers and paths with a coordinate that isn't finite
 * are left out.
 */
import {
  type NaverMapViewRef,
  NaverMapCircleOverlay,
  NaverMapMarkerOverlay,
  NaverMapPathOverlay,
  NaverMapPolygonOverlay,
  NaverMapView,
  type Region,
} from "@mj-studio/react-native-naver-map";
import { type ReactNode, useImperativeHandle, useRef, useState } from "react";

import { appPlatform } from "../app";
import { isPlace } from "./isPlace";
import { useListedMarker, WithMarkerList } from "./MarkerList";
import { usePadding } from "./padding";
import type { CircleProps, Coordinates, MapViewProps, MarkerProps, PathProps, PolygonProps } from "./types";

export type { MapCamera, MapCameraReport, MapHandle, MapViewProps, MarkerCaption, MarkerProps } from "./types";

/**
 * Takes the region's own point as its south-west corner, not its middle: latitude 37 with a delta
 * of 0.2 spans 37 to 37.2. The first corner is repeated to close the ring.
 */
const cornersOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): Coordinates[] => {
  const north = latitude + latitudeDelta;
  const east = longitude + longitudeDelta;
  return [
    { latitude, longitude },
    { latitude: north, longitude },
    { latitude: north, longitude: east },
    { latitude, longitude: east },
    { latitude, longitude },
  ];
};

/** Longer than the vendor's map takes to anywhere, in milliseconds: it may have nothing to tell where it stands there already. */
const LONGEST_WAY = 1000;

export const MapView = ({
  ref,
  initialCamera,
  padding,
  minZoom = 7,
  maxZoom = 21,
  isScrollEnabled = true,
  isZoomEnabled = true,
  onCameraChange,
  onMove,
  onPress,
  children,
  ...rest
}: MapViewProps) => {
  const map = useRef<NaverMapViewRef>(null);
  const hasMoved = useRef(false);
  const arrivals = useRef<(() => void)[]>([]);
  // On Android the vendor's view fails when an overlay leaves it before the map is there.
  const [takesOverlays, setTakesOverlays] = useState(appPlatform === "ios");
  useImperativeHandle(ref, () => ({
    fitBox: (southWest, northEast) => {
      // Set before the map is ready too, else askForReport would pull the camera back to where it
      // opened.
      hasMoved.current = true;
      map.current?.animateCameraWithTwoCoords({ coord1: southWest, coord2: northEast });
      // Whichever comes first counts, the next idle event or the timer; the later call does
      // nothing, since a promise settles once.
      return new Promise((resolve) => {
        arrivals.current.push(resolve);
        setTimeout(resolve, LONGEST_WAY);
      });
    },
    animateTo: (point) => {
      if (!isPlace(point)) return;
      hasMoved.current = true;
      map.current?.animateCameraTo(point);
    },
  }));

  /** iOS opens the map before it has a size or a listener. The smallest movement then makes it tell what it shows. */
  const askForReport = () => {
    if (appPlatform === "android" || hasMoved.current) return;
    const { latitude, longitude, zoom } = initialCamera;
    // A zoom of 15 becomes 14.999: too little to see, yet a movement that ends in an idle event.
    map.current?.animateCameraTo({ latitude, longitude, zoom: zoom - 0.001, duration: 0, easing: "None" });
  };

  return (
    <WithMarkerList>
      <NaverMapView
        ref={map}
        initialCamera={initialCamera}
        mapPadding={usePadding(padding)}
        minZoom={minZoom}
        maxZoom={maxZoom}
        isScrollGesturesEnabled={isScrollEnabled}
        isZoomGesturesEnabled={isZoomEnabled}
        isTiltGesturesEnabled={false}
        isRotateGesturesEnabled={false}
        isShowZoomControls={false}
        isShowCompass={false}
        isUseTextureViewAndroid
        onInitialized={() => {
          setTakesOverlays(true);
          askForReport();
        }}
        onCameraIdle={({ latitude, longitude, zoom, region }) => {
          // Without a height there is no view to report; waiting promises stay listed, and
          // askForReport may still act.
          if (!region.latitudeDelta) return;
          hasMoved.current = true;
          onCameraChange?.({
            latitude,
            longitude,
            zoom: zoom ?? initialCamera.zoom,
            coveringRegion: cornersOf(region),
          });
          // Runs after the report, and empties the list first, so that a promise added meanwhile
          // waits for the next rest.
          for (const arrive of arrivals.current.splice(0)) arrive();
        }}
        onCameraChanged={onMove && (() => onMove())}
        onTapMap={({ latitude, longitude }) => onPress?.({ latitude, longitude })}
        {...rest}
      >
        {takesOverlays && children}
      </NaverMapView>
    </WithMarkerList>
  );
};

export const Marker = (props: MarkerProps): ReactNode => {
  // Called ahead of the check for a place, as hooks must run on every render.
  useListedMarker(props);
  const { isForceShown, onPress, label: _, ...marker } = props;
  return isPlace(marker) && <NaverMapMarkerOverlay {...marker} isForceShowIcon={isForceShown} onTap={onPress} />;
};

export const Circle = (circle: CircleProps): ReactNode => <NaverMapCircleOverlay {...circle} />;

export const Polygon = ({ points, ...polygon }: PolygonProps): ReactNode => (
  <NaverMapPolygonOverlay coords={points} {...polygon} />
);

/**
 * One point without a place drops the whole line.
 */
export const Path = ({ points, ...path }: PathProps): ReactNode =>
  points.every(isPlace) && <NaverMapPathOverlay coords={points} {...path} />;
