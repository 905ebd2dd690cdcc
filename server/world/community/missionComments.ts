/*
 * Keeps texts about missions and the replies to them in one flat list, where `parentId` alone
 * tells them apart: null for a text of its own, otherwise the id of the one answered.
 */
import type { MediaRow } from "@/api/media";

import { newestFirst } from "../../clock";
import { notFound } from "../refusals";

/** What a customer tells about a mission, or a reply to it. */
export type MissionComment = {
  id: number;
  parentId: number | null;
  customerId: number;
  body: string;
  medias: MediaRow[];
  createdAt: string;
  heartedBy: Set<number>;
};

export class MissionComments {
  all: MissionComment[] = [];

  find(id: number): MissionComment {
    const comment = this.all.find((candidate) => candidate.id === id);
    if (!comment) throw notFound("존재하지 않는 글입니다");
    return comment;
  }

  /** Without replies; the newest first. */
  get posts(): MissionComment[] {
    return this.all.filter(({ parentId }) => parentId === null).sort(newestFirst);
  }

  repliesTo({ id }: MissionComment): MissionComment[] {
    // In the order in which they were added, unlike `posts`, which is sorted.
    return this.all.filter(({ parentId }) => parentId === id);
  }

  remove(comment: MissionComment) {
    this.all = this.all.filter(({ id, parentId }) => id !== comment.id && parentId !== comment.id);
  }
}
