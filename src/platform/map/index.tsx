import {
  type NaverMapViewRef,
  NaverMapCircleOverlay,
  NaverMapMarkerOverlay,
  NaverMapPathOverlay,
  NaverMapPolygonOverlay,
  NaverMapView,
  type Region,
} from "@mj-studio/react-native-naver-map";
import { useImperativeHandle, useRef } from "react";

import type { CircleProps, Coordinates, MapViewProps, MarkerProps, PathProps, PolygonProps } from "./types";

export type {
  Coordinates,
  MapCamera,
  MapCameraReport,
  MapHandle,
  MapViewProps,
  MarkerCaption,
  MarkerProps,
} from "./types";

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

export const MapView = ({
  ref,
  initialCamera,
  minZoom = 7,
  maxZoom = 21,
  isScrollEnabled = true,
  isZoomEnabled = true,
  onCameraChange,
  onPress,
  ...rest
}: MapViewProps) => {
  const map = useRef<NaverMapViewRef>(null);
  useImperativeHandle(ref, () => ({
    fitBox: (southWest, northEast) => map.current?.animateCameraWithTwoCoords({ coord1: southWest, coord2: northEast }),
    animateTo: (point) => map.current?.animateCameraTo(point),
  }));

  return (
    <NaverMapView
      ref={map}
      initialCamera={initialCamera}
      minZoom={minZoom}
      maxZoom={maxZoom}
      isScrollGesturesEnabled={isScrollEnabled}
      isZoomGesturesEnabled={isZoomEnabled}
      isTiltGesturesEnabled={false}
      isRotateGesturesEnabled={false}
      isShowZoomControls={false}
      isShowCompass={false}
      isUseTextureViewAndroid
      onCameraIdle={({ latitude, longitude, zoom, region }) =>
        onCameraChange?.({
          latitude,
          longitude,
          zoom: zoom ?? initialCamera.zoom,
          coveringRegion: cornersOf(region),
        })
      }
      onTapMap={({ latitude, longitude }) => onPress?.({ latitude, longitude })}
      {...rest}
    />
  );
};

/** The vendor's marker takes no name for screen readers. */
export const Marker = ({ isForceShown, onPress, label: _, ...marker }: MarkerProps) => (
  <NaverMapMarkerOverlay {...marker} isForceShowIcon={isForceShown} onTap={onPress} />
);

export const Circle = (circle: CircleProps) => <NaverMapCircleOverlay {...circle} />;

export const Polygon = ({ points, ...polygon }: PolygonProps) => <NaverMapPolygonOverlay coords={points} {...polygon} />;

export const Path = ({ points, ...path }: PathProps) => <NaverMapPathOverlay coords={points} {...path} />;
