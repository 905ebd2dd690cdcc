import { requestTodaysSpotActivities } from "@/api";
import { pmCompanyEnum } from "@/constants";
import type { PmDeviceRow } from "@/models";

const UNKNOWN = "-";

export const getDeviceIsGbike = (device?: Partial<Pick<PmDeviceRow, "pmCompany">> | null): boolean =>
  device?.pmCompany?.pmCompanyEnum === pmCompanyEnum.GBIKE;

export const getDeviceFee = ({ pmServerDevice }: PmDeviceRow): string => pmServerDevice?.fare_policy || UNKNOWN;

/** The last characters are hidden, except for the one operator whose riders look for them. */
export const getDeviceSerial = (device: PmDeviceRow): string => {
  const { pmId } = device;
  if (pmId === undefined || pmId === null) return UNKNOWN;
  return getDeviceIsGbike(device) ? pmId : `${pmId.slice(0, -3)}***`;
};

const getDeviceBattery = ({ pmServerDevice }: PmDeviceRow): number => pmServerDevice?.battery_rate ?? 0;

export const getDeviceBatteryText = (device: PmDeviceRow): string =>
  typeof device.pmServerDevice?.battery_rate === "number" ? `${getDeviceBattery(device)}%` : UNKNOWN;

/** Whether docking this kickboard off or renting it would still earn the user points today. */
export const canGetDeviceBenefit = async ({ id }: PmDeviceRow): Promise<boolean> => {
  const { rows } = await requestTodaysSpotActivities({
    pmDeviceId: id,
    spotActivityTypes: ["DockOut", "DockOutForPmService"],
    isBenefitPaid: true,
  });
  return rows.length === 0;
};
