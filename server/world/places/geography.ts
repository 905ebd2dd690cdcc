import type { AddressRow, RegionRow } from "@/api/addresses";
import type { Sent } from "@/api/sent";
import { getCoordDistanceMeter, isInMultiPolygon } from "@/utils/geometry";

/** A position as the service writes it. */
export type Position = { lat: number; lng: number };

export const distance = (from: Position, to: Position): number =>
  getCoordDistanceMeter({ latitude: from.lat, longitude: from.lng }, { latitude: to.lat, longitude: to.lng });

/** How much shorter a degree is eastwards than northwards, in the middle of Korea. */
const EASTWARDS = 0.79;

/** Within a town the earth is flat: comparing takes no real distances, and thousands of them would take long. */
export const nearest = <Thing extends Position>(things: readonly Thing[], position: Position): Thing | undefined => {
  let found: Thing | undefined;
  let shortest = Infinity;
  for (const thing of things) {
    const north = thing.lat - position.lat;
    const east = (thing.lng - position.lng) * EASTWARDS;
    const square = north * north + east * east;
    if (square < shortest) [found, shortest] = [thing, square];
  }
  return found;
};

/** A house with its address; `detail` is its lot, `building` its name if it has one. */
type AddressEntry = Sent<AddressRow> & Position & { street: string; zibun: string; building: string | null };

/** The fields of an address that places keep. */
export const addressOf = ({ lat: _lat, lng: _lng, building: _building, ...address }: AddressEntry): Sent<AddressRow> =>
  address;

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

  /** The address nearest to a position. */
  addressAt(position: Position): Sent<AddressRow> {
    return addressOf(nearest(this.addresses, position)!);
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
