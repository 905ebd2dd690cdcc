import type { PmCompany, SlotStatus } from "@/constants";
import type { Location } from "@/utils/geometry";

/** Records of the service that models hold as they came. */

/** A stored picture with its renditions. */
export type Media = {
  id: number;
  format?: string;
  fileName?: string;
  smallFullUrl?: string;
  mediumFullUrl?: string;
  largeFullUrl?: string;
  bufferFullUrl?: string;
};

/** How places, comments and posts list their pictures; one that was taken out may leave its entry behind. */
export type MediaEntry = { id?: number; media?: Media };

export const mediaOf = (entries: readonly MediaEntry[] | undefined): Media[] =>
  (entries ?? []).flatMap(({ media }) => media ?? []);

/** A user as other users see them. */
export type CustomerRecord = { id: number; nick: string; profileMedia?: Media };

/** A neighbourhood; `regionDepth3` is its name. */
export type RegionRecord = { id: number; regionDepth1?: string; regionDepth2?: string; regionDepth3: string };

/** A partner store as coupons and neighbouring places carry it. */
export type StoreRecord = {
  id: number;
  name: string;
  thumbnailMedia?: Media;
  street?: string;
  zibun?: string;
  regionDepth1?: string;
  regionDepth2?: string;
  regionDepth3?: string;
  lat?: number;
  lng?: number;
  /** Given once the store has closed. */
  deletedAt?: string;
};

/** A partner operator of kickboards. */
export type PmCompanyRecord = { id?: number; name: string; pmCompanyEnum: PmCompany };

/** What a partner operator reports of a kickboard right now. None while somebody rides it. */
export type PmServerDevice = {
  serial_number: string;
  lat: number;
  lng: number;
  /** Percent. */
  battery_rate?: number;
  fare_policy?: string;
  scooter_status?: string;
  usedAfterReplace?: boolean;
};

/** A partner kickboard. Map answers add what the missions offer for it. */
export type PmDeviceRow = {
  id: number;
  /** The kickboard's id at its operator. */
  pmId?: string;
  isLowBatt?: boolean;
  activated?: boolean;
  /** The dock-on module fitted to the kickboard. */
  rxId?: string;
  pmCompany: PmCompanyRecord;
  pmServerDevice?: PmServerDevice;
  deruda?: boolean;
  maxRewardValue?: number;
  hasGoldenChance?: boolean;
  dynamicPoint?: number;
  isReservation?: boolean;
  onActivity?: boolean;
  rewardValue?: number;
  targetPmId?: number;
  /** The station that it stands in. */
  spotGroup?: { id: number; name?: string };
};

export type SlotRow = {
  id: number;
  slotStatus?: SlotStatus;
  /** The kickboard is charged and may be taken out. */
  shouldDockOut?: boolean;
  pmDevice?: PmDeviceRow;
};

/** The part of a station's row that holds its slots: each of its spots has a list of its own. */
export type SlotsRow = { spots?: { id?: number; spotSlots?: SlotRow[] }[] };

export type AddressRecord = { street?: string; zibun?: string };

export const toLocation = ({ lat, lng }: { lat: number; lng: number }): Location => ({
  latitude: lat,
  longitude: lng,
});
