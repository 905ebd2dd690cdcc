import { SPOT_CHECKIN_BOUNDARY_METER } from "@/constants";
import { MapElements, takesCheckIn } from "@/models";
import { getCoordDistanceMeter, type Location } from "@/utils";

import { spotOf } from "./elements";

/** Spots nearer to one another than this, in metres, lie over each other on the map. */
const NEAR_SPOT_DISTANCE = 5;

/** The places nearer than `reach` metres, nearest first. */
const spotsWithin = (reach: number, point: Location, rows: MapElements.SpotRow[]) =>
  rows
    .map((row) => ({ row, distance: getCoordDistanceMeter(point, { latitude: row.lat, longitude: row.lng }) }))
    .filter(({ distance }) => distance < reach)
    .sort((one, other) => one.distance - other.distance)
    .flatMap(({ row }) => spotOf(row) ?? []);

/** The places that a press at the point may have meant. */
export const getNearbySpots = (point: Location, rows: MapElements.SpotRow[]) =>
  spotsWithin(NEAR_SPOT_DISTANCE, point, rows).filter(
    (spot) => !(spot instanceof MapElements.SharedSpot && spot.status === MapElements.SharedSpot.Status.PENDING),
  );

/** The places at which somebody standing at the point can check in. */
export const getCanCheckInSpots = (point: Location, rows: MapElements.SpotRow[]) =>
  spotsWithin(SPOT_CHECKIN_BOUNDARY_METER, point, rows).filter(takesCheckIn);
