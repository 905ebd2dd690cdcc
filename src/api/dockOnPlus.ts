import type { PlusDeviceStatus, PlusParkingActivityType, PlusParkingReservationType } from "@/constants";
import type {
  ActivityHistoryDetailRow,
  ActivityHistoryRow,
  CustomerDetail,
  PmDetailRow,
  TargetStationRow,
} from "@/models";
import { checkPropsIsValid, type Location } from "@/utils";

import { AppError } from "./AppError";
import { DEFAULT_PAGE_SIZE } from "./page";
import { requestBody, requestList } from "./request";

// A kickboard's entry in the mission is its `targetPmId`, its serial at the operator the `pmId`.

const customerPosition = ({ latitude, longitude }: Location) => ({ customerLat: latitude, customerLng: longitude });

/** Joins the mission; does nothing for whoever has joined. */
export const requestCreatePlusUser = async (): Promise<void> => {
  const url = "/rozode-vuzed-plus/customer/registApplicant";
  // Each read of the map sends it: as a deed it would call for the next one.
  await requestBody({ method: "post", url, requestBody: {}, isInPlace: true });
};

// The driving licence

export type LicenceStateRow = { isDrivingLicenseCertificated: boolean; shouldAgreeTermsList: { id: number }[] };

export const requestFetchDriversLicense = async (): Promise<LicenceStateRow> => {
  const url = "/rozode-vuzed-plus/customer/license";
  const { row } = await requestBody<{ row: LicenceStateRow }>({ method: "get", url });
  return { ...row, shouldAgreeTermsList: row.shouldAgreeTermsList ?? [] };
};

export type DriversLicense = {
  name: string;
  /** The birth date in six digits. */
  jumin: string;
  /** The four groups of the licence number. */
  lncAreaNumber: string;
  lncYearNumber: string;
  lncSerialNumber: string;
  lncNumber: string;
  pwdSerialNumber: string;
};

export const requestCreateDriversLicense = async (license: DriversLicense): Promise<void> => {
  await requestBody({ method: "post", url: "/rozode-vuzed-plus/customer/license", requestBody: license });
};

export const requestValidateDriversLicense = async (license: DriversLicense): Promise<void> => {
  await requestBody({
    method: "post",
    url: "/public-external-interface/driverlicense/validate",
    requestBody: license,
  });
};

// Kickboards and their target stations

export const requestFetchPlusPmDeviceNew = async ({
  targetPmId,
  spotGroupId,
  latitude,
  longitude,
}: Location & { targetPmId: number; spotGroupId: number }): Promise<PmDetailRow> => {
  const { row } = await requestBody<{ row: PmDetailRow }>({
    method: "get",
    url: "/rozode-vuzed-plus/pm/getPmDetailNew",
    queryParams: { targetPmId, spotGroupId, lat: latitude, lng: longitude },
  });
  return row;
};

export const requestFetchPlusPmDevice = async ({
  targetPmId,
  latitude,
  longitude,
}: Location & { targetPmId: number }): Promise<PmDetailRow> => {
  const { row } = await requestBody<{ row: PmDetailRow }>({
    method: "get",
    url: "/rozode-vuzed-plus/pm/getPmDetail",
    queryParams: { targetPmId, lat: latitude, lng: longitude },
  });
  return row;
};

/** Nobody can ride between places that aren't known. */
const isOnMap = ({ targetPm, spotGroup }: Partial<TargetStationRow>): boolean =>
  !!targetPm?.pmDevice &&
  !!spotGroup &&
  checkPropsIsValid(targetPm, ["pmLat", "pmLng"]) &&
  checkPropsIsValid(spotGroup, ["lat", "lng"]);

/** The stations to which the kickboard may be ridden, the recommended one first. */
export const requestFetchTargetStation = async (targetPmId: number): Promise<TargetStationRow[]> => {
  const { rows } = await requestList<TargetStationRow>(`/rozode-vuzed-plus/pm/getTargetStation/${targetPmId}`);
  return rows.filter(isOnMap);
};

export const requestFetchDeviceProgressStatus = async (targetPmId: number): Promise<CustomerDetail.ProgressStatus> => {
  const { row } = await requestBody<{ row: CustomerDetail.ProgressStatus }>({
    method: "get",
    url: `/rozode-vuzed-plus/pm/getProgressStatus/${targetPmId}`,
  });
  return row;
};

// Whether the customer may take part

/** Today's counts, and how far they may go. */
export type PlusCounters = {
  reservationFailCount: number;
  reservationFailLimitCount: number;
  failLimitCount: number;
  successLimitCount: number;
};

export type PlusAttendance = { isAvailableParticipate: boolean; errorCode: string | undefined; message: PlusCounters };

/** Fails with "ERROR_OVER_FAIL_COUNT" or "ERROR_OVER_SUCCESS_COUNT" once the day's limit is reached. */
export const requestCreatePlusCounting = async (targetPmId: number): Promise<PlusAttendance> => {
  const { row } = await requestBody<{ row: Omit<PlusAttendance, "message"> & { message: string } }>({
    method: "post",
    url: "/rozode-vuzed-plus/check/statusOfCustomerEventAttending",
    requestBody: { targetPmId },
    isInPlace: true,
  });
  try {
    return { ...row, message: JSON.parse(row.message) as PlusCounters };
  } catch (failure) {
    throw AppError.from(failure);
  }
};

/** Whether the scanned kickboard is the picked one; another that takes part is named by its `targetPmId`. */
export const requestCheckPlusDeviceValidate = (ids: {
  qrPmId: string;
  pickedPmId?: string;
}): Promise<{ row: { isSameDevice: boolean; targetPmId: number | undefined } }> =>
  requestBody({ method: "get", url: "/rozode-vuzed-plus/activity/validate", queryParams: ids });

/** Succeeds when the kickboard may be rented. */
export const requestCheckPlusPmServerAvailable = (pmId: string): Promise<object> =>
  requestBody({ method: "get", url: "/rozode-vuzed-plus/activity/dockOnForPmService", queryParams: { pmId } });

// The reservation

export const requestCreatePlusReservation = ({
  targetPmId,
  spotGroupId,
  ...location
}: Location & { targetPmId: number; spotGroupId: number }): Promise<object> =>
  requestBody({
    method: "post",
    url: "/rozode-vuzed-plus/reservation/registReservation",
    requestBody: { eventTargetId: targetPmId, spotGroupId, ...customerPosition(location) },
  });

/** Cancels a reservation. */
export const requestUpdatePlusReservation = (reservationId: number): Promise<object> =>
  requestBody({
    method: "post",
    url: "/rozode-vuzed-plus/reservation/cancelReservation",
    requestBody: { reservationId },
  });

// The ride

export const requestCreatePlusActivity = async ({
  targetPmId,
  ...location
}: Location & { targetPmId: number }): Promise<{ row: { activityId: number } }> => {
  const { row } = await requestBody<{ row?: { data: { activityId: number } } }>({
    method: "post",
    url: "/rozode-vuzed-plus/activity/startActivity",
    requestBody: { eventTargetId: targetPmId, ...customerPosition(location) },
  });
  if (!row) throw new AppError(new Error("The start's answer holds no activity"));
  return { row: row.data };
};

export type PlusActivityRow = {
  activityId: number;
  /** Set once the kickboard is unlocked. */
  activeStartAt: string | undefined;
  deviceStatus: PlusDeviceStatus | undefined;
  status: PlusParkingActivityType;
};

export const requestFetchPlusActivity = (activityId: number): Promise<{ row: PlusActivityRow }> =>
  requestBody({ method: "get", url: `/rozode-vuzed-plus/activity/me/${activityId}`, isBackground: true });

/** How the customer's reservation and ride stand. */
export type PlusParkingStatusRow = {
  reservationStatus: PlusParkingReservationType | undefined;
  reservationLimitAt: string | undefined;
  /** Minutes. */
  reservationLimitTime: number;
  reservationId: number | undefined;
  /** None until the ride of this reservation starts. */
  activityStatus: PlusParkingActivityType | undefined;
  activeLimitAt: string | undefined;
  /** Minutes. */
  activityLimitTime: number | undefined;
  activityId: number | undefined;
  eventTargetId: number | undefined;
  spotGroupId: number | undefined;
  isBonusTimeGranted: boolean;
  /** Why the service has ended a reservation. */
  reason: string | undefined;
};

export const requestFetchPlusParkingStatus = (): Promise<{ row: PlusParkingStatusRow }> =>
  requestBody({ method: "get", url: "/rozode-vuzed-plus/customer/checkLimitAt", isBackground: true });

/** Adds to the trail of a ride. */
export const requestCreateUserLocation = async ({
  activityId,
  location,
}: {
  activityId: number;
  location: Location;
}): Promise<void> => {
  await requestBody({
    method: "post",
    url: `/rozode-vuzed-plus/activity/${activityId}/locations`,
    requestBody: customerPosition(location),
    isBackground: true,
    isInPlace: true,
  });
};

/** The kind of area in which the kickboard stands; "NO_PARKING" where a ride may not end. */
export const requestFetchCanParking = async (pmId: string | number): Promise<{ areaType: string }> => {
  const { row } = await requestBody<{ row?: { area_type: string } }>({
    method: "get",
    url: `/rozode-vuzed-plus/activity/locationPointInfo/${encodeURIComponent(pmId)}`,
  });
  if (!row) throw new AppError(new Error("The answer holds no area"));
  return { areaType: row.area_type };
};

/** Gives a ride up. */
export const requestUpdatePlusActivity = ({
  activityId,
  latitude,
  longitude,
}: Partial<Location> & { activityId: number }): Promise<object> =>
  requestBody({
    method: "post",
    url: "/rozode-vuzed-plus/activity/stopActivity",
    requestBody: { activityId, customerLat: latitude || undefined, customerLng: longitude || undefined },
  });

export const requestCreateParkingPhoto = async (photo: { activityId: number; mediaId: number }): Promise<void> => {
  await requestBody({
    method: "post",
    url: "/rozode-vuzed-plus/activity/notifyParkingTrip",
    requestBody: photo,
  });
};

// What remains of it

/** The number of the coupon that the operator gives for a ride. */
export const requestFetchGBikeCoupon = (activityId: number): Promise<{ row: string }> =>
  requestBody({ method: "get", url: `/rozode-vuzed-plus/activity/coupon/${activityId}` });

/** Succeeds while the operator has coupons left for today. */
export const requestFetchAvailableCoupon = (): Promise<object> =>
  requestBody({ method: "get", url: "/rozode-vuzed-plus/coupon/availableCoupon" });

export const requestFetchPlusActivityHistories = async ({
  page = 1,
  pageSize = DEFAULT_PAGE_SIZE,
}: { page?: number; pageSize?: number } = {}): Promise<ActivityHistoryRow> => {
  const { row } = await requestBody<{ row: ActivityHistoryRow }>({
    method: "get",
    url: "/rozode-vuzed-plus/activity/list",
    queryParams: { page, pageSize },
  });
  return row;
};

export const requestFetchPlusOngoingActivity = async (): Promise<ActivityHistoryRow> =>
  (await requestBody<{ row: ActivityHistoryRow }>({ method: "get", url: "/rozode-vuzed-plus/activity/ongoing" })).row;

export const requestFetchPlusActivityHistory = async (id: number): Promise<ActivityHistoryDetailRow> => {
  const { row } = await requestBody<{ row: ActivityHistoryDetailRow }>({
    method: "get",
    url: `/rozode-vuzed-plus/activity/detailNew/${id}`,
  });
  return row;
};

export type PlusErrorReport = {
  targetPmId: number;
  reason: string;
  reasonDetail: string;
  mediaIds: number[];
  spotGroupId?: number;
  stationName?: string;
};

export const requestErrorReport = async (report: PlusErrorReport): Promise<void> => {
  await requestBody({
    method: "post",
    url: "/rozode-vuzed-plus/board/registBoard",
    requestBody: report,
    isInPlace: true,
  });
};
