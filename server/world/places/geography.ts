import type { AddressRow, RegionRow } from "@/api/addresses";
import { getCoordDistanceMeter, isInMultiPolygon } from "@/utils/geometry";

/** A position as the service writes it. */
export type Position = { lat: number; lng: number };

export const distance = (from: Position, to: Position): number =>
  getCoordDistanceMeter({ latitude: from.lat, longitude: from.lng }, { latitude: to.lat, longitude: to.lng });

export const nearest = <Thing extends Position>(things: readonly Thing[], position: Position): Thing | undefined => {
  let found: Thing | undefined;
  let shortest = Infinity;
  for (const thing of things) {
    const metres = distance(thing, position);
    if (metres < shortest) [found, shortest] = [thing, metres];
  }
  return found;
};

/** A house with its address; `detail` is its lot, `building` its name if it has one. */
export type AddressEntry = AddressRow & Position & { street: string; zibun: string; building: string | null };

/** Neighbourhoods, and the addresses in them. */
export class Geography {
  readonly regions: RegionRow[] = [];
  readonly addresses: AddressEntry[] = [];

  regionAt(position: Position): RegionRow | undefined {
    return this.regions.find(({ geoPolygon }) =>
      isInMultiPolygon({ latitude: position.lat, longitude: position.lng }, geoPolygon.coordinates),
    );
  }

  /** The regions that a circle touches. */
  regionsAround(position: Position, radius: number): RegionRow[] {
    const here = this.regionAt(position);
    const near = this.regions.filter(
      (region) =>
        region !== here &&
        region.geoPolygon.coordinates[0][0].some(([lng, lat]) => distance(position, { lat, lng }) < radius),
    );
    return here ? [here, ...near] : near;
  }

  /** The address nearest to a position, in the fields that places keep. */
  addressAt(position: Position): AddressRow {
    const { lat: _lat, lng: _lng, building: _building, ...address } = nearest(this.addresses, position)!;
    return address;
  }

  /** Addresses that hold every word of the text. */
  search(text: string): AddressEntry[] {
    const words = text.trim().split(/\s+/);
    return this.addresses.filter(({ street, zibun, building }) => {
      const written = `${street} ${zibun} ${building ?? ""}`;
      return words.every((word) => written.includes(word));
    });
  }
}
