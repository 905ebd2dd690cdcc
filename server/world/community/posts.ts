import type { CommunitySubjectRow, HashtagRow } from "@/api/posts";
import type { MediaRow } from "@/api/media";
import type { PostLikeType } from "@/constants/enums/community";

import { newestFirst } from "../../clock";

/** The points that a post promises for its best comment. */
export type Bounty = {
  point: number;
  updatedAt: string;
  /** The end of the time for comments, and of the time in which the writer may choose one. */
  pointEndedAt: string | null;
  awardEndedAt: string | null;
  /** Why nobody gets the points. */
  reason: string | null;
  receivedPostId: number | null;
};

export const POST = 1;
export const COMMENT = 2;
export const REPLY = 3;

/** A post, a comment on one, or a reply to a comment: they differ in `depth` and in what they answer. */
export type Post = {
  id: number;
  depth: number;
  parentId: number | null;
  customerId: number;
  createdAt: string;
  body: string;
  medias: MediaRow[];
  isBlinded: boolean;
  /** A post that its writer took away; what others answered stays among their own comments. */
  isDeleted: boolean;
  reportedBy: Set<number>;
  /** One emotion of each customer. */
  emotions: Map<number, PostLikeType>;
  // Only posts have what follows.
  subjectId: number | null;
  /** The place on whose board it stands, and one that the writer has tagged. */
  spotGroupId: number | null;
  personalSpotId: number | null;
  refSpotGroupId: number | null;
  savedBy: Set<number>;
  isTopFixed: boolean;
  bounty: Bounty | null;
};

type NewPost = Pick<Post, "customerId" | "body"> & Partial<Post>;

/** The community's posts with everything that was answered to them. */
export class Posts {
  readonly subjects: CommunitySubjectRow[] = [];
  readonly hashtags: HashtagRow[] = [];
  /** The posts that the service recommends. */
  readonly suggestedIds: number[] = [];
  private readonly byId = new Map<number, Post>();
  private readonly answersByParent = new Map<number, Post[]>();

  get(id: number | null): Post | undefined {
    return id === null ? undefined : this.byId.get(id);
  }

  /** Posts, or comments with `depth` 2; the newest first. */
  all(depth = POST): Post[] {
    return [...this.byId.values()].filter((post) => post.depth === depth).sort(newestFirst);
  }

  /** The answers to an entry, the oldest first. */
  answersTo({ id }: Post): Post[] {
    return this.answersByParent.get(id) ?? [];
  }

  /** The post under which an entry stands; a post stands under itself. */
  rootOf(entry: Post): Post {
    const parent = this.get(entry.parentId);
    return parent ? this.rootOf(parent) : entry;
  }

  /** Whether one customer has reported anything that the other has written. */
  hasReported(readerId: number, writerId: number): boolean {
    return [...this.byId.values()].some(
      ({ customerId, reportedBy }) => customerId === writerId && reportedBy.has(readerId),
    );
  }

  subjectOf({ subjectId }: Post): CommunitySubjectRow | undefined {
    return this.subjects.find(({ id }) => id === subjectId);
  }

  add(id: number, fields: NewPost): Post {
    const post: Post = {
      id,
      depth: POST,
      parentId: null,
      createdAt: "",
      medias: [],
      isBlinded: false,
      isDeleted: false,
      reportedBy: new Set(),
      emotions: new Map(),
      subjectId: null,
      spotGroupId: null,
      personalSpotId: null,
      refSpotGroupId: null,
      savedBy: new Set(),
      isTopFixed: false,
      bounty: null,
      ...fields,
    };
    this.byId.set(id, post);
    if (post.parentId !== null) this.answersByParent.set(post.parentId, [...this.siblingsOf(post), post]);
    return post;
  }

  /** A comment goes with its replies. */
  remove(entry: Post) {
    if (entry.parentId === null) {
      entry.isDeleted = true;
      return;
    }
    for (const answer of this.answersTo(entry)) this.remove(answer);
    this.answersByParent.set(entry.parentId, this.siblingsOf(entry));
    this.byId.delete(entry.id);
  }

  private siblingsOf({ id, parentId }: Post): Post[] {
    return (this.answersByParent.get(parentId as number) ?? []).filter((answer) => answer.id !== id);
  }
}
