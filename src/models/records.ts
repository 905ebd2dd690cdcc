import type { PmCompany, SlotStatus } from "@/constants";
import type { Location } from "@/utils/geometry";

/** Records of the service that models hold as they came. */

/** A stored picture with its renditions. */
export type Media = {
  id: number;
  format?: string | null;
  fileName?: string | null;
  smallFullUrl?: string | null;
  mediumFullUrl?: string | null;
  largeFullUrl?: string | null;
  bufferFullUrl?: string | null;
};

/** How places, comments and posts list their pictures; one that was taken out may leave its entry behind. */
export type MediaEntry = { id?: number; media?: Media | null };

export const mediaOf = (entries: readonly MediaEntry[] | null | undefined): Media[] =>
  (entries ?? []).flatMap(({ media }) => media ?? []);

/** A user as other users see them. */
export type CustomerRecord = { id: number; nick: string; profileMedia?: Media | null };

/** A neighbourhood; `regionDepth3` is its name. */
export type RegionRecord = { id: number; regionDepth1?: string; regionDepth2?: string; regionDepth3: string };

/** A partner store as coupons and neighbouring places carry it. */
export type StoreRecord = {
  id: number;
  name: string;
  thumbnailMedia?: Media | null;
  street?: string | null;
  zibun?: string | null;
  regionDepth1?: string | null;
  regionDepth2?: string | null;
  regionDepth3?: string | null;
  lat?: number;
  lng?: number;
  /** Given once the store has closed. */
  deletedAt?: string | null;
};

/** A partner operator of kickboards. */
export type PmCompanyRecord = { id?: number; name: string; pmCompanyEnum: PmCompany };

/** What a partner operator reports of a kickboard right now. None while somebody rides it. */
export type PmServerDevice = {
  serial_number: string;
  lat: number;
  lng: number;
  /** Percent. */
  battery_rate?: number | null;
  fare_policy?: string | null;
  scooter_status?: string | null;
  usedAfterReplace?: boolean | null;
};

/** A partner kickboard. Map answers add what the missions offer for it. */
export type PmDeviceRow = {
  id: number;
  /** The kickboard's id at its operator. */
  pmId?: string | null;
  isLowBatt?: boolean | null;
  activated?: boolean | null;
  /** The dock-on module fitted to the kickboard. */
  rxId?: string | null;
  pmCompany: PmCompanyRecord;
  pmServerDevice?: PmServerDevice | null;
  deruda?: boolean | null;
  maxRewardValue?: number | null;
  hasGoldenChance?: boolean | null;
  dynamicPoint?: number | null;
  isReservation?: boolean | null;
  onActivity?: boolean | null;
  rewardValue?: number | null;
  targetPmId?: number | null;
  /** The station that it stands in. */
  spotGroup?: { id: number; name?: string } | null;
};

export type SlotRow = {
  id: number;
  slotStatus?: SlotStatus | null;
  /** The kickboard is charged and may be taken out. */
  shouldDockOut?: boolean | null;
  pmDevice?: PmDeviceRow | null;
};

/** The part of a station's row that holds its slots: each of its spots has a list of its own. */
export type SlotsRow = { spots?: { id?: number; spotSlots?: SlotRow[] | null }[] | null };

export type AddressRecord = { street?: string | null; zibun?: string | null };

export const toLocation = ({ lat, lng }: { lat: number; lng: number }): Location => ({
  latitude: lat,
  longitude: lng,
});
