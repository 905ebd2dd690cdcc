import "leaflet/dist/leaflet.css";

import * as Leaflet from "leaflet";
import {
  createContext,
  memo,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { createPortal } from "react-dom";
import { type ImageRequireSource, StyleSheet, View } from "react-native";

import { useEvent } from "@/hooks/useEvent";

import { config } from "../config/index.web";
import { testControls } from "../testControls.web";
import { Ground } from "./ground.web";
import { MarkersInView } from "./markersInView.web";
import type {
  CircleProps,
  Coordinates,
  MapCamera,
  MapHandle,
  MapViewProps,
  MarkerCaption,
  MarkerProps,
  PathProps,
  PolygonProps,
} from "./types";

export type { Coordinates, MapCamera, MapCameraReport, MapHandle, MarkerCaption, MarkerProps } from "./types";

type OpenMap = { map: Leaflet.Map; markers: MarkersInView };

const MapContext = createContext<OpenMap | null>(null);

const toLatLng = ({ latitude, longitude }: Coordinates) => Leaflet.latLng(latitude, longitude);
const toCoordinates = ({ lat, lng }: Leaflet.LatLng): Coordinates => ({ latitude: lat, longitude: lng });

/** The bundler gives a picture of the browser's build as an object with its address. */
const addressOf = (image: ImageRequireSource) => (image as unknown as { uri: string }).uri;

const createMap = (element: HTMLElement, { latitude, longitude, zoom }: MapCamera, minZoom: number, maxZoom: number) => {
  const map = Leaflet.map(element, {
    center: [latitude, longitude],
    zoom,
    minZoom,
    maxZoom,
    zoomSnap: 0,
    zoomControl: false,
    attributionControl: false,
    boxZoom: false,
    // Long enough for all steps of one turn of the wheel, since none count while the map zooms.
    wheelDebounceTime: 100,
    bounceAtZoomLimits: false,
  });
  const ground = config.MAP_TILE_URL ? Leaflet.tileLayer(config.MAP_TILE_URL, { maxZoom, maxNativeZoom: 19 }) : new Ground();
  ground.addTo(map);
  return map;
};

const reportOf = (map: Leaflet.Map) => {
  const bounds = map.getBounds();
  const corners = [bounds.getSouthWest(), bounds.getNorthWest(), bounds.getNorthEast(), bounds.getSouthEast()];
  return {
    ...toCoordinates(map.getCenter()),
    zoom: map.getZoom(),
    coveringRegion: [...corners, corners[0]].map(toCoordinates),
  };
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
  onTouchStart,
  onTouchEnd,
  style,
  children,
}: MapViewProps) => {
  const element = useRef<HTMLDivElement>(null);
  const [openMap, setOpenMap] = useState<OpenMap | null>(null);
  const map = openMap?.map;
  /** What was asked of the map before it had a size; the last wish counts. */
  const pendingMove = useRef<() => void>(undefined);
  const hasSize = useRef(false);

  const move = (action: (map: Leaflet.Map) => void) => {
    if (map && hasSize.current) action(map);
    else pendingMove.current = () => move(action);
  };

  const handle: MapHandle = {
    fitBox: (southWest, northEast) =>
      move((moved) => moved.fitBounds(Leaflet.latLngBounds(toLatLng(southWest), toLatLng(northEast)), { animate: true })),
    animateTo: ({ zoom, ...point }) =>
      move((moved) => moved.setView(toLatLng(point), zoom ?? moved.getZoom(), { animate: true })),
  };
  useImperativeHandle(ref, () => handle);

  const open = useEffectEvent((container: HTMLElement) => createMap(container, initialCamera, minZoom, maxZoom));
  const startPendingMove = useEffectEvent(() => {
    pendingMove.current?.();
    pendingMove.current = undefined;
  });
  const report = useEffectEvent((moved: Leaflet.Map) => {
    const camera = reportOf(moved);
    element.current?.setAttribute("data-camera", `${camera.latitude},${camera.longitude},${camera.zoom}`);
    onCameraChange?.(camera);
  });
  const press = useEffectEvent((point: Coordinates) => onPress?.(point));

  useEffect(() => {
    if (!element.current) return;
    const container = element.current;
    const opened = open(container);
    setOpenMap({ map: opened, markers: new MarkersInView(opened) });

    let reported: { centre: Leaflet.LatLng; zoom: number } | undefined;
    const reportMovement = () => {
      if (!hasSize.current) return;
      const centre = opened.getCenter();
      const zoom = opened.getZoom();
      const hasMoved =
        !reported ||
        Math.abs(zoom - reported.zoom) > 1e-6 ||
        opened.project(centre, zoom).distanceTo(opened.project(reported.centre, zoom)) > 1;
      if (!hasMoved) return;
      reported = { centre, zoom };
      report(opened);
    };
    opened.on("moveend", reportMovement);
    opened.on("click", ({ latlng }) => press(toCoordinates(latlng)));

    const observer = new ResizeObserver(() => {
      // A screen that lies under others keeps its map, without a size.
      if (!container.clientWidth || !container.clientHeight) return;
      opened.invalidateSize({ animate: false });
      if (hasSize.current) return;
      hasSize.current = true;
      reportMovement();
      startPendingMove();
    });
    observer.observe(container);
    return () => {
      observer.disconnect();
      opened.remove();
      hasSize.current = false;
    };
  }, []);

  useEffect(() => {
    if (!map) return;
    const switchAll = (isOn: boolean, ...gestures: (Leaflet.Handler | undefined)[]) =>
      gestures.forEach((gesture) => (isOn ? gesture?.enable() : gesture?.disable()));
    switchAll(isScrollEnabled, map.dragging, map.keyboard);
    switchAll(isZoomEnabled, map.touchZoom, map.doubleClickZoom, map.scrollWheelZoom);
  }, [map, isScrollEnabled, isZoomEnabled]);

  const moveByTest = useEffectEvent((camera: MapCamera) => handle.animateTo(camera));
  useEffect(() => {
    testControls.moveMap = moveByTest;
  }, []);

  return (
    <View style={[styles.map, style]}>
      <div
        ref={element}
        role="application"
        aria-label="지도"
        style={{ position: "absolute", inset: 0 }}
        onPointerDown={onTouchStart}
        onPointerUp={onTouchEnd}
        onPointerCancel={onTouchEnd}
      />
      {openMap && <MapContext value={openMap}>{children}</MapContext>}
    </View>
  );
};

/** Adds a layer to the map around the calling component, and takes it off again. */
const useLayer = (create: () => Leaflet.Layer, key: string) => {
  const map = use(MapContext)?.map;
  const createNow = useEffectEvent(create);
  useEffect(() => {
    if (!map) return;
    const layer = createNow().addTo(map);
    return () => void layer.remove();
  }, [map, key]);
};

const TIP = { x: 0.5, y: 1 };
/** Further than a marker can lie behind another by its place alone. */
const STACKING_STEP = 10_000;

/** A new function for the press, as callers give with each drawing, doesn't draw the marker anew. */
export const Marker = ({ onPress, ...marker }: MarkerProps) => {
  const press = useEvent(() => onPress?.());
  return <PlacedMarker {...marker} onPress={onPress && press} />;
};

const isSame = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other)) return true;
  if (typeof one !== "object" || typeof other !== "object" || !one || !other) return false;
  const entries = Object.entries(one);
  const others = new Map(Object.entries(other));
  return entries.length === others.size && entries.every(([name, value]) => isSame(value, others.get(name)));
};

const PlacedMarker = memo(function PlacedMarker({
  latitude,
  longitude,
  image,
  width,
  height,
  anchor = TIP,
  zIndex = 0,
  caption,
  label = caption?.text,
  onPress,
}: MarkerProps) {
  const markers = use(MapContext)?.markers;
  const [holder] = useState(() => document.createElement("div"));
  const placed = useRef<Leaflet.Marker>(null);
  const place = useEffectEvent(() => Leaflet.latLng(latitude, longitude));

  useEffect(() => {
    const icon = Leaflet.divIcon({ html: holder, iconSize: [0, 0], className: "" });
    const marker = Leaflet.marker(place(), { icon, interactive: Boolean(onPress), keyboard: false });
    if (onPress) marker.on("click", onPress);
    placed.current = marker;
    markers?.add(marker);
    return () => markers?.remove(marker);
  }, [markers, holder, onPress]);

  useEffect(() => {
    if (placed.current) markers?.update(placed.current.setLatLng([latitude, longitude]));
  }, [markers, latitude, longitude]);

  useEffect(() => void placed.current?.setZIndexOffset(zIndex * STACKING_STEP), [zIndex, onPress]);

  const contents = (
    <>
      <img src={addressOf(image)} alt="" draggable={false} style={{ width, height, display: "block" }} />
      {caption && <Caption {...caption} />}
    </>
  );
  const box = { position: "absolute", left: -anchor.x * width, top: -anchor.y * height, width, height } as const;
  return createPortal(
    onPress ? (
      <button type="button" aria-label={label} style={{ ...box, ...button }}>
        {contents}
      </button>
    ) : (
      <div role="img" aria-label={label} aria-hidden={!label} style={box}>
        {contents}
      </div>
    ),
    holder,
  );
}, isSame);

const button = { padding: 0, border: 0, background: "none", cursor: "pointer" } as const;

const Caption = ({ text, textSize = 12, color = "#000000", haloColor = "#FFFFFF", offset = 0 }: MarkerCaption) => (
  <span
    aria-hidden
    style={{
      position: "absolute",
      left: "50%",
      top: `calc(100% + ${offset}px)`,
      transform: "translateX(-50%)",
      whiteSpace: "pre",
      textAlign: "center",
      font: `${textSize}px/1.25 "SpoqaHanSansNeo-Medium", sans-serif`,
      color,
      WebkitTextStroke: `3px ${haloColor}`,
      paintOrder: "stroke",
    }}
  >
    {text}
  </span>
);

const filled = (color: string) => ({ stroke: false, fillColor: color, fillOpacity: 1, interactive: false });

export const Circle = ({ latitude, longitude, radius, color }: CircleProps) => {
  useLayer(
    () => Leaflet.circle([latitude, longitude], { radius, ...filled(color) }),
    [latitude, longitude, radius, color].join(),
  );
  return null;
};

export const Polygon = ({ points, holes = [], color }: PolygonProps) => {
  useLayer(
    () => Leaflet.polygon([points, ...holes].map((ring) => ring.map(toLatLng)), filled(color)),
    JSON.stringify([points, holes, color]),
  );
  return null;
};

export const Path = (path: PathProps) => {
  useLayer(() => (path.patternImage ? new PicturePath(path) : linePath(path)), JSON.stringify(path));
  return null;
};

const linePath = ({ points, width, color = "#000000", outlineWidth = 0, outlineColor }: PathProps) => {
  const places = points.map(toLatLng);
  return Leaflet.layerGroup([
    Leaflet.polyline(places, { color: outlineColor, weight: width + 2 * outlineWidth, interactive: false }),
    Leaflet.polyline(places, { color, weight: width, interactive: false }),
  ]);
};

/** A line made of one picture, again and again. */
class PicturePath extends Leaflet.LayerGroup {
  constructor(private readonly path: PathProps) {
    super();
  }

  override onAdd(map: Leaflet.Map) {
    super.onAdd(map);
    map.on("moveend", this.lay, this);
    this.lay();
    return this;
  }

  override onRemove(map: Leaflet.Map) {
    map.off("moveend", this.lay, this);
    super.onRemove(map);
    return this;
  }

  /** Lays the pictures where the map shows the line now. */
  private lay() {
    const { points, width, patternImage, patternInterval = width } = this.path;
    if (!patternImage) return;
    this.clearLayers();
    const shown = this._map.getPixelBounds();
    const icon = Leaflet.icon({ iconUrl: addressOf(patternImage), iconSize: [width, width] });
    const corners = points.map((point) => this._map.project(toLatLng(point)));
    let ahead = 0;
    for (let index = 1; index < corners.length; index++) {
      const from = corners[index - 1];
      const way = corners[index].subtract(from);
      const length = from.distanceTo(corners[index]);
      for (; ahead < length; ahead += patternInterval) {
        const point = from.add(way.multiplyBy(ahead / length));
        if (!shown.contains(point)) continue;
        this.addLayer(Leaflet.marker(this._map.unproject(point), { icon, interactive: false, keyboard: false }));
      }
      ahead -= length;
    }
  }
}

const styles = StyleSheet.create({ map: { overflow: "hidden", minHeight: 1 } });
