import "leaflet/dist/leaflet.css";

import * as Leaflet from "leaflet";
import { createContext, use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { config } from "../config/index.web";
import { testControls } from "../testControls.web";
import { useEvent } from "../useEvent";
import { Ground } from "./ground.web";
import { addressOf, MarkerLayer, type PlacedMarker } from "./markerLayer.web";
import { isPlace } from "./isPlace";
import { usePadding } from "./padding";
import type {
  CircleProps,
  Coordinates,
  MapCamera,
  MapHandle,
  MapViewProps,
  MarkerProps,
  PathProps,
  PolygonProps,
} from "./types";

export type { MapCamera, MapCameraReport, MapHandle, MapViewProps, MarkerCaption, MarkerProps } from "./types";

type OpenMap = { map: Leaflet.Map; markers: MarkerLayer };

const MapContext = createContext<OpenMap | null>(null);

const toLatLng = ({ latitude, longitude }: Coordinates) => Leaflet.latLng(latitude, longitude);
const toCoordinates = ({ lat, lng }: Leaflet.LatLng): Coordinates => ({ latitude: lat, longitude: lng });

type Edges = ReturnType<typeof usePadding>;

/** What the map is asked to show, once it is known how large it is and what it shows now. */
type Wish = (map: Leaflet.Map) => MapCamera;
type Stand = { middle: Leaflet.LatLng; zoom: number };

/** The map moves by whole points. */
const isSameStand = (one: Stand, other: Stand) => {
  const pointOf = ({ middle }: Stand) => Leaflet.CRS.EPSG3857.latLngToPoint(middle, other.zoom);
  return Math.abs(one.zoom - other.zoom) <= 1e-6 && pointOf(one).distanceTo(pointOf(other)) < 2;
};

/** The place that lies so many points from the given one. */
const placeBeside = (place: Leaflet.LatLng, zoom: number, distance: Leaflet.Point) => {
  const { EPSG3857 } = Leaflet.CRS;
  return EPSG3857.pointToLatLng(EPSG3857.latLngToPoint(place, zoom).add(distance), zoom);
};
/** From the middle of the map to that of its free part. */
const toFreePart = ({ top, right, bottom, left }: Edges) => Leaflet.point((left - right) / 2, (top - bottom) / 2);

const createMap = (element: HTMLElement, center: Leaflet.LatLng, zoom: number, minZoom: number, maxZoom: number) => {
  const map = Leaflet.map(element, {
    center,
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
  const ground = config.MAP_TILE_URL
    ? Leaflet.tileLayer(config.MAP_TILE_URL, { maxZoom, maxNativeZoom: 19 })
    : new Ground();
  ground.addTo(map);
  return map;
};

const reportOf = (map: Leaflet.Map, padding: Edges) => {
  const bounds = map.getBounds();
  const corners = [bounds.getSouthWest(), bounds.getNorthWest(), bounds.getNorthEast(), bounds.getSouthEast()];
  return {
    ...toCoordinates(placeBeside(map.getCenter(), map.getZoom(), toFreePart(padding))),
    zoom: map.getZoom(),
    coveringRegion: [...corners, corners[0]].map(toCoordinates),
  };
};

/** Milliseconds that a change of the zoom takes, at most: a busy browser begins it late. */
const ZOOMING = 2000;

export const MapView = ({
  ref,
  initialCamera,
  padding: wantedPadding,
  minZoom = 7,
  maxZoom = 21,
  isScrollEnabled = true,
  isZoomEnabled = true,
  onCameraChange,
  onMove,
  onPress,
  onTouchStart,
  onTouchEnd,
  style,
  children,
}: MapViewProps) => {
  const element = useRef<HTMLDivElement>(null);
  const [openMap, setOpenMap] = useState<OpenMap | null>(null);
  const map = openMap?.map;
  const padding = usePadding(wantedPadding);
  /** Where the map's middle has to be so that the place stands in that of the free part. */
  const middleFor = (place: Coordinates, zoom: number) =>
    placeBeside(toLatLng(place), zoom, toFreePart(padding).multiplyBy(-1));
  /** What was asked of the map before it had a size, or while it zoomed and heard of nothing; the last wish counts. */
  const pendingWish = useRef<Wish>(undefined);
  const hasSize = useRef(false);
  const isZooming = useRef(false);
  const isSettingOut = useRef(false);
  const arrivals = useRef<(() => void)[]>([]);
  const reported = useRef<Stand>(undefined);

  /** As on phones it tells where it comes to rest, not what it passes by. */
  const comeToRest = useEvent((moved: Leaflet.Map) => {
    const stand = { middle: moved.getCenter(), zoom: moved.getZoom() };
    if (!reported.current || !isSameStand(reported.current, stand)) {
      reported.current = stand;
      const camera = reportOf(moved, padding);
      element.current?.setAttribute("data-camera", `${camera.latitude},${camera.longitude},${camera.zoom}`);
      onCameraChange?.(camera);
    }
    if (!pendingWish.current) for (const arrive of arrivals.current.splice(0)) arrive();
  });
  const fulfil = useEvent((wish: Wish, moved: Leaflet.Map) => {
    const wanted = wish(moved);
    const zoom = Math.min(Math.max(wanted.zoom, minZoom), maxZoom);
    const middle = middleFor(wanted, zoom);
    // That begins with the next frame; until then it would take other wishes.
    isZooming.current = zoom !== moved.getZoom();
    // Setting out ends the movement before.
    isSettingOut.current = true;
    moved.setView(middle, zoom, { animate: true });
    isSettingOut.current = false;
    if (isSameStand({ middle, zoom }, { middle: moved.getCenter(), zoom: moved.getZoom() })) comeToRest(moved);
  });
  const go = (wish: Wish) =>
    new Promise<void>((resolve) => {
      arrivals.current.push(resolve);
      if (map && hasSize.current && !isZooming.current) fulfil(wish, map);
      else pendingWish.current = wish;
    });

  const handle: MapHandle = {
    fitBox: (southWest, northEast) => {
      const box = Leaflet.latLngBounds(toLatLng(southWest), toLatLng(northEast));
      const covered = Leaflet.point(padding.left + padding.right, padding.top + padding.bottom);
      return go((moved) => ({ ...toCoordinates(box.getCenter()), zoom: moved.getBoundsZoom(box, false, covered) }));
    },
    animateTo: ({ zoom, ...point }) => {
      if (isPlace(point)) void go((moved) => ({ ...point, zoom: zoom ?? moved.getZoom() }));
    },
  };
  useImperativeHandle(ref, () => handle);

  const open = useEffectEvent((container: HTMLElement) => {
    const { zoom } = initialCamera;
    return createMap(container, middleFor(initialCamera, zoom), zoom, minZoom, maxZoom);
  });
  const getFreeMiddle = useEffectEvent((opened: Leaflet.Map) => opened.getSize().divideBy(2).add(toFreePart(padding)));
  const tellMove = useEffectEvent(() => onMove?.());
  const press = useEffectEvent((point: Coordinates) => onPress?.(point));

  useEffect(() => {
    if (!element.current) return;
    const container = element.current;
    const opened = open(container);
    // So the keys + and - keep what stands in the free part there.
    opened.setZoom = (zoom, options) => opened.setZoomAround(getFreeMiddle(opened), zoom, options);
    setOpenMap({ map: opened, markers: new MarkerLayer(opened) });

    const catchUp = () => {
      const wish = pendingWish.current;
      pendingWish.current = undefined;
      if (wish) fulfil(wish, opened);
    };
    opened.on("move", () => tellMove());
    // Told before all else of a zooming, also of one that ends at once because nothing would be seen of it.
    opened.on("zoomstart", () => void (isZooming.current = true));
    opened.on("zoomend", () => void (isZooming.current = false));
    opened.on("moveend", () => {
      if (!hasSize.current || isZooming.current || isSettingOut.current) return;
      if (pendingWish.current) catchUp();
      else comeToRest(opened);
    });
    opened.on("click", ({ latlng }) => press(toCoordinates(latlng)));

    const observer = new ResizeObserver(() => {
      // Before its first layout.
      if (!container.clientWidth || !container.clientHeight) return;
      opened.invalidateSize({ animate: false });
      if (hasSize.current) return;
      hasSize.current = true;
      comeToRest(opened);
      catchUp();
    });
    observer.observe(container);
    return () => {
      observer.disconnect();
      opened.off();
      // Else the end of a zooming that is under way would look for what is gone.
      setTimeout(() => opened.remove(), ZOOMING);
      hasSize.current = false;
      isZooming.current = false;
      reported.current = undefined;
    };
  }, [comeToRest, fulfil]);

  useEffect(() => {
    if (!map) return;
    const switchAll = (isOn: boolean, ...gestures: (Leaflet.Handler | undefined)[]) =>
      gestures.forEach((gesture) => (isOn ? gesture?.enable() : gesture?.disable()));
    switchAll(isScrollEnabled, map.dragging, map.keyboard);
    // One that stands still is a picture: the keyboard passes it by.
    map.getContainer().tabIndex = isScrollEnabled ? 0 : -1;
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

export const Marker = (marker: MarkerProps) => isPlace(marker) && <MarkerOnMap {...marker} />;

const MarkerOnMap = (props: MarkerProps) => {
  const markers = use(MapContext)?.markers;
  const placed = useRef<PlacedMarker>(undefined);
  const add = useEffectEvent((layer: MarkerLayer) => layer.add(props));
  useEffect(() => {
    if (!markers) return;
    const added = add(markers);
    placed.current = added;
    return () => markers.remove(added);
  }, [markers]);

  const drawn = useRef(props);
  useEffect(() => {
    if (placed.current && drawn.current !== props) markers?.change(placed.current, props);
    drawn.current = props;
  }, [markers, props]);
  return null;
};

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
    () =>
      Leaflet.polygon(
        [points, ...holes].map((ring) => ring.map(toLatLng)),
        { ...filled(color), smoothFactor: 0.2 },
      ),
    JSON.stringify([points, holes, color]),
  );
  return null;
};

export const Path = (path: PathProps) => path.points.every(isPlace) && <PathOnMap {...path} />;

const PathOnMap = (path: PathProps) => {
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
