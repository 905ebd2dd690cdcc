import type { LatLngBounds, Map, Marker } from "leaflet";

/** How far beyond the view, in views, markers are there already when the map moves. */
const MARGIN = 0.5;

/** Keeps on the map only the markers in view and around it: thousands at once would make it slow. */
export class MarkersInView {
  private readonly markers = new Set<Marker>();
  private view: LatLngBounds;

  constructor(private readonly map: Map) {
    this.view = map.getBounds().pad(MARGIN);
    map.on("moveend", () => {
      this.view = map.getBounds().pad(MARGIN);
      this.markers.forEach((marker) => this.update(marker));
    });
  }

  add(marker: Marker) {
    this.markers.add(marker);
    this.update(marker);
  }

  remove(marker: Marker) {
    this.markers.delete(marker);
    marker.remove();
  }

  /** To be called when the marker has moved. */
  update(marker: Marker) {
    if (this.view.contains(marker.getLatLng())) marker.addTo(this.map);
    else marker.remove();
  }
}
