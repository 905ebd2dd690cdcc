import type { LicenceStateRow } from "@/api";
import type { KickboardMissionFilter, PmCompany } from "@/constants";
import type { MapElements } from "@/models";

/**
 * Riding a kickboard to a target station. `targetPmId` is the kickboard's entry in the mission, `pmId` its operator's
 * serial, `spotGroupId` the station itself.
 */
export type DockOnPlusParams = {
  AcceptDriversLicenseTerms: { driversLicense: LicenceStateRow };
  AddDriversLicense: { previous?: "AcceptDriversLicenseTerms" } | undefined;
  /** `targetStationId` is the target's own id, not its station's. */
  DockOnPlusRequiredGuide: { targetPmId: number; targetStationId?: number };
  DockOnPlusInformation: undefined;
  DockOnPlusDisable:
    | { isOverFailCount?: boolean; isOverReservationFailCount?: boolean; failLimit?: number; successLimit?: number }
    | undefined;
  DockOnPlusDisableCoupon: undefined;
  DockOnPlusResult: { isSuccess: boolean; targetPmId?: number; activityId?: number; spotGroupId?: number };
  ParkingCamera: { activityId: number };
  ErrorReport: { targetPmId: number; spotGroupId?: number };
  ErrorReportForm: { targetPmId: number; spotGroupId?: number; errorType: string };
  PlusMissionHistory: undefined;
  PlusMissionMap: { targetPmId: number };
  PlusMissionHistoryDetail: { id: number };
  PlusNoParkingZone: undefined;
  PlusNoParkingZoneGuide: { targetPmId?: number } | undefined;
  PlusPointDeductionConfirm: undefined;
  PlusLowPoints: undefined;
  DockOnPlusUnlockFailure: { targetPmId?: number } | undefined;
  RentalConfirm: { device: MapElements.Device };
  RentalGuide: { device: MapElements.Device; canGetBenefit?: boolean };
  RentalRequiredGuide: { company: PmCompany; pmId: string };
  KickboardMissionStatus: { filter?: KickboardMissionFilter } | undefined;
  GBikeCouponRegister: { activityId: number };
  GBikeCouponRegisterGuide: undefined;
};
