/*
 * Turns the service's rows for community posts into models that screens can read. Each class lists
 * its fields in a static `fields`, which `build` gets together with the row; an interface of the
 * same name gives those fields their types, and getters derive texts, addresses and picture URLs
 * from them. `Post.fields` builds the author, the places and the points along with the post, but
 * leaves the comments out: they become `ChildPost` objects on their own, each building its replies
 * in turn. Hiding a blinded comment happens in the getters, so the raw text and pictures stay in
 * underscored fields.
 */
import { type PostLikeType, postType, strings } from "@/constants";
import { now } from "@/utils/clock";
import { cutText } from "@/utils/cutText";

import { build, type FieldsOf, toDate } from "../model";
import { type CustomerRecord, type Media, type MediaEntry, mediaOf, toLocation } from "../records";
import { getFormattedMaximumCount, splitCommentBody, splitPostBody } from "./text";

type SpotGroupRow = {
  id: number;
  name: string;
  spotGroupType: "stationOnly" | "virtualSpotOnly";
  regionDepth1?: string;
  regionDepth2?: string;
  regionDepth3?: string;
  lat: number;
  lng: number;
};

export type PostRefSpotGroupRow = SpotGroupRow & {
  zibun?: string;
  street?: string;
  owner?: { id: number };
  spotGroupMedia?: Media;
};

export type PostPointRow = {
  point: number;
  updatedAt: string;
  pointEndedAt?: string;
  awardEndedAt?: string;
  /** Why nobody gets the points. */
  reason?: string;
  /** The comment that got the points. */
  receivedPostId?: number;
};

export type ChildPostRow = {
  id: number;
  createdAt: string;
  isBlindedOrReported?: boolean;
  body: string;
  /** 2 for a comment, 3 for a reply. */
  depth: number;
  likesCnt?: number;
  myLike?: { type: PostLikeType };
  /** None for an author who has left. */
  customer?: CustomerRecord;
  customerId: number;
  childPosts?: ChildPostRow[];
  postMedias?: MediaEntry[];
};

export type PostRow = {
  id: number;
  /** None for an author who has left. */
  customer?: CustomerRecord;
  customerId: number;
  createdAt: string;
  postSubject?: { id: number; title: string };
  body: string;
  postMedias?: MediaEntry[];
  depth?: number;
  postLocation?: "COMMUNITY" | "PERSONAL_SPOT" | "SHARED_SPOT" | "STATION";
  postPoint?: PostPointRow;
  spotGroup?: SpotGroupRow;
  refSpotGroup?: PostRefSpotGroupRow;
  personalSpot?: { id: number };
  myLike?: { type: PostLikeType };
  loveCnt?: number;
  funCnt?: number;
  sadCnt?: number;
  surpriseCnt?: number;
  hypeCnt?: number;
  postScrap?: object;
  regionId?: number;
  /** How the promised points stand. */
  description?: string;
};

/** The post screen's answer carries the comments beside the post. */
export type PostWithCommentsRow = PostRow & { childPosts?: ChildPostRow[] };

/**
 * Can be shorter than the entries: `mediaOf` drops entries without a picture, and a picture
 * without a large rendition adds nothing here. Three entries, one of each kind and one complete,
 * give a single URL, so an index in the result needn't fit the entries.
 */
const largeUrlsOf = (entries: readonly MediaEntry[] | undefined) =>
  mediaOf(entries).flatMap(({ largeFullUrl }) => largeFullUrl ?? []);

/** An author; one who has left keeps neither id nor picture. */
class PostCustomer {
  /**
   * Takes a partial row so that callers can pass `{}` for a missing author; the id and picture are
   * then undefined and the nick becomes `strings.EXIT_USER`. The post or comment still holds its
   * own `customerId`.
   */
  static fields(row: Partial<CustomerRecord>) {
    return { id: row.id, profileMedia: row.profileMedia, nick: row.nick ?? strings.EXIT_USER };
  }
}

/**
 * Merges with the class above, which is how getters can read fields that the class never declares.
 * What is added to `fields` gets its type through this.
 */
interface PostCustomer extends FieldsOf<typeof PostCustomer> {}

/** The place on whose board a post was written. */
class PostSpotGroup {
  static fields(row: SpotGroupRow) {
    return {
      id: row.id,
      name: row.name ?? "",
      spotGroupType: row.spotGroupType,
      regionDepth1: row.regionDepth1,
      regionDepth2: row.regionDepth2,
      regionDepth3: row.regionDepth3,
      location: toLocation(row),
    };
  }

  get spotGroupTypeString(): string {
    return this.spotGroupType === "stationOnly" ? "스테이션" : "동네스팟";
  }

  /**
   * A name of exactly 8 stays whole; one of 9 is cut and gets the dots. Length counts UTF-16
   * units.
   */
  get shortName(): string {
    return this.name.length > 8 ? `${cutText(this.name, 8)}...` : this.name;
  }
}

interface PostSpotGroup extends FieldsOf<typeof PostSpotGroup> {}

/** A place that the writer tagged. */
class PostRefSpotGroup {
  static fields(row: PostRefSpotGroupRow) {
    return {
      id: row.id,
      zibun: row.zibun ?? "",
      street: row.street ?? "",
      name: row.name ?? "",
      location: toLocation(row),
      spotGroupType: row.spotGroupType,
      owner: row.owner,
      regionDepth1: row.regionDepth1,
      regionDepth2: row.regionDepth2,
      regionDepth3: row.regionDepth3,
      spotGroupMedia: row.spotGroupMedia,
    };
  }

  get fullRegionName(): string {
    return [this.regionDepth1, this.regionDepth2, this.regionDepth3].join(" ");
  }

  /**
   * Street and zibun are "" when absent, so `||` passes on to the next. The region name joins its
   * three parts with spaces even if they are missing, which leaves two spaces and not an empty
   * text; hence the trim before the test, without which "-" would never appear.
   */
  get fullAddress(): string {
    return this.street || this.zibun || (this.fullRegionName.trim() ? this.fullRegionName : "-");
  }

  get bufferFullUrl(): string | undefined {
    return this.spotGroupMedia?.bufferFullUrl ?? undefined;
  }

  /**
   * The owner is tested first so that a place without one never belongs to a caller whose
   * `customerId` is undefined; comparing `owner?.id` alone would make the two undefined values
   * equal.
   */
  isOwner(customerId: number | undefined): boolean {
    return this.owner !== undefined && this.owner.id === customerId;
  }
}

interface PostRefSpotGroup extends FieldsOf<typeof PostRefSpotGroup> {}

/** The points that the writer promises for the best comment. */
class PostPoint {
  static fields(row: PostPointRow) {
    return {
      point: row.point,
      updatedAt: toDate(row.updatedAt),
      pointEndedAt: toDate(row.pointEndedAt),
      awardEndedAt: toDate(row.awardEndedAt),
      reason: row.reason,
      receivedPostId: row.receivedPostId,
    };
  }

  /** Decided, or past the time in which the writer may decide; that time only counts once the offer has ended. */
  get isPointClosed(): boolean {
    // Any id counts as decided, while an empty reason counts as none.
    if (this.receivedPostId !== undefined || this.reason) return true;
    // Compares with the clock at each read, so the answer can turn true without a new row. With
    // `awardEndedAt` an hour ago it is true if `pointEndedAt` is given and false if it is missing;
    // without `awardEndedAt` it is false.
    return Boolean(this.pointEndedAt && this.awardEndedAt?.isBefore(now()));
  }
}

interface PostPoint extends FieldsOf<typeof PostPoint> {}

/** A comment, or a reply to one. */
class ChildPost {
  /**
   * `_body` and `_postMedias` hold what the service sent; the getters without the underscore
   * decide what may be shown.
   */
  static fields(row: ChildPostRow) {
    return {
      id: row.id,
      createdAt: toDate(row.createdAt),
      isBlindedOrReported: row.isBlindedOrReported ?? false,
      _body: row.body,
      depth: row.depth,
      likesCnt: row.likesCnt ?? 0,
      myLike: row.myLike,
      customer: build(PostCustomer, row.customer ?? {}),
      customerId: row.customerId,
      childPosts: buildReplies(row),
      _postMedias: row.postMedias,
    };
  }

  /**
   * Any depth other than 2 counts as a reply, which also exempts it from hiding.
   */
  get type() {
    return this.depth === 2 ? postType.COMMENT : postType.REPLY;
  }

  /** A blinded reply keeps its text and pictures. */
  private get isHidden(): boolean {
    return this.isBlindedOrReported && this.type === postType.COMMENT;
  }

  get body(): string {
    return this.isHidden ? "현재 확인할 수 없는 댓글이에요." : this._body;
  }

  /**
   * The picture getters below read this and not `_postMedias`, so a hidden comment yields no
   * pictures through them either.
   */
  get postMedias(): readonly MediaEntry[] | undefined {
    return this.isHidden ? [] : this._postMedias;
  }

  get postMediasWithoutId(): Media[] {
    return mediaOf(this.postMedias);
  }

  get postMediaUrls(): string[] {
    return largeUrlsOf(this.postMedias);
  }

  /**
   * Splits the text after hiding, so a hidden comment gives the pieces of the notice. A hashtag
   * gets no mark of its own here.
   */
  get bodyWithStateArray() {
    return splitCommentBody(this.body);
  }

  /**
   * Counts direct replies only, not what may be nested below them.
   */
  get commentCount(): number {
    return this.childPosts.length;
  }

  isMine(customerId: number | undefined): boolean {
    return customerId === this.customerId;
  }
}

interface ChildPost extends FieldsOf<typeof ChildPost> {}

/**
 * Recursion ends at a row without `childPosts`, which gives an empty list. The written return type
 * is needed: `ChildPost` takes its field types from `fields`, which calls this, and inferring it
 * would go round in a circle.
 */
const buildReplies = (row: ChildPostRow): ChildPost[] => build(ChildPost, row.childPosts ?? []);

/** A community post. Its comments are built beside it. */
export class Post {
  static readonly Customer = PostCustomer;
  static readonly SpotGroup = PostSpotGroup;
  static readonly RefSpotGroup = PostRefSpotGroup;
  static readonly PostPoint = PostPoint;
  static readonly ChildPost = ChildPost;

  static fields(row: PostRow) {
    return {
      id: row.id,
      customer: build(PostCustomer, row.customer ?? {}),
      customerId: row.customerId,
      createdAt: toDate(row.createdAt),
      postSubject: row.postSubject,
      body: row.body,
      postMedias: row.postMedias,
      depth: row.depth ?? 1,
      type: postType.POST,
      postLocation: row.postLocation,
      postPoint: build(PostPoint, row.postPoint),
      spotGroup: build(PostSpotGroup, row.spotGroup),
      refSpotGroup: build(PostRefSpotGroup, row.refSpotGroup),
      personalSpot: row.personalSpot,
      myLike: row.myLike,
      loveCnt: row.loveCnt ?? 0,
      funCnt: row.funCnt ?? 0,
      sadCnt: row.sadCnt ?? 0,
      surpriseCnt: row.surpriseCnt ?? 0,
      hypeCnt: row.hypeCnt ?? 0,
      /** Given when the user has saved the post. */
      postScrap: row.postScrap,
      regionId: row.regionId,
      description: row.description,
    };
  }

  /**
   * A missing count reads "0" here, whereas `getFormattedMaximumCount` gives "" for it. 99 stays
   * "99", and the text "120" becomes "99+".
   */
  static getFormattedCount(count?: number | string): string {
    return getFormattedMaximumCount(Number(count ?? 0));
  }

  /** Comments and their replies together. */
  static getCommentCount(comments: readonly ChildPost[]): number {
    // Two comments with 3 and 0 replies make (1 + 3) + (1 + 0) = 5; an empty list makes 0.
    return comments.reduce((count, comment) => count + 1 + comment.commentCount, 0);
  }

  get postMediasWithoutId(): Media[] {
    return mediaOf(this.postMedias);
  }

  get postMediaUrls(): string[] {
    return largeUrlsOf(this.postMedias);
  }

  /**
   * Each read builds a new array. "hi #a" gives "h", "i", " " and "#a", of which only the last has
   * `isHash`.
   */
  get bodyWithStateArray() {
    return splitPostBody(this.body);
  }

  /**
   * Decided by the missing subject alone; `personalSpot` and `postLocation` have no say.
   */
  get isPersonalSpotPost(): boolean {
    return !this.postSubject;
  }
}

export interface Post extends FieldsOf<typeof Post> {}

export namespace Post {
  export type Customer = PostCustomer;
  export type SpotGroup = PostSpotGroup;
  export type RefSpotGroup = PostRefSpotGroup;
  // Goes through the static member because the bare name would mean this very alias inside the
  // namespace.
  export type PostPoint = InstanceType<typeof Post.PostPoint>;
  export type ChildPost = InstanceType<typeof Post.ChildPost>;
}
