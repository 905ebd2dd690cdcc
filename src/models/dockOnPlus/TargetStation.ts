import { type PmCompany, WORKING_SPEED } from "@/constants";
import { getCoordDistanceMeter, type Location } from "@/utils/geometry";
import { formatAmount } from "@/utils/money";
import { getFormattedDistance, getFormattedTime } from "@/utils/numbers";

import { build, type FieldsOf } from "../model";
import { getMaskedSerial, getPmCompanyKoName, getPmCompanyLogo } from "../operators";
import { toLocation } from "../records";

type PmCompanyRow = { pmCompanyEnum?: PmCompany };
type PmDeviceRow = { pmId: string; pmCompany?: PmCompanyRow };
type TargetPmRow = { id: number; pmLat: number; pmLng: number; pmDevice: PmDeviceRow };
type SpotGroupRow = { id: number; name: string; lat: number; lng: number };

export type TargetStationRow = {
  id: number;
  targetPm: TargetPmRow;
  movingDistance: number;
  movingDuration: number;
  linealDistance?: number;
  linealDuration?: number;
  spotGroup: SpotGroupRow;
  /** A JSON list of `lat` and `lng`, written as text. */
  movingPaths?: string;
  rewardValue: number;
  activityLimitTime: number;
};

class TargetPmCompany {
  static fields(row: PmCompanyRow) {
    return { pmCompanyEnum: row.pmCompanyEnum };
  }

  get pmCompanyLogo() {
    return getPmCompanyLogo(this.pmCompanyEnum);
  }

  get pmCompanyName(): string {
    return getPmCompanyKoName(this.pmCompanyEnum);
  }
}

interface TargetPmCompany extends FieldsOf<typeof TargetPmCompany> {}

class TargetPmDevice {
  static fields(row: PmDeviceRow) {
    return { pmId: row.pmId, pmCompany: build(TargetPmCompany, row.pmCompany ?? {}) };
  }

  get maskedSerial(): string {
    return getMaskedSerial(this.pmCompany.pmCompanyEnum, this.pmId);
  }
}

interface TargetPmDevice extends FieldsOf<typeof TargetPmDevice> {}

/** The kickboard to be moved. */
class TargetPm {
  static fields(row: TargetPmRow) {
    return {
      id: row.id,
      pmLocation: { latitude: row.pmLat, longitude: row.pmLng },
      pmDevice: build(TargetPmDevice, row.pmDevice),
    };
  }

  /** Metres from a position, as text: to read, or to count on with. "-" without a position. */
  workingDistance(from: Location | undefined, isFormatted: boolean): string {
    if (!from) return "-";
    const meters = getCoordDistanceMeter(from, this.pmLocation);
    return isFormatted ? getFormattedDistance(meters) : String(meters);
  }

  /** Minutes on foot from a position, in the same forms. */
  workingDuration(from: Location | undefined, isFormatted: boolean): string {
    if (!from) return "-";
    const minutes = getCoordDistanceMeter(from, this.pmLocation) / WORKING_SPEED / 60;
    return isFormatted ? getFormattedTime(minutes) : String(minutes);
  }
}

interface TargetPm extends FieldsOf<typeof TargetPm> {}

class TargetSpotGroup {
  static fields(row: SpotGroupRow) {
    return { id: row.id, name: row.name, location: toLocation(row) };
  }
}

interface TargetSpotGroup extends FieldsOf<typeof TargetSpotGroup> {}

/** Nothing for a text that holds no path: the station can be reached all the same. */
const toPath = (text: string | undefined): Location[] | undefined => {
  try {
    const points = (JSON.parse(text ?? "") as { lat: number; lng: number }[]).map(toLocation);
    const isWhole = points.every(({ latitude, longitude }) => Number.isFinite(latitude) && Number.isFinite(longitude));
    return isWhole ? points : undefined;
  } catch {
    return undefined;
  }
};

/** A station to which a kickboard may be ridden, and the way there. */
export class TargetStation {
  static readonly TargetPm = TargetPm;
  static readonly SpotGroup = TargetSpotGroup;
  static readonly PmDevice = TargetPmDevice;
  static readonly PmCompany = TargetPmCompany;

  static fields(row: TargetStationRow) {
    return {
      id: row.id,
      targetPm: build(TargetPm, row.targetPm),
      /** Metres and minutes of the ride. */
      movingDistance: row.movingDistance,
      movingDuration: row.movingDuration,
      linealDistance: row.linealDistance,
      linealDuration: row.linealDuration,
      spotGroup: build(TargetSpotGroup, row.spotGroup),
      movingPaths: toPath(row.movingPaths),
      rewardValue: row.rewardValue,
      /** Minutes allowed for the ride. */
      activityLimitTime: row.activityLimitTime,
    };
  }

  /** The whole way, from the kickboard to the station. */
  get movingPathsForMap(): Location[] | undefined {
    return this.movingPaths && [this.targetPm.pmLocation, ...this.movingPaths, this.spotGroup.location];
  }

  get formattedRewardValue(): string {
    return formatAmount(this.rewardValue, "P");
  }
}

export interface TargetStation extends FieldsOf<typeof TargetStation> {}

export namespace TargetStation {
  export type TargetPm = InstanceType<typeof TargetStation.TargetPm>;
  export type SpotGroup = InstanceType<typeof TargetStation.SpotGroup>;
  export type PmDevice = InstanceType<typeof TargetStation.PmDevice>;
  export type PmCompany = InstanceType<typeof TargetStation.PmCompany>;
}
