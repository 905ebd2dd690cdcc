import { requestTodaysSpotActivities } from "@/api";
import { colors, pmCompanyEnum } from "@/constants";
import type { PmDeviceRow } from "@/models";

const UNKNOWN = "-";

export const getDeviceIsGbike = (device?: Partial<Pick<PmDeviceRow, "pmCompany">>): boolean =>
  device?.pmCompany?.pmCompanyEnum === pmCompanyEnum.GBIKE;

/** True for a kickboard with a docking module that its operator and the service both know. */
export const getDeviceIsRxDevice = ({ id, pmId, rxId }: PmDeviceRow) => id && pmId && rxId;

export const getDeviceFee = ({ pmServerDevice }: PmDeviceRow): string => pmServerDevice?.fare_policy || UNKNOWN;

/** The last characters are hidden, except for the one operator whose riders look for them. */
export const getDeviceSerial = (device: PmDeviceRow): string => {
  const { pmId } = device;
  if (pmId === undefined) return UNKNOWN;
  return getDeviceIsGbike(device) ? pmId : `${pmId.slice(0, -3)}***`;
};

export const getDeviceBattery = ({ pmServerDevice }: PmDeviceRow): number => pmServerDevice?.battery_rate ?? 0;

export const getDeviceBatteryText = (device: PmDeviceRow): string =>
  typeof device.pmServerDevice?.battery_rate === "number" ? `${getDeviceBattery(device)}%` : UNKNOWN;

export const getDeviceBatteryColor = (device: PmDeviceRow): string => {
  const battery = getDeviceBattery(device);
  if (battery > 95) return colors.SLOT_BLUE;
  return battery > 30 ? colors.SLOT_GREEN : colors.SLOT_RED;
};

/** Whether docking this kickboard off or renting it would still earn the user points today. */
export const canGetDeviceBenefit = async ({ id }: PmDeviceRow): Promise<boolean> => {
  const { rows } = await requestTodaysSpotActivities({
    pmDeviceId: id,
    spotActivityTypes: ["DockOut", "DockOutForPmService"],
    isBenefitPaid: true,
  });
  return rows.length === 0;
};
