import { SPOT_CHECKIN_BOUNDARY_METER } from "@/constants";
import { getCoordDistanceMeter, type Location } from "@/utils/geometry";

import type { FieldsOf } from "../model";
import { toLocation } from "../records";

export type GoldSpot = {
  isGoldSpotEventOn: boolean;
  goldLevel: number;
  /** Check-ins of the current period, shown against `cntForGoldLevel`. The map needs neither. */
  totalCheckInCntPeriodMisstion?: number;
  cntForGoldLevel?: number;
};

export type PlaceRow = {
  id: number;
  name: string;
  lat: number;
  lng: number;
  street?: string;
  zibun?: string;
  regionDepth1?: string;
  regionDepth2?: string;
  regionDepth3?: string;
  detail?: string;
  goldSpot?: GoldSpot;
};

/** What a place has in common with its light form on the map. */
export abstract class Place {
  static fields(row: PlaceRow) {
    return {
      id: row.id,
      name: row.name ?? "",
      location: toLocation(row),
      streetAddress: row.street ?? "",
      _lotNumberAddress: row.zibun ?? "",
      _regionDepth1: row.regionDepth1,
      _regionDepth2: row.regionDepth2,
      _regionDepth3: row.regionDepth3,
      detail: row.detail,
      goldSpot: row.goldSpot ?? undefined,
    };
  }

  /** Metres to a position. */
  getDistance(from: Location): number {
    return getCoordDistanceMeter(from, this.location);
  }

  canCheckIn(from: Location): boolean {
    return this.getDistance(from) < SPOT_CHECKIN_BOUNDARY_METER;
  }
}

export interface Place extends FieldsOf<typeof Place> {}
