/*
 * Models a charging station as a list of slots, each built from its row together with the `Device`
 * standing in it; a slot row without `pmDevice` gets an undefined `device`, and the counts below
 * rely on that.
 */
import { type PmCompany, slotStatus } from "@/constants";

import { build, type FieldsOf } from "../model";
import { type SlotRow, type SlotsRow, toLocation } from "../records";
import { getSpotSlotList } from "../stationSlots";
import { Device } from "./Device";

export type StationSpotRow = SlotsRow & { id: number; lat: number; lng: number };

class StationSlot {
  static fields(row: SlotRow) {
    return {
      id: row.id,
      disabled: row.slotStatus === slotStatus.DISABLE,
      device: build(Device, row.pmDevice),
    };
  }
}

interface StationSlot extends FieldsOf<typeof StationSlot> {}

/** A charging station with its slots. */
export class StationSpot {
  static readonly Slot = StationSlot;

  static fields(row: StationSpotRow) {
    return { id: row.id, location: toLocation(row), slots: build(StationSlot, getSpotSlotList(row)) };
  }

  get countOfKickboard(): number {
    return this.slots.filter((slot) => slot.device).length;
  }

  get isOperating(): boolean {
    // `some` gives false for an empty list, so a station without slots isn't operating. A slot
    // without a `slotStatus` isn't disabled and is enough to make it so.
    return this.slots.some((slot) => !slot.disabled);
  }

  /** The kickboards of one operator, or of several. */
  getCountOfKickboardByBrand(operators: PmCompany | readonly PmCompany[]): number {
    // Lets one operator and a list take the same path: "gbike" and ["gbike"] both become
    // ["gbike"], and an empty list matches no slot.
    const wanted = [operators].flat();
    return this.slots.filter(({ device }) => device && wanted.includes(device.companyEnum)).length;
  }
}

export interface StationSpot extends FieldsOf<typeof StationSpot> {}

export namespace StationSpot {
  export type Slot = StationSlot;
}
