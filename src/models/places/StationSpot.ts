/*
 * Turns a station's row into a StationSpot whose slots hold the kickboards standing in them.
 * `build` runs each class's static `fields` over its row, and the getters work only on the
 * resulting fields, which the merged interfaces type. Questions pass downwards: the station counts
 * over its slots, a slot looks at its own state and then at its Device, and the Device weighs the
 * row's `activated` flag against the operator's report in `pmServerDevice`. Colours, texts and
 * images are worked out on each read, so a change to one getter shows in the getters built on it.
 */
import { icons } from "@/assets";
import { colors, pmCompanyEnum, slotStatus } from "@/constants";

import { build, type FieldsOf } from "../model";
import { getInactivePmCompanyLogo, getPmCompanyLogo, hideSerialEnd } from "../operators";
import { type Media, type PmDeviceRow, type RegionRecord, type SlotRow, type SlotsRow, toLocation } from "../records";
import { getSpotSlotList } from "../stationSlots";
import { Spot, type SpotRow, SpotType } from "./Spot";

export type StationSpotRow = SpotRow &
  SlotsRow & {
    spotGroupMedia?: Media;
    totalCheckInCnt: number;
    myCheckInCnt: number;
    rnk?: number;
    region?: RegionRecord;
  };

/** The status under which an operator reports a kickboard as free to use. */
const freeStatus: Record<string, string> = {
  [pmCompanyEnum.GBIKE]: "IDLE",
  [pmCompanyEnum.XING]: "visible",
  [pmCompanyEnum.ALPACA]: "visible",
};

/** A kickboard that stands in a station's slot. */
export class Device {
  /**
   * `activated` must be exactly true, so a row without it counts as disabled. One zero coordinate
   * is enough to drop the location: lat 0 with lng 127 gives undefined.
   */
  static fields(row: PmDeviceRow) {
    const { pmServerDevice } = row;
    return {
      isLowBattery: row.isLowBatt ?? false,
      _pmServerDeviceSerial: row.pmId,
      _pmServerDevice: pmServerDevice,
      company: row.pmCompany,
      disabled: row.activated !== true,
      /** The dock-on module fitted to the kickboard. */
      rxModuleId: row.rxId,
      /** Operators write 0 for a position that they don't know. */
      location: pmServerDevice?.lat && pmServerDevice.lng ? toLocation(pmServerDevice) : undefined,
    };
  }

  get companyEnum(): string {
    return this.company?.pmCompanyEnum;
  }

  get farePolicy(): string | undefined {
    return this._pmServerDevice?.fare_policy || undefined;
  }

  get hasRxModule(): boolean {
    return Boolean(this.rxModuleId);
  }

  /**
   * The operator's serial number wins, and `||` lets an empty one fall through to the row's
   * `pmId`: "" with "XY9" gives "XY9".
   */
  get serial(): string | undefined {
    return this._pmServerDevice?.serial_number || this._pmServerDeviceSerial || undefined;
  }

  get maskedSerial(): string | undefined {
    return hideSerialEnd(this.serial);
  }

  /** Percent; 0 stands for an unknown charge. */
  get battery(): number | undefined {
    return this._pmServerDevice?.battery_rate || undefined;
  }

  /**
   * A company outside `freeStatus` never counts as stopped. For a listed one a missing report
   * does, since undefined differs from the free status; GBIKE reporting "visible" is stopped too,
   * because it needs "IDLE".
   */
  get isStoppedByOperator(): boolean {
    const free = freeStatus[this.companyEnum];
    return free !== undefined && this._pmServerDevice?.scooter_status !== free;
  }

  get activeImage() {
    return getPmCompanyLogo(this.companyEnum);
  }

  get inactiveImage() {
    return getInactivePmCompanyLogo(this.companyEnum);
  }

  get image() {
    return this.isStoppedByOperator || this.disabled ? this.inactiveImage : this.activeImage;
  }
}

export interface Device extends FieldsOf<typeof Device> {}

class StationSlot {
  static fields(row: SlotRow) {
    return {
      id: row.id,
      disabled: row.slotStatus === slotStatus.DISABLE,
      device: build(Device, row.pmDevice),
      /** The kickboard is charged and may be taken out. */
      _shouldDockOut: row.shouldDockOut ?? false,
    };
  }

  get color(): string {
    if (this.disabled) return colors.SLOT_RED;
    if (!this.device) return colors.GRAY4;
    return this._shouldDockOut ? colors.SLOT_BLUE : colors.SLOT_GREEN;
  }

  /**
   * Comparing with false also rules out an empty slot, where `device?.disabled` is undefined.
   * Neither the charge nor the operator's stop is asked here.
   */
  get canRental(): boolean {
    return !this.disabled && this.device?.disabled === false;
  }

  get providerImage() {
    return this.disabled || !this.device ? icons.PROVIDER_NONE : this.device.image;
  }

  /**
   * Order matters: the slot's own state comes first, then emptiness, then the operator's stop, so
   * a kickboard that is both stopped and disabled shows the operator's text.
   */
  get slotDescription(): string {
    if (this.disabled) return "이 슬롯은 이용할 수 없어요";
    if (!this.device) return "이 슬롯에 킥보드를 주차해 보세요!";
    if (this.device.isStoppedByOperator) return "킥보드사에서 사용을 중지한 기기예요";
    return this.device.disabled ? "이 킥보드는 이용할 수 없어요" : "이 킥보드를 이용해 보세요";
  }

  get slotSubDescription(): string {
    if (this.disabled) return "이 슬롯은 현재 점검중이에요";
    return this.device ? "" : "이 슬롯은 현재 비어있어요";
  }
}

interface StationSlot extends FieldsOf<typeof StationSlot> {}

/** A charging station. */
export class StationSpot extends Spot {
  static readonly Slot = StationSlot;

  static override fields(row: StationSpotRow) {
    return {
      ...Spot.fields(row),
      media: row.spotGroupMedia,
      totalCheckInCount: row.totalCheckInCnt,
      myCheckInCount: row.myCheckInCnt,
      myRanking: row.rnk,
      region: row.region,
      slots: build(StationSlot, getSpotSlotList(row)),
    };
  }

  get type() {
    return SpotType.STATION;
  }

  /**
   * False for a station without slots, as `some` finds nothing in an empty list.
   */
  get isOperating(): boolean {
    return this.slots.some((slot) => !slot.disabled);
  }

  get countOfUseableKickboard(): number {
    return this.slots.filter((slot) => slot.canRental).length;
  }

  /**
   * Disabled slots fall out of this count and of the rental count. Slots of one kickboard ready to
   * rent, two empty and one disabled give 1 to rent and 2 to park in.
   */
  get countOfParkableSlot(): number {
    return this.slots.filter((slot) => !slot.disabled && !slot.device).length;
  }
}

export interface StationSpot extends FieldsOf<typeof StationSpot> {}

export namespace StationSpot {
  export type Slot = StationSlot;
}
