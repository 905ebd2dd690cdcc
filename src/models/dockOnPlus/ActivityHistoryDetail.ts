/*
 * Models a single finished mission for its detail view: the outcome, the reward, the kickboard and
 * the stations. ActivityHistoryDetail builds the device and the stations from their nested rows,
 * and these work out address, operator and serial when they are read. Fallbacks for missing values
 * are set in `fields`, so the getters needn't check for them.
 */
import type { PmCompany } from "@/constants";
import { formatCurrency } from "@/utils/money";

import { build, type FieldsOf, toDate } from "../model";
import { getFullAddress, getMaskedSerial, getPmCompanyKoName, getPmCompanyLogo } from "../operators";
import { type AddressRecord, type Media, toLocation } from "../records";

type SpotGroupRow = {
  id: number;
  name: string;
  isRecommend?: boolean;
  lat: number;
  lng: number;
  media?: Media;
  address?: AddressRecord;
};

type DeviceRow = {
  id: number;
  pmId: string;
  pmCompanyEnum: PmCompany;
  battRate?: number;
  pmLat: number;
  pmLng: number;
  address?: AddressRecord;
};

export type ActivityHistoryDetailRow = {
  isSuccess?: boolean;
  rewardValue?: number;
  limitTime: number;
  createdAt: string;
  device: DeviceRow;
  spotGroups?: SpotGroupRow[];
};

/** A station to which the kickboard might be ridden. */
class HistorySpotGroup {
  /**
   * `toLocation` can take the whole row because a station's position is named `lat` and `lng`; the
   * device's `pmLat` and `pmLng` have to be mapped by hand.
   */
  static fields(row: SpotGroupRow) {
    return {
      id: row.id,
      name: row.name,
      isRecommend: row.isRecommend ?? false,
      location: toLocation(row),
      media: row.media,
      address: row.address,
    };
  }

  /**
   * Undefined for a station without an address, so a view must be ready to show none.
   */
  get fullAddress(): string | undefined {
    return getFullAddress(this.address);
  }
}

interface HistorySpotGroup extends FieldsOf<typeof HistorySpotGroup> {}

/**
 * The kickboard as this mission's row describes it. It repeats the operator getters of the
 * history's entries, but the name is called `pmCompanyName` here and `pmCompanyKoName` there.
 */
class HistoryDevice {
  static fields(row: DeviceRow) {
    return {
      id: row.id,
      pmId: row.pmId,
      pmCompanyEnum: row.pmCompanyEnum,
      battRate: row.battRate,
      location: { latitude: row.pmLat, longitude: row.pmLng },
      address: row.address,
    };
  }

  get fullAddress(): string | undefined {
    return getFullAddress(this.address);
  }

  get pmCompanyLogo() {
    return getPmCompanyLogo(this.pmCompanyEnum);
  }

  get pmCompanyName(): string {
    return getPmCompanyKoName(this.pmCompanyEnum);
  }

  get maskedSerial(): string {
    return getMaskedSerial(this.pmCompanyEnum, this.pmId);
  }
}

interface HistoryDevice extends FieldsOf<typeof HistoryDevice> {}

/** One finished dock-on plus mission. */
export class ActivityHistoryDetail {
  static readonly SpotGroup = HistorySpotGroup;
  static readonly Device = HistoryDevice;

  /**
   * A missing result counts as failure and a missing reward as 0; missing stations give an empty
   * list. `limitTime` and `device` are required in the row and get no fallback.
   */
  static fields(row: ActivityHistoryDetailRow) {
    return {
      isSuccess: row.isSuccess ?? false,
      rewardValue: row.rewardValue ?? 0,
      /** Minutes that were allowed for the ride. */
      limitTime: row.limitTime,
      createdAt: toDate(row.createdAt),
      device: build(HistoryDevice, row.device),
      spotGroups: build(HistorySpotGroup, row.spotGroups ?? []),
    };
  }

  get successKoString(): string {
    return this.isSuccess ? "성공" : "실패";
  }

  /**
   * Digits without a unit: 1500 reads "1,500" and a missing reward "0". TargetStation, by
   * contrast, adds a "P" to its reward.
   */
  get formattedRewardValue(): string {
    return formatCurrency(this.rewardValue);
  }
}

export interface ActivityHistoryDetail extends FieldsOf<typeof ActivityHistoryDetail> {}

export namespace ActivityHistoryDetail {
  export type SpotGroup = HistorySpotGroup;
  export type Device = HistoryDevice;
}
