import * as Leaflet from "leaflet";
import type { ImageRequireSource } from "react-native";

import type { MarkerCaption, MarkerProps } from "./types";

/** How far beyond the view, in views, markers are there already when the map moves. */
const MARGIN = 0.5;
/** Further than a marker can lie behind another by its place alone. */
const STACKING_STEP = 10_000;
const TIP = { x: 0.5, y: 1 };

/** The bundler gives a picture of the browser's build as an object with its address. */
export const addressOf = (image: ImageRequireSource) => (image as unknown as { uri: string }).uri;

/**
 * The markers of a map as plain elements. The map library's own are a layer of the graphics card each, and with
 * thousands of those no finger is followed; here only the markers in view and around it are in the page.
 */
export class MarkerLayer {
  private readonly markers = new Set<PlacedMarker>();
  private readonly pane: HTMLElement;
  private view: Leaflet.LatLngBounds;
  private isDragged = false;
  private isTouched = false;
  /** Gone from the map, and hidden, until no finger is on it. */
  private readonly leaving: HTMLElement[] = [];

  constructor(private readonly map: Leaflet.Map) {
    this.pane = map.getPane("markerPane")!;
    this.view = map.getBounds().pad(MARGIN);
    map.on("moveend", () => {
      this.view = map.getBounds().pad(MARGIN);
      this.markers.forEach((marker) => this.place(marker));
    });
    map.on("zoom viewreset", () => this.placeAll((position) => map.latLngToLayerPoint(position)));
    map.on("zoomanim", ({ center, zoom }) => {
      const middle = map
        .getSize()
        .divideBy(2)
        .add(map.containerPointToLayerPoint([0, 0]));
      const origin = map.project(center, zoom).subtract(middle);
      this.placeAll((position) => map.project(position, zoom).subtract(origin));
    });

    map.getContainer().addEventListener("pointerdown", () => (this.isDragged = false), { capture: true });
    map.on("dragstart", () => (this.isDragged = true));
    // A finger that is lifted from an element outside of the page is told to nobody: the map would go on dragging.
    const followFingers = ({ touches }: TouchEvent) => {
      this.isTouched = touches.length > 0;
      if (!this.isTouched) for (const element of this.leaving.splice(0)) element.remove();
    };
    for (const change of ["touchstart", "touchend", "touchcancel"] as const) {
      map.getContainer().addEventListener(change, followFingers, { capture: true, passive: true });
    }
    this.pane.addEventListener("click", (event) => {
      const pressed = [...this.markers].find(({ element }) => element.contains(event.target as Node));
      if (!pressed?.onPress) return;
      event.stopPropagation();
      if (!this.isDragged) pressed.onPress();
    });
  }

  add(props: MarkerProps): PlacedMarker {
    const marker = new PlacedMarker(props);
    this.markers.add(marker);
    this.place(marker);
    return marker;
  }

  change(marker: PlacedMarker, props: MarkerProps) {
    marker.draw(props);
    this.place(marker);
  }

  remove(marker: PlacedMarker) {
    this.markers.delete(marker);
    if (this.isTouched) {
      marker.element.style.visibility = "hidden";
      this.leaving.push(marker.element);
    } else {
      marker.element.remove();
    }
  }

  private place(marker: PlacedMarker) {
    if (!this.view.contains(marker.position)) {
      marker.element.remove();
      return;
    }
    marker.moveTo(this.map.latLngToLayerPoint(marker.position));
    if (!marker.element.isConnected) this.pane.append(marker.element);
  }

  private placeAll(pointOf: (position: Leaflet.LatLng) => Leaflet.Point) {
    this.markers.forEach((marker) => {
      if (marker.element.isConnected) marker.moveTo(pointOf(marker.position));
    });
  }
}

export class PlacedMarker {
  /** Of no size, at the marker's place. */
  readonly element = document.createElement("div");
  position = Leaflet.latLng(0, 0);
  onPress?: () => void;
  private zIndex = 0;
  private box = document.createElement("div") as HTMLElement;
  private readonly picture = document.createElement("img");
  private readonly caption = document.createElement("span");

  constructor(props: MarkerProps) {
    this.element.className = "leaflet-zoom-animated";
    this.element.style.position = "absolute";
    this.picture.alt = "";
    this.picture.draggable = false;
    this.picture.style.display = "block";
    this.caption.ariaHidden = "true";
    this.draw(props);
  }

  draw({ latitude, longitude, image, width, height, anchor = TIP, zIndex = 0, caption, label, onPress }: MarkerProps) {
    this.position = Leaflet.latLng(latitude, longitude);
    this.zIndex = zIndex;
    this.onPress = onPress;

    const tag = onPress ? "BUTTON" : "DIV";
    if (this.box.tagName !== tag || !this.box.parentElement) {
      this.box = document.createElement(tag);
      this.box.append(this.picture);
      this.element.replaceChildren(this.box);
    }
    const name = label ?? caption?.text;
    if (onPress) this.box.setAttribute("type", "button");
    else this.box.role = "img";
    this.box.ariaLabel = name ?? null;
    this.box.ariaHidden = name ? null : "true";
    const size = `width: ${width}px; height: ${height}px;`;
    const place = `position: absolute; left: ${-anchor.x * width}px; top: ${-anchor.y * height}px;`;
    this.box.style.cssText = `${place} ${size} padding: 0; border: 0; background: none; ${onPress ? "cursor: pointer;" : ""}`;

    const address = addressOf(image);
    if (this.picture.getAttribute("src") !== address) this.picture.src = address;
    this.picture.style.width = `${width}px`;
    this.picture.style.height = `${height}px`;

    if (caption) {
      this.drawCaption(caption);
      this.box.append(this.caption);
    } else {
      this.caption.remove();
    }
  }

  private drawCaption({ text, textSize = 12, color = "#000000", haloColor = "#FFFFFF", offset = 0 }: MarkerCaption) {
    this.caption.textContent = text;
    this.caption.style.cssText = `
      position: absolute; left: 50%; top: calc(100% + ${offset}px); transform: translateX(-50%);
      white-space: pre; text-align: center; font: ${textSize}px/1.25 "SpoqaHanSansNeo-Medium", sans-serif;
      color: ${color}; -webkit-text-stroke: 2px ${haloColor}; paint-order: stroke;`;
  }

  moveTo(point: Leaflet.Point) {
    const { x, y } = point.round();
    this.element.style.transform = `translate(${x}px, ${y}px)`;
    this.element.style.zIndex = String(y + this.zIndex * STACKING_STEP);
  }
}
