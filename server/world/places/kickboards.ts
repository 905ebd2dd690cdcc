import type { PmCompany } from "@/constants";

import type { Position } from "./geography";
import type { Place } from "./place";

/** A partner operator's kickboard. */
export type Kickboard = Position & {
  id: number;
  serial: string;
  company: PmCompany;
  battery: number;
  isActivated: boolean;
  /** Its operator has taken it out of use. */
  isStopped: boolean;
  /** Somebody rides it, so its operator reports nothing of it. */
  isRidden: boolean;
  rxId: string | null;
  /** Extra points for docking it on; 0 for the usual amount. */
  dynamicPoint: number;
  stationId: number | null;
  /** Where it stands in the morning. */
  usual: Position & { stationId: number | null };
  /** When it last left a station. */
  dockedOffAt: string | null;
};

export type Slot = { id: number; isDisabled: boolean; kickboardId: number | null };

/** A charging station. It shares its ids with the shared spots. */
export type Station = Place & { kind: "station"; slots: Slot[]; bookmarkedBy: Set<number> };
