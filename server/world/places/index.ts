import type { NoParkingZoneRow } from "@/api/devices";

import { Coupons } from "./coupons";
import { Geography } from "./geography";
import type { Kickboard, Station } from "./kickboards";
import type { PersonalSpot } from "./personalSpots";
import type { StoreReview } from "./reviews";
import type { SharedSpot } from "./sharedSpots";
import type { Store } from "./stores";

/** Everything that lies in the town, by its id. Kinds of places have ids of their own, which may be equal. */
export class Places {
  readonly geography = new Geography();
  readonly personalSpots = new Map<number, PersonalSpot>();
  /** Shared spots and stations, which the service calls by one name. */
  readonly spotGroups = new Map<number, SharedSpot | Station>();
  readonly stores = new Map<number, Store>();
  readonly coupons = new Coupons();
  readonly reviews: StoreReview[] = [];
  readonly kickboards = new Map<number, Kickboard>();
  readonly noParkingZones: NoParkingZoneRow[] = [];

  get sharedSpots(): SharedSpot[] {
    return [...this.spotGroups.values()].filter((place) => place.kind === "shared");
  }

  get stations(): Station[] {
    return [...this.spotGroups.values()].filter((place) => place.kind === "station");
  }

  sharedSpot(id: number): SharedSpot | undefined {
    const place = this.spotGroups.get(id);
    return place?.kind === "shared" ? place : undefined;
  }

  station(id: number): Station | undefined {
    const place = this.spotGroups.get(id);
    return place?.kind === "station" ? place : undefined;
  }

  kickboardBySerial(serial: string): Kickboard | undefined {
    for (const board of this.kickboards.values()) if (board.serial === serial) return board;
    return undefined;
  }
}
