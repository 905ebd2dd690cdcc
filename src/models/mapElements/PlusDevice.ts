/*
 * Turns the row of an offered kickboard into an object that knows its place, its operator's logo
 * and its distance from a position. `build` assigns what `fields` returns to a new instance, and
 * the interface merged with the class gives those fields their types, so the getters can read them
 * through `this`.
 */
import { getCoordDistanceMeter, type Location } from "@/utils/geometry";

import type { FieldsOf } from "../model";
import { getPmCompanyLogo } from "../operators";
import type { PmCompanyRecord } from "../records";

export type PlusDeviceRow = {
  id: number;
  pmLat: number;
  pmLng: number;
  pmDevice: { pmId: string; pmCompany: Pick<PmCompanyRecord, "pmCompanyEnum"> };
  maxRewardValue?: number;
  isReservation?: boolean;
  onActivity?: boolean;
  targetPmId?: number;
};

/** A kickboard offered for the dock-on plus mission. */
export class PlusDevice {
  static fields(row: PlusDeviceRow) {
    return {
      id: row.id,
      location: { latitude: row.pmLat, longitude: row.pmLng },
      pmDevice: row.pmDevice,
      maxRewardValue: row.maxRewardValue ?? 0,
      /** The user has reserved it. */
      isReservation: row.isReservation ?? false,
      /** The user's mission with it is running. */
      onActivity: row.onActivity ?? false,
      targetPmId: row.targetPmId,
    };
  }

  get companyEnum() {
    return this.pmDevice?.pmCompany?.pmCompanyEnum;
  }

  get media() {
    return getPmCompanyLogo(this.companyEnum);
  }

  /** Metres to a position. */
  getDistance(from: Location): number {
    // The row type requires both coordinates, so unlike in `Device` there is no case without a
    // distance.
    return getCoordDistanceMeter(from, this.location);
  }
}

export interface PlusDevice extends FieldsOf<typeof PlusDevice> {}
