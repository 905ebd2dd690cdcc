import type { PmCompanyRecord, PmDeviceRow, SlotRow } from "@/models";
import type { Location } from "@/utils";

import type { ListBody } from "./page";
import { requestBody, requestList } from "./request";

/** A kickboard in a charging station's slot, with its operator's prices in won. */
export type StationKickboardRow = {
  id: number;
  pmId: string;
  rxId: string;
  battRate?: number;
  pmCompany: PmCompanyRecord & { description?: string; fee: number; feePerMin: number };
  spotSlot: (Pick<SlotRow, "id" | "slotStatus" | "shouldDockOut"> & { slotNumber: number }) | undefined;
};

type FarePolicyBody = { row: { fare_policy: string } };

/** What a ride on a xingxing kickboard costs. */
export const requestFetchXingxingFarePolicy = ({ pmId }: { pmId: string }): Promise<FarePolicyBody> =>
  requestBody({
    method: "get",
    url: `/map-elements/xingxing-scooters/${encodeURIComponent(pmId)}/fare-policy`,
  });

/** What a ride on an alpaca kickboard costs where it stands. */
export const requestFetchAlpacaFarePolicy = ({ location }: { location: Location }): Promise<FarePolicyBody> =>
  requestBody({
    method: "get",
    url: `/map-elements/alpaca-scooters/${location.latitude}/${location.longitude}/fare-policy`,
  });

/** One kickboard with what its operator reports of it. Fails with 404 for one that the service doesn't know. */
export const requestPmDeviceWithPmServerInfo = (pmId: string): Promise<ListBody<PmDeviceRow>> =>
  requestList<PmDeviceRow>("/pm-devices-with-pm-server-info", { pmId });

/** Outlines an area in which no kickboard may be parked; longitude first. */
export type NoParkingZoneRow = {
  id: number;
  geoPolygon: { type: "MultiPolygon"; coordinates: [number, number][][][] };
};

export const requestFetchNoParkingZone = async (): Promise<NoParkingZoneRow[]> =>
  (await requestList<NoParkingZoneRow>("/customers/razu/no-parking-region")).rows;

/** One kickboard as the service alone knows it. */
export const requestFetchPmDevice = (pmId: string): Promise<ListBody<PmDeviceRow>> =>
  requestList<PmDeviceRow>("/pm-devices", { pmId });

/** Lets a kickboard beep, so that it can be found. */
export const requestBeepSearch = async (id: number): Promise<void> => {
  await requestBody({ method: "post", url: `/pm-devices/${id}/beepsearch` });
};

/** Unlocks the kickboard of a dock-on that hasn't begun. */
export const requestUnlockDevice = async (activityId: number): Promise<void> => {
  await requestBody({ method: "post", url: `/customers/me/dock-spot-activities/${activityId}/unlock` });
};
