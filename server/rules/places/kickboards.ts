/*
 * Describes kickboards and the stations that hold them, and moves kickboards in and out of
 * stations. Where a docked kickboard stands is written down twice, in its own stationId and in the
 * kickboardId of a slot, and dock and undock change the two together. The rows read from both
 * sides: a kickboard names its station, and a station lists the kickboards in its slots. Once a
 * day returnKickboards uses the same two methods to bring back what has moved and isn't in use.
 */
import type { Sent } from "@/api/sent";
import type { PmCompany } from "@/constants";
import type { PmCompanyRecord, PmDeviceRow, StationSpotRow } from "@/models";

import { now } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import type { SpotActivity } from "../../world/missions/activities";
import type { PlusRide, Reservation } from "../../world/missions/plus";
import type { Kickboard, Slot, Station } from "../../world/places/kickboards";
import { placeFields } from "./place";

export const operators: Record<PmCompany, PmCompanyRecord & { fare: string; freeStatus: string }> = {
  xingxing: {
    id: 1,
    name: "씽씽",
    pmCompanyEnum: "xingxing",
    fare: "기본 5분 1,200원, 이후 1분당 130원",
    freeStatus: "visible",
  },
  gbike: { id: 2, name: "지쿠", pmCompanyEnum: "gbike", fare: "잠금해제 800원, 1분당 180원", freeStatus: "IDLE" },
  alpaca: {
    id: 3,
    name: "알파카",
    pmCompanyEnum: "alpaca",
    fare: "잠금해제 600원, 1분당 150원",
    freeStatus: "visible",
  },
  deer: { id: 4, name: "디어", pmCompanyEnum: "deer", fare: "잠금해제 790원, 1분당 170원", freeStatus: "visible" },
};

export const companyRecord = (company: PmCompany): PmCompanyRecord => {
  const { id, name, pmCompanyEnum } = operators[company];
  return { id, name, pmCompanyEnum };
};

/** Below this a kickboard waits for its charge. */
const LOW_BATTERY = 20;
/**
 * The bound itself counts as full: at 90 a slot advises taking the kickboard out, at 89 it
 * doesn't.
 */
const FULL_BATTERY = 90;

export const isLowOnCharge = ({ battery }: Kickboard) => battery < LOW_BATTERY;

/** All but the operator, which map answers name once for all its kickboards. */
export const operatedKickboardRow = ({ places }: World, board: Kickboard): Sent<Omit<PmDeviceRow, "pmCompany">> => {
  const { fare, freeStatus } = operators[board.company];
  // Stays undefined for a kickboard on the street, which then has no spotGroup and is deruda if it
  // is activated, not stopped and has an rxId.
  const station = board.stationId === null ? undefined : places.station(board.stationId);
  return {
    id: board.id,
    pmId: board.serial,
    isLowBatt: isLowOnCharge(board),
    activated: board.isActivated,
    rxId: board.rxId,
    deruda: board.isActivated && !board.isStopped && board.rxId !== null && !station,
    dynamicPoint: board.dynamicPoint,
    spotGroup: station ? { id: station.id, name: station.name } : null,
    pmServerDevice: board.isRidden
      ? null
      : {
          serial_number: board.serial,
          lat: board.lat,
          lng: board.lng,
          battery_rate: board.battery,
          fare_policy: fare,
          scooter_status: board.isStopped ? "MAINTENANCE" : freeStatus,
          usedAfterReplace: true,
        },
  };
};

export const kickboardRow = (world: World, board: Kickboard): Sent<PmDeviceRow> => ({
  ...operatedKickboardRow(world, board),
  pmCompany: companyRecord(board.company),
});

const slotRows = (world: World, { slots }: Station) =>
  slots.map(({ id, isDisabled, kickboardId }) => {
    const board = kickboardId === null ? undefined : world.places.kickboards.get(kickboardId);
    return {
      id,
      slotStatus: isDisabled ? ("disable" as const) : ("enable" as const),
      shouldDockOut: board !== undefined && board.battery >= FULL_BATTERY,
      pmDevice: board ? kickboardRow(world, board) : null,
    };
  });

/** A station as the map draws it. */
export const stationElement = (world: World, station: Station) => ({
  id: station.id,
  name: station.name,
  lat: station.lat,
  lng: station.lng,
  spotGroupType: "stationOnly" as const,
  spots: [{ id: station.id, spotSlots: slotRows(world, station) }],
});

export const stationRow = (
  world: World,
  station: Station,
  customer: Customer | undefined,
): Sent<StationSpotRow> & { spotGroupType: "stationOnly"; status: "visible" } => ({
  ...placeFields(station),
  spotGroupType: "stationOnly",
  status: "visible",
  spotGroupMedia: station.media,
  totalCheckInCnt: station.visits.total,
  myCheckInCnt: station.visits.of(customer?.id),
  rnk: station.visits.rankOf(customer?.id),
  region: world.places.geography.regionAt(station) ?? null,
  spots: stationElement(world, station).spots,
});

export const freeSlotsOf = ({ slots }: Station): Slot[] =>
  slots.filter(({ isDisabled, kickboardId }) => !isDisabled && kickboardId === null);

/** In degrees, some twenty metres: on the map a kickboard beside its station mustn't hide behind it. */
const BESIDE = 0.0002;

/**
 * Frees the slot and sets the kickboard down a little south of where it was: from latitude 37.5000
 * it goes to 37.4998. Without a station, or with one that doesn't hold it, only the kickboard
 * itself changes.
 */
export const undock = (board: Kickboard, station: Station | undefined, at = now()) => {
  const slot = station?.slots.find(({ kickboardId }) => kickboardId === board.id);
  if (slot) slot.kickboardId = null;
  Object.assign(board, { stationId: null, lat: board.lat - BESIDE, dockedOffAt: at.toISOString() });
};

/** Puts a kickboard into a station. Whoever finds all slots taken puts another kickboard out, as the app advises. */
export const dock = ({ places }: World, board: Kickboard, station: Station) => {
  // A free slot comes first, and after that the first slot that isn't disabled, whatever stands
  // there. With slot 1 disabled and 2 and 3 taken, the kickboard in slot 2 has to go.
  const slot = freeSlotsOf(station).at(0) ?? station.slots.find(({ isDisabled }) => !isDisabled);
  // Read before the slot is given away, since afterwards it would name the newcomer.
  const parked = places.kickboards.get(slot?.kickboardId ?? 0);
  if (parked) undock(parked, station);
  if (slot) slot.kickboardId = board.id;
  Object.assign(board, { stationId: station.id, lat: station.lat, lng: station.lng, isRidden: false });
};

/** What is under way with a kickboard, which is in one use at a time: a walk, a ride against the clock, a reservation. */
export const usesOf = ({ missions }: World, { id }: Kickboard): (SpotActivity | Reservation | PlusRide)[] => [
  ...missions.activities.filter(({ kickboardId, endAt }) => kickboardId === id && endAt === null),
  ...missions.plusUnderWay.filter(({ targetId }) => missions.plusTargets.get(targetId)?.kickboardId === id),
];

/** Overnight other people ride the kickboards on: in the morning each stands where it usually does. */
export const returnKickboards = (world: World) => {
  const { places } = world;
  // Collected into an array before anything moves, as docking and undocking change the very fields
  // that are compared. Kickboards that are ridden or in use are left where they are.
  const moved = [...places.kickboards.values()].filter((board) => {
    const { lat, lng, stationId, usual } = board;
    return (
      (stationId !== usual.stationId || lat !== usual.lat || lng !== usual.lng) &&
      !board.isRidden &&
      !usesOf(world, board).length
    );
  });
  // All leave their slots before the first is put back. Done one by one, a kickboard coming home
  // to a full station would push out what stands in the first usable slot, perhaps one that
  // belongs there.
  for (const board of moved) undock(board, places.station(board.stationId ?? 0));
  for (const board of moved) {
    const { stationId, ...position } = board.usual;
    // Overwrites the shifted latitude and the time that undock has just set. For a kickboard whose
    // usual place is on the street, this is the last step.
    Object.assign(board, { ...position, dockedOffAt: null });
    const station = places.station(stationId ?? 0);
    if (station) dock(world, board, station);
  }
};
