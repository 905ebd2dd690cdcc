import type { ReactNode, Ref } from "react";
import type { ImageRequireSource, StyleProp, ViewStyle } from "react-native";

import type { MapPadding } from "./padding";

export type Coordinates = { latitude: number; longitude: number };

/** The place in the middle of the map's free part. */
export type MapCamera = Coordinates & {
  /** May be a fraction; at 0 the world is 256 points wide, and each level doubles it. */
  zoom: number;
};

export type MapCameraReport = MapCamera & {
  /** What the whole map shows: the corners of its box, the first one again at the end. */
  coveringRegion: Coordinates[];
};

export type MapHandle = {
  /**
   * Moves smoothly until the box between the two corners just fits into the free part. The promise ends when the map has
   * come to rest and told so, also where it stood there already.
   */
  fitBox: (southWest: Coordinates, northEast: Coordinates) => Promise<void>;
  /** Moves smoothly to the point; the zoom stays unless one is given. */
  animateTo: (point: Coordinates & { zoom?: number }) => void;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  /** Where the map opens; later values change nothing. */
  initialCamera: MapCamera;
  /** What lies over the map at its edges; all that it is told to show stands in the free part between. */
  padding?: MapPadding;
  /** 7 and 21 unless given. */
  minZoom?: number;
  maxZoom?: number;
  /** Both on unless switched off. */
  isScrollEnabled?: boolean;
  isZoomEnabled?: boolean;
  /** Told once when the map has its size, and then whenever a movement has ended; never without one. */
  onCameraChange?: (camera: MapCameraReport) => void;
  /** Told again and again while the map moves. */
  onMove?: () => void;
  /** A press on the ground; one on a marker is the marker's alone. */
  onPress?: (point: Coordinates) => void;
  /** A finger comes down on the map, and leaves it. */
  onTouchStart?: () => void;
  onTouchEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The overlays below. */
  children?: ReactNode;
};

export type MarkerCaption = {
  text: string;
  /** Points; 12 unless given. */
  textSize?: number;
  color?: string;
  haloColor?: string;
  /** Points below the picture; a negative one lifts the text into it. */
  offset?: number;
};

export type MarkerProps = Coordinates & {
  image: ImageRequireSource;
  width: number;
  height: number;
  /** The picture's point that lies on the place, from its upper left corner (0, 0) to the lower right (1, 1); the tip, (0.5, 1), unless given. */
  anchor?: { x: number; y: number };
  zIndex?: number;
  caption?: MarkerCaption;
  /** What the marker is, for those who can't see it; the caption's text unless given. */
  label?: string;
  /** Shows even where it lies over other markers. */
  isForceShown?: boolean;
  onPress?: () => void;
};

export type CircleProps = Coordinates & {
  /** Metres. */
  radius: number;
  color: string;
};

export type PolygonProps = {
  points: Coordinates[];
  holes?: Coordinates[][];
  color: string;
};

export type PathProps = {
  points: Coordinates[];
  width: number;
  color?: string;
  outlineWidth?: number;
  outlineColor?: string;
  /** A picture repeated along the line, every `patternInterval` points. */
  patternImage?: ImageRequireSource;
  patternInterval?: number;
};
