import { icons } from "@/assets";
import { getCoordDistanceMeter, type Location } from "@/utils/geometry";

import type { FieldsOf } from "../model";
import { getPmCompanyLogo, hideSerialEnd } from "../operators";
import { type PmDeviceRow, toLocation } from "../records";

/** A partner kickboard as the dock-on and rental missions show it. */
export class Device {
  static fields(row: PmDeviceRow) {
    return {
      id: row.id,
      isLowBattery: row.isLowBatt ?? false,
      canDockOn: row.deruda ?? false,
      _pmServerDevice: row.pmServerDevice,
      company: row.pmCompany,
      disabled: row.activated !== true,
      /** None while somebody rides the kickboard. */
      location: row.pmServerDevice ? toLocation(row.pmServerDevice) : undefined,
      maxRewardValue: row.maxRewardValue ?? 0,
      hasGoldenChance: row.hasGoldenChance ?? false,
      /** The extra points offered for it. */
      dynamicPoint: row.dynamicPoint ?? 0,
      isReservation: row.isReservation ?? false,
      onActivity: row.onActivity ?? false,
      rewardValue: row.rewardValue ?? 0,
      targetPmId: row.targetPmId,
      spotGroup: row.spotGroup,
      rxModuleId: row.rxId,
    };
  }

  static getMedia(operator: string | undefined, hasGoldenChance = false) {
    return hasGoldenChance ? icons.GOLD_CHANCE_CIRCLE : getPmCompanyLogo(operator);
  }

  /** Its operator doesn't report it as standing free. */
  get isUsing(): boolean {
    return !this._pmServerDevice;
  }

  /** False only when the operator says so. */
  get isUsedAfterReplace(): boolean {
    return this._pmServerDevice?.usedAfterReplace !== false;
  }

  get companyEnum() {
    return this.company?.pmCompanyEnum;
  }

  get farePolicy(): string | undefined {
    return this._pmServerDevice?.fare_policy ?? undefined;
  }

  get hasRxModule(): boolean {
    return Boolean(this.rxModuleId);
  }

  get serial(): string | undefined {
    return this._pmServerDevice?.serial_number;
  }

  get maskedSerial(): string | undefined {
    return hideSerialEnd(this.serial);
  }

  /** Percent. */
  get battery(): number | undefined {
    return this._pmServerDevice?.battery_rate ?? undefined;
  }

  get media() {
    return getPmCompanyLogo(this.companyEnum);
  }

  get isParked(): boolean {
    return Boolean(this.spotGroup);
  }

  /** Metres to a position; none while nobody knows where the kickboard is. */
  getDistance(from: Location): number | undefined {
    return this.location && getCoordDistanceMeter(from, this.location);
  }
}

export interface Device extends FieldsOf<typeof Device> {}
