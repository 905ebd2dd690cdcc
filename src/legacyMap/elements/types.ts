import type { FruitKey, PmCompanyRecord, PmDeviceRow, PmServerDevice, SlotsRow } from "@/models";
import type { Location } from "@/utils";

/** A farm of the walk around town. */
export type GoAroundSpotGroupInfo = {
  id: number;
  /** The fruits that the walk asks for. */
  requires: FruitKey[];
  /** The fruit that grows here, and how many a harvest gives. */
  fruit: FruitKey;
  fruitCount: number;
  /** The user has harvested here. */
  clear: boolean;
};

/** A shared spot or a station; the fields of its farm are there while the map shows farms alone. */
export type MapElementSpotGroup = SlotsRow &
  Partial<Omit<GoAroundSpotGroupInfo, "id">> & {
    id: number;
    name?: string;
    spotGroupType: "stationOnly" | "virtualSpotOnly";
    lat: string | number;
    lng: string | number;
    stores?: { id: number; storeType: string }[];
  };

/** The kickboards of one operator. */
export type MapElementDeviceInfo = { pmCompany: PmCompanyRecord; devices: Omit<PmDeviceRow, "pmCompany">[] };

export type MapElementDevice = Omit<PmDeviceRow, "pmCompany"> &
  Location & { pmCompany?: PmCompanyRecord; pmServerDevice: PmServerDevice };

/** Corners of what the map shows. */
export type Bounds = Location[];
