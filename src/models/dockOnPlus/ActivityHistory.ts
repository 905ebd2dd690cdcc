/*
 * Models the user's mission record: the counts, the finished missions, and a reservation or ride
 * that is still going on. Entry holds what these missions have in common and derives the
 * operator's name, logo and masked serial from two stored fields. The finished and the running
 * kind each extend its table, and ActivityHistory builds them from the nested rows.
 */
import type { PmCompany } from "@/constants";

import { build, type FieldsOf, toDate } from "../model";
import { getMaskedSerial, getPmCompanyKoName, getPmCompanyLogo } from "../operators";

type EntryRow = { id: number; createdAt: string; pmId: string; pmCompanyEnum: PmCompany };

type ActivityHistoryItemRow = EntryRow & { isSuccess?: boolean };

export type OnGoingRow = EntryRow & { targetPmId: number; pmLat: number; pmLng: number };

export type ActivityHistoryRow = {
  failCnt?: number;
  successCnt?: number;
  activityList?: ActivityHistoryItemRow[];
  onGoingReservation?: OnGoingRow;
  onGoingActivity?: OnGoingRow;
};

/** What every mission of the record says of its kickboard. */
class Entry {
  static fields(row: EntryRow) {
    return {
      id: row.id,
      createdAt: toDate(row.createdAt),
      pmId: row.pmId,
      pmCompanyEnum: row.pmCompanyEnum,
    };
  }

  get pmCompanyLogo() {
    return getPmCompanyLogo(this.pmCompanyEnum);
  }

  get pmCompanyKoName(): string {
    return getPmCompanyKoName(this.pmCompanyEnum);
  }

  /**
   * Worked out at each reading from the operator and `pmId`: "PM1234" of "xingxing" reads
   * "PM1***", while "gbike" serials are shown whole.
   */
  get maskedSerial(): string {
    return getMaskedSerial(this.pmCompanyEnum, this.pmId);
  }
}

interface Entry extends FieldsOf<typeof Entry> {}

/** A finished mission. */
class ActivityHistoryItem extends Entry {
  /**
   * A row that doesn't say how the mission went counts as failed, so `successKoString` has an
   * answer for it as well.
   */
  static override fields(row: ActivityHistoryItemRow) {
    return { ...Entry.fields(row), isSuccess: row.isSuccess ?? false };
  }

  get successKoString(): string {
    return this.isSuccess ? "성공" : "실패";
  }
}

interface ActivityHistoryItem extends FieldsOf<typeof ActivityHistoryItem> {}

/** A reservation or a ride in progress. */
class OnGoing extends Entry {
  /**
   * Folds the flat `pmLat` and `pmLng` into `location`, the one form in which views read a
   * position.
   */
  static override fields(row: OnGoingRow) {
    return {
      ...Entry.fields(row),
      targetPmId: row.targetPmId,
      location: { latitude: row.pmLat, longitude: row.pmLng },
    };
  }
}

interface OnGoing extends FieldsOf<typeof OnGoing> {}

/** The user's dock-on plus record. */
export class ActivityHistory {
  static readonly Item = ActivityHistoryItem;
  static readonly OnGoing = OnGoing;

  /**
   * A missing list becomes an empty one, so callers can map over it unchecked. The counts and the
   * two running missions have no such fallback and may be undefined.
   */
  static fields(row: ActivityHistoryRow) {
    return {
      failCnt: row.failCnt,
      successCnt: row.successCnt,
      activityList: build(ActivityHistoryItem, row.activityList ?? []),
      onGoingReservation: build(OnGoing, row.onGoingReservation),
      onGoingActivity: build(OnGoing, row.onGoingActivity),
    };
  }
}

export interface ActivityHistory extends FieldsOf<typeof ActivityHistory> {}

export namespace ActivityHistory {
  export type Item = ActivityHistoryItem;
  export type OnGoing = InstanceType<typeof ActivityHistory.OnGoing>;
}
