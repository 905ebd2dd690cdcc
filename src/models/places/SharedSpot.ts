import { strings, type ValueOf } from "@/constants";

import { build, changed, type FieldsOf, toDate } from "../model";
import {
  type CustomerRecord,
  type Media,
  type MediaEntry,
  mediaOf,
  type RegionRecord,
  type StoreRecord,
} from "../records";
import { Spot, type SpotRow, SpotType } from "./Spot";
import { StoreSpot, type StoreCouponRow } from "./StoreSpot";

const Status = {
  /** Asked for by users, not yet open. */
  PENDING: "request",
  REGISTED: "visible",
  /** About to disappear for lack of check-ins. */
  EXTINCT_SOON: "extinctSoon",
  EXTINCT: "extinct",
} as const;

/** The names under which map answers list clustered spot groups. */
const Type = { STATION: "stationOnly", VIRTUAL: "virtualOnly" } as const;

export type RankerRow = {
  customerid: number;
  nick: string;
  /** Counts may come as text. */
  rnk: number | string;
  cnt: number | string;
  profileMedia?: Media;
};

export type SharedSpotRow = SpotRow & {
  spotGroupType: "stationOnly" | "virtualSpotOnly";
  status: SharedSpot.Status;
  spotGroupMedia?: Media;
  top10?: RankerRow[];
  cacheExpireDate?: string;
  cacheIssueDate?: string;
  myCheckInCnt: number;
  totalCheckInCnt: number;
  owner?: CustomerRecord;
  description?: string;
  /** 0 without a place in the ranking. */
  rnk?: number;
  mission?: { missionToDate?: string };
  rewardAvailable: boolean;
  /** The user's bookmark, when there is one. */
  spotBookMarks?: object;
  stores?: StoreRecord[];
  nearbyCouponList?: StoreCouponRow[];
  rewardStatus: Spot.RewardStatus;
  region?: RegionRecord;
};

type SharedSpotReplyRow = {
  id: number;
  createdAt: string;
  description: string;
  /** None for a user who has left. */
  customer?: CustomerRecord;
};

export type SharedSpotCommentRow = SharedSpotReplyRow & {
  totalLikeCnt: number;
  isLiked: boolean;
  region?: string;
  commentMedias?: MediaEntry[];
  childComments?: SharedSpotReplyRow[];
  spotGroup?: SharedSpotRow;
};

/** One place of the check-in ranking. */
class SharedSpotRanker {
  static fields(row: RankerRow) {
    return {
      id: row.customerid,
      nickname: row.nick,
      rank: Number(row.rnk),
      checkInCount: Number(row.cnt),
      media: row.profileMedia,
    };
  }
}

interface SharedSpotRanker extends FieldsOf<typeof SharedSpotRanker> {}

/** What comments and their replies share; a reply is nothing more. */
class SharedSpotCommentBase {
  static fields(row: SharedSpotReplyRow) {
    return {
      id: row.id,
      createdAt: toDate(row.createdAt),
      body: row.description,
      author: row.customer,
    };
  }
}

interface SharedSpotCommentBase extends FieldsOf<typeof SharedSpotCommentBase> {}

class SharedSpotComment extends SharedSpotCommentBase {
  static override fields(row: SharedSpotCommentRow) {
    return {
      ...SharedSpotCommentBase.fields(row),
      likedCount: row.totalLikeCnt,
      liked: row.isLiked,
      region: row.region,
      images: mediaOf(row.commentMedias),
      replies: build(SharedSpotCommentBase, row.childComments ?? []),
      spot: build(SharedSpot, row.spotGroup),
    };
  }

  toggleLiked(): SharedSpotComment {
    return changed<SharedSpotComment>(this, {
      liked: !this.liked,
      likedCount: this.likedCount + (this.liked ? -1 : 1),
    });
  }
}

interface SharedSpotComment extends FieldsOf<typeof SharedSpotComment> {}

/** A neighbourhood place, where everybody checks in and the most faithful visitor becomes the owner. */
export class SharedSpot extends Spot {
  static readonly Status = Status;
  static readonly Type = Type;
  static readonly Ranker = SharedSpotRanker;
  static readonly CommentBase = SharedSpotCommentBase;
  static readonly Comment = SharedSpotComment;

  static override fields(row: SharedSpotRow) {
    return {
      ...Spot.fields(row),
      spotGroupType: row.spotGroupType,
      status: row.status,
      media: row.spotGroupMedia,
      top10: build(SharedSpotRanker, row.top10 ?? []),
      cacheExpireDate: toDate(row.cacheExpireDate),
      /** The moment as of which the ranking holds. */
      cacheIssueDate: toDate(row.cacheIssueDate),
      checkInCount: row.myCheckInCnt,
      totalCheckInCount: row.totalCheckInCnt,
      owner: row.owner && { ...row.owner, nick: row.owner.nick ?? strings.EXIT_USER },
      ownerWord: row.description,
      rank: row.rnk || undefined,
      /** When the ranking's first becomes the owner. */
      rankResetAt: toDate(row.mission?.missionToDate),
      canGetBenefit: row.rewardAvailable,
      isBookmarked: Boolean(row.spotBookMarks),
      stores: row.stores ?? [],
      nearCoupons: build(StoreSpot.Coupon, row.nearbyCouponList ?? []),
      rewardStatus: row.rewardStatus,
      region: row.region,
    };
  }

  get type() {
    return SpotType.SHARED;
  }

  /** Neither one that isn't open yet nor one that has gone. */
  get isCheckInSpot(): boolean {
    return this.status !== Status.PENDING && this.status !== Status.EXTINCT;
  }

  toggleBookmarked(): SharedSpot {
    return changed<SharedSpot>(this, { isBookmarked: !this.isBookmarked });
  }
}

export interface SharedSpot extends FieldsOf<typeof SharedSpot> {}

export namespace SharedSpot {
  export type RewardStatus = Spot.RewardStatus;
  export type Status = ValueOf<typeof Status>;
  export type Type = ValueOf<typeof Type>;
  export type Ranker = SharedSpotRanker;
  export type CommentBase = SharedSpotCommentBase;
  export type Comment = SharedSpotComment;
}
