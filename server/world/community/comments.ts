import type { MediaRow } from "@/api/media";

import { newestFirst } from "../../clock";
import { notFound } from "../refusals";

/** What a comment is about. */
export type CommentTarget = { kind: "spotGroup" | "personalSpot" | "story"; id: number };

/** A comment on a shared spot or a story, or a note on one's own spot. */
export type Comment = {
  id: number;
  on: CommentTarget;
  /** The comment that a reply answers. */
  parentId: number | null;
  customerId: number;
  description: string;
  medias: MediaRow[];
  createdAt: string;
  likedBy: Set<number>;
};

export const NO_COMMENT = "존재하지 않는 댓글입니다";

export class Comments {
  all: Comment[] = [];

  find(id: number): Comment {
    const comment = this.all.find((candidate) => candidate.id === id);
    if (!comment) throw notFound(NO_COMMENT);
    return comment;
  }

  /** Without replies; the newest first. */
  about(target: CommentTarget): Comment[] {
    return this.all
      .filter(({ on, parentId }) => on.kind === target.kind && on.id === target.id && parentId === null)
      .sort(newestFirst);
  }

  remove(comment: Comment) {
    this.all = this.all.filter(({ id, parentId }) => id !== comment.id && parentId !== comment.id);
  }
}
