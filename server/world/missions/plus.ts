import type {
  PlusDeviceStatus,
  PlusParkingActivityType as RideStatus,
  PlusParkingReservationType as ReservationStatus,
} from "@/constants";

/** A kickboard that is wanted at one of a few stations, the recommended one first. */
export type PlusTarget = {
  id: number;
  kickboardId: number;
  stations: { id: number; stationId: number; rewardValue: number; limitMinutes: number }[];
};

export type Reservation = {
  id: number;
  customerId: number;
  targetId: number;
  stationId: number;
  status: ReservationStatus;
  createdAt: string;
  limitAt: string;
  /** Why the service has ended it. */
  reason: string | null;
};

export type PlusRide = {
  id: number;
  customerId: number;
  targetId: number;
  stationId: number;
  reservationId: number | null;
  status: RideStatus;
  deviceStatus: PlusDeviceStatus | null;
  createdAt: string;
  activeStartAt: string | null;
  limitAt: string;
  limitMinutes: number;
  isBonusTimeGranted: boolean;
  /** Null while it runs. */
  isSuccess: boolean | null;
  /** A ride whose kickboard never unlocked doesn't count. */
  hasUnlockFailed: boolean;
  rewardValue: number;
  /** Where the customer has been, the newest last. */
  trail: { lat: number; lng: number; at: string }[];
  photoMediaId: number | null;
};
