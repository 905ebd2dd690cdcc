import type { PmCompany, ValueOf } from "@/constants";
import { formatCurrency } from "@/utils/money";

import { build, type FieldsOf } from "../model";
import { getFullAddress, getMaskedSerial, getPmCompanyKoName, getPmCompanyLogo } from "../operators";
import { type AddressRecord, type Media, type PmServerDevice, toLocation } from "../records";

const DeviceType = { NORMAL: "일반", EMERGENCY: "긴급" } as const;

/** Where the user stands in the dock-on plus mission: with one kickboard, and in the whole app. */
const ProgressStatus = {
  NORMAL: "미진행",
  ONGOING: "진행중",
  RESERVED: "예약중",
  /** Busy with another kickboard. */
  OTHER_DEVICE_ONGOING: "타 기기 진행중",
} as const;

export type NewPmDeviceDetailRow = {
  id: number;
  pmId: string;
  targetPmId: number;
  address?: AddressRecord;
  rewardValue?: number;
  pmCompanyEnum: PmCompany;
  deviceType?: PmDeviceDetail.DeviceType;
  pmServerDevice?: PmServerDevice;
};

export type PmDeviceDetailRow = NewPmDeviceDetailRow & {
  distanceToDevice?: number;
  timeToDevice?: number;
  battRate?: number;
  pmLat?: number;
  pmLng?: number;
};

export type NewSpotGroupDetailRow = {
  id: number;
  address?: AddressRecord;
  name: string;
  media?: Media;
  lat: number;
  lng: number;
  emptySlotCnt: number;
  isRecommend?: boolean;
};

export type SpotGroupDetailRow = NewSpotGroupDetailRow & {
  distanceToSpotGroup?: number;
  timeToSpotGroup?: number;
};

export type NewCustomerDetailRow = {
  address?: AddressRecord;
  progressStatus: CustomerDetail.ProgressStatus;
  limitTime?: number;
};

export type CustomerDetailRow = NewCustomerDetailRow & {
  onGoingReservation?: { id: number };
  onGoingActivity?: { id: number };
};

export type NewPmDetailRow = {
  pmDevice: NewPmDeviceDetailRow;
  spotGroup: NewSpotGroupDetailRow;
  customer: NewCustomerDetailRow;
};

export type PmDetailRow = {
  pmDevice: PmDeviceDetailRow;
  spotGroup: SpotGroupDetailRow;
  customer: CustomerDetailRow;
};

/** Whole minutes; nothing takes less than one. */
const toMinutes = (minutes: number | undefined) => Math.max(1, Math.floor(minutes ?? 1));

/** The kickboard of the mission. */
export class NewPmDeviceDetail {
  static readonly DeviceType = DeviceType;

  static fields(row: NewPmDeviceDetailRow) {
    return {
      id: row.id,
      pmId: row.pmId,
      /** The kickboard's entry in the mission, by which all its requests name it. */
      targetPmId: row.targetPmId,
      address: row.address,
      rewardValue: row.rewardValue ?? 0,
      pmCompanyEnum: row.pmCompanyEnum,
      deviceType: row.deviceType,
      pmServerDevice: row.pmServerDevice,
      /** Where its operator last saw it. */
      location: row.pmServerDevice ? toLocation(row.pmServerDevice) : undefined,
    };
  }

  get companyEnum() {
    return this.pmCompanyEnum;
  }

  get battery(): number | undefined {
    return this.pmServerDevice?.battery_rate ?? undefined;
  }

  get serial(): string | undefined {
    return this.pmServerDevice?.serial_number;
  }

  get maskedSerial(): string {
    return getMaskedSerial(this.pmCompanyEnum, this.serial || this.pmId);
  }

  get fullAddress(): string | undefined {
    return getFullAddress(this.address);
  }

  get formattedRewardValue(): string {
    return formatCurrency(this.rewardValue);
  }

  get pmCompanyLogo() {
    return getPmCompanyLogo(this.pmCompanyEnum);
  }

  get pmCompanyName(): string {
    return getPmCompanyKoName(this.pmCompanyEnum);
  }
}

export interface NewPmDeviceDetail extends FieldsOf<typeof NewPmDeviceDetail> {}

/** The same with the way to it. */
export class PmDeviceDetail extends NewPmDeviceDetail {
  static override fields(row: PmDeviceDetailRow) {
    return {
      ...NewPmDeviceDetail.fields(row),
      distanceToDevice: row.distanceToDevice,
      timeToDevice: toMinutes(row.timeToDevice),
      battRate: row.battRate,
      /** Where the service itself last knew it. */
      pmLocation: row.pmLat && row.pmLng ? { latitude: row.pmLat, longitude: row.pmLng } : undefined,
    };
  }
}

export interface PmDeviceDetail extends FieldsOf<typeof PmDeviceDetail> {}

export namespace PmDeviceDetail {
  export type DeviceType = ValueOf<typeof DeviceType>;
}

/** The station where the kickboard is to be parked. */
export class NewSpotGroupDetail {
  static fields(row: NewSpotGroupDetailRow) {
    return {
      id: row.id,
      address: row.address,
      name: row.name,
      media: row.media,
      location: toLocation(row),
      emptySlotCnt: row.emptySlotCnt,
      /** The service recommends this station for the kickboard. */
      isRecommend: row.isRecommend ?? false,
    };
  }

  get fullAddress(): string | undefined {
    return getFullAddress(this.address);
  }
}

export interface NewSpotGroupDetail extends FieldsOf<typeof NewSpotGroupDetail> {}

/** The same with the ride to it. */
export class SpotGroupDetail extends NewSpotGroupDetail {
  static override fields(row: SpotGroupDetailRow) {
    return {
      ...NewSpotGroupDetail.fields(row),
      distanceToSpotGroup: row.distanceToSpotGroup,
      timeToSpotGroup: toMinutes(row.timeToSpotGroup),
    };
  }
}

export interface SpotGroupDetail extends FieldsOf<typeof SpotGroupDetail> {}

/** The user's own part: where they are, and how they stand with this kickboard. */
export class NewCustomerDetail {
  static readonly ProgressStatus = ProgressStatus;

  static fields(row: NewCustomerDetailRow) {
    return {
      address: row.address,
      progressStatus: row.progressStatus,
      /** Minutes within which a reservation must be started. */
      limitTime: row.limitTime ?? 0,
    };
  }

  get fullAddress(): string | undefined {
    return getFullAddress(this.address);
  }
}

export interface NewCustomerDetail extends FieldsOf<typeof NewCustomerDetail> {}

/** The same with what is running. */
export class CustomerDetail extends NewCustomerDetail {
  static override fields(row: CustomerDetailRow) {
    return {
      ...NewCustomerDetail.fields(row),
      onGoingReservation: row.onGoingReservation,
      onGoingActivity: row.onGoingActivity,
    };
  }
}

export interface CustomerDetail extends FieldsOf<typeof CustomerDetail> {}

export namespace CustomerDetail {
  export type ProgressStatus = ValueOf<typeof ProgressStatus>;
}

/** A kickboard and one station for it. */
export class NewPmDetail {
  static fields(row: NewPmDetailRow) {
    return {
      pmDevice: build(NewPmDeviceDetail, row.pmDevice),
      spotGroup: build(NewSpotGroupDetail, row.spotGroup),
      customer: build(NewCustomerDetail, row.customer),
    };
  }
}

export interface NewPmDetail extends FieldsOf<typeof NewPmDetail> {}

/** The same with distances and times. */
export class PmDetail {
  static fields(row: PmDetailRow) {
    return {
      pmDevice: build(PmDeviceDetail, row.pmDevice),
      spotGroup: build(SpotGroupDetail, row.spotGroup),
      customer: build(CustomerDetail, row.customer),
    };
  }
}

export interface PmDetail extends FieldsOf<typeof PmDetail> {}
