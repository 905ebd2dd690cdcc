/*
 * Turns a store's row, and the rows of its menus, notice, coupons and reviews, into objects for
 * the store's pages. `build` applies each class's static `fields`, which renames columns and
 * parses dates, and StoreSpot builds its notice, menus and coupons as part of its own fields.
 * Reviews aren't part of a store's fields; they are built from their own rows. What a check-in
 * gives is read from the single field `rewardStatus`, while expiry and days left are measured
 * against the present time on each read.
 */
import type { ValueOf } from "@/constants";
import { now } from "@/utils/clock";

import { build, changed, daysUntil, type FieldsOf, toDate } from "../model";
import { type CustomerRecord, type Media, type MediaEntry, mediaOf } from "../records";
import { Spot, type SpotRow, SpotType } from "./Spot";

const OperationalStatus = { STAND_BY: "StandBy", NORMAL: "Normal", INACTIVATED: "Inactivated" } as const;

const CouponTarget = {
  ALL: "ALL",
  /** Only for users who have bookmarked the store. */
  ZZIM: "ZZIM",
} as const;

export type StoreMenuRow = { id: number; name: string; viewable: boolean; price: number };

type StoreNoticeRow = { id: number; noticeMedia?: Media; description: string };

export type StoreDownloadedCouponRow = {
  id: number;
  useStartedAt: string;
  useEndedAt: string;
  usedAt?: string;
  isUsed: boolean;
};

export type StoreCouponRow = {
  id: number;
  couponName: string;
  description?: string;
  couponContent: string;
  isDownloaded: boolean;
  couponTarget: StoreSpot.CouponTarget;
  downloadedCoupon?: StoreDownloadedCouponRow;
  issueEndedAt: string;
};

export type StoreSpotRow = SpotRow & {
  thumbnailMedia?: Media;
  storeMedias?: MediaEntry[];
  priceRange?: string;
  homepageUrl?: string;
  introduction?: string;
  storeNotice?: StoreNoticeRow;
  businessDayString?: string;
  dayOffString?: string;
  storeMenus?: StoreMenuRow[];
  coupons?: StoreCouponRow[];
  rewardStatus: Spot.RewardStatus;
  operationalStatus: StoreSpot.OperationalStatus;
  myBookmarkCnt?: number;
  checkInAd?: { cash: number };
};

export type StoreReviewRow = {
  id: number;
  createdAt: string;
  description: string;
  /** None for a user who has left. */
  customer?: CustomerRecord;
  comment?: string;
  commentedAt?: string;
  storeReviewMedias?: MediaEntry[];
  store?: {
    id: number;
    name: string;
    deletedAt?: string;
    operationalStatus?: StoreSpot.OperationalStatus;
  };
};

class StoreMenu {
  static fields(row: StoreMenuRow) {
    return { id: row.id, name: row.name, viewable: row.viewable, price: row.price };
  }
}

interface StoreMenu extends FieldsOf<typeof StoreMenu> {}

class StoreNotice {
  static fields(row: StoreNoticeRow) {
    return { id: row.id, media: row.noticeMedia, body: row.description };
  }
}

interface StoreNotice extends FieldsOf<typeof StoreNotice> {}

/** The signed-in user's copy of a coupon. */
class StoreDownloadedCoupon {
  static fields(row: StoreDownloadedCouponRow) {
    return {
      id: row.id,
      downloadedAt: toDate(row.useStartedAt),
      expiredAt: toDate(row.useEndedAt),
      usedAt: toDate(row.usedAt),
      isUsed: row.isUsed,
    };
  }

  /**
   * Strictly after: at the very moment of `expiredAt` the copy still counts as valid. The answer
   * changes with the clock, so don't keep it. Whether the coupon has been used plays no part.
   */
  get isExpired(): boolean {
    return now().isAfter(this.expiredAt);
  }

  /** Whole days left to use it. */
  get dday(): number {
    // Part days are cut off: an end 36 hours away gives 1.
    return daysUntil(this.expiredAt);
  }
}

interface StoreDownloadedCoupon extends FieldsOf<typeof StoreDownloadedCoupon> {}

/** A coupon as the store offers it. */
class StoreCoupon {
  /**
   * A row without `downloadedCoupon` leaves that field undefined, and `dday` relies on this to
   * tell whether the user holds a copy.
   */
  static fields(row: StoreCouponRow) {
    return {
      id: row.id,
      name: row.couponName,
      description: row.description,
      couponContent: row.couponContent,
      isDownloaded: row.isDownloaded,
      couponTarget: row.couponTarget,
      downloadedCoupon: build(StoreDownloadedCoupon, row.downloadedCoupon),
      downloadDueAt: toDate(row.issueEndedAt),
    };
  }

  /** Days left to use the user's copy, or to download one. */
  get dday(): number {
    // `??` and not `||`: a copy with 0 days left must keep its 0 instead of showing the download
    // deadline. With a copy ending in 36 hours and a download deadline in 9 days the result is 1;
    // without the copy it is 9.
    return this.downloadedCoupon?.dday ?? daysUntil(this.downloadDueAt);
  }

  /**
   * Gives a changed coupon and leaves this one alone, so the caller has to put the result in its
   * place. Only the flag turns; `downloadedCoupon`, and with it `dday`, stays as it was.
   */
  toggleDownloaded(): StoreCoupon {
    return changed<StoreCoupon>(this, { isDownloaded: !this.isDownloaded });
  }
}

interface StoreCoupon extends FieldsOf<typeof StoreCoupon> {}

/** A review, with the store owner's reply. */
class StoreReview {
  /**
   * `commentedAt` is parsed only when it is a text. A missing value or a number such as
   * 1717200000000 leaves the reply undated, while `storeOwnerReply` is taken over regardless.
   */
  static fields(row: StoreReviewRow) {
    return {
      id: row.id,
      createdAt: toDate(row.createdAt),
      body: row.description,
      author: row.customer,
      storeOwnerReply: row.comment,
      storeOwnerRepliedAt: typeof row.commentedAt === "string" ? toDate(row.commentedAt) : undefined,
      images: mediaOf(row.storeReviewMedias),
      store: row.store,
    };
  }
}

interface StoreReview extends FieldsOf<typeof StoreReview> {}

/** A partner store. */
export class StoreSpot extends Spot {
  static readonly OperationalStatus = OperationalStatus;
  static readonly CouponTarget = CouponTarget;
  static readonly Menu = StoreMenu;
  static readonly Notice = StoreNotice;
  static readonly DownloadedCoupon = StoreDownloadedCoupon;
  static readonly Coupon = StoreCoupon;
  static readonly Comment = StoreReview;

  /**
   * Missing menus and coupons become empty lists, so callers can loop without a check, but a
   * missing notice stays undefined. The bookmark arrives as a count: undefined and 0 mean not
   * bookmarked, 1 or more means bookmarked.
   */
  static override fields(row: StoreSpotRow) {
    return {
      ...Spot.fields(row),
      media: row.thumbnailMedia,
      images: mediaOf(row.storeMedias),
      price: row.priceRange,
      homepage: row.homepageUrl,
      introduction: row.introduction,
      notice: build(StoreNotice, row.storeNotice),
      /** One line for each part between line breaks. */
      businessDay: row.businessDayString,
      dayOff: row.dayOffString,
      menus: build(StoreMenu, row.storeMenus ?? []),
      coupons: build(StoreCoupon, row.coupons ?? []),
      rewardStatus: row.rewardStatus,
      operationalStatus: row.operationalStatus,
      isBookmarked: (row.myBookmarkCnt ?? 0) > 0,
      /** The paid check-in event; `cash` is what one check-in pays. */
      checkInAd: row.checkInAd,
    };
  }

  get type() {
    return SpotType.STORE;
  }

  get canGetBenefitStore(): boolean {
    return this.rewardStatus === Spot.RewardStatus.YELLOW_WITH_POINT;
  }

  /**
   * Wider than `canGetBenefitStore`: YELLOW gives something without the paid event. Both grey
   * states are out.
   */
  get canGetCheckInOrStampStore(): boolean {
    return this.canGetBenefitStore || this.rewardStatus === Spot.RewardStatus.YELLOW;
  }

  /**
   * Tells whether the event runs, not whether it still pays this user: GRAY_WITH_POINT counts here
   * but not in `canGetBenefitStore`.
   */
  get isOngoingCheckInAd(): boolean {
    return this.canGetBenefitStore || this.rewardStatus === Spot.RewardStatus.GRAY_WITH_POINT;
  }

  /** Whether the store takes part in check-ins at all. */
  get isCheckInSpot(): boolean {
    // NONE_GRAY still counts as taking part. `takesCheckIn` needs this flag as well as the status:
    // its open list holds NONE, so a store with NONE is turned away only because this is false.
    return this.rewardStatus !== Spot.RewardStatus.NONE;
  }
}

export interface StoreSpot extends FieldsOf<typeof StoreSpot> {}

/**
 * Merges with the class, so that a name such as `StoreSpot.Coupon` serves both as the class to
 * build with, from the static field, and as the type of its objects.
 */
export namespace StoreSpot {
  export type RewardStatus = Spot.RewardStatus;
  export type OperationalStatus = ValueOf<typeof OperationalStatus>;
  export type CouponTarget = ValueOf<typeof CouponTarget>;
  export type Menu = StoreMenu;
  export type Notice = StoreNotice;
  export type DownloadedCoupon = StoreDownloadedCoupon;
  export type Coupon = StoreCoupon;
  export type Comment = StoreReview;
}
