import type { MissionCommentDraft } from "@/api/missionComments";
import type { MediaRow } from "@/api/media";
import type { MissionCommentRow } from "@/models";

import { now } from "../../clock";
import { notFound, Refusal } from "../refusals";
import type { World } from "..";
import type { Customer } from "../customers";
import { customerRecord } from "../places/sharedSpots";
import { newId } from "../ids";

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
    return this.all
      .filter(({ parentId }) => parentId === null)
      .sort((one, other) => other.createdAt.localeCompare(one.createdAt));
  }

  repliesTo({ id }: MissionComment): MissionComment[] {
    return this.all.filter(({ parentId }) => parentId === id);
  }

  remove(comment: MissionComment) {
    this.all = this.all.filter(({ id, parentId }) => id !== comment.id && parentId !== comment.id);
  }
}

export const writeMissionComment = (world: World, customer: Customer, draft: Partial<MissionCommentDraft>) => {
  const { missionComments } = world.community;
  if (!draft.body) throw new Refusal(400, "내용을 입력해 주세요.");
  missionComments.all.push({
    id: newId(),
    parentId: draft.parentMissionCommentId ? missionComments.find(draft.parentMissionCommentId).id : null,
    customerId: customer.id,
    body: draft.body,
    medias: world.media.rows(draft.missionCommentMediaIds?.map(Number)),
    createdAt: now().toISOString(),
    heartedBy: new Set(),
  });
};

export const ownMissionComment = ({ community }: World, customer: Customer, id: number): MissionComment => {
  const comment = community.missionComments.find(id);
  if (comment.customerId !== customer.id) throw new Refusal(403, "내가 쓴 글만 바꿀 수 있어요.");
  return comment;
};

export const missionCommentRow = (
  world: World,
  comment: MissionComment,
  viewer: Customer | undefined,
): MissionCommentRow => {
  const writer = customerRecord(world, comment.customerId);
  const replies = world.community.missionComments.repliesTo(comment);
  return {
    id: comment.id,
    nick: writer?.nick ?? null,
    profileMedia: writer?.profileMedia,
    body: comment.body,
    createdAt: comment.createdAt,
    heartCnt: comment.heartedBy.size,
    hasHeart: viewer !== undefined && comment.heartedBy.has(viewer.id),
    isMyComment: viewer?.id === comment.customerId,
    isParentMissionComment: comment.parentId === null,
    childMissionCommentsCount: replies.length,
    childMissionComments: replies.map(({ id, body, createdAt, customerId }) => ({
      id,
      body,
      createdAt,
      customer: customerRecord(world, customerId),
      isMyComment: viewer?.id === customerId,
    })),
    missionCommentMedias: comment.medias.map((media) => ({ id: media.id, media })),
  };
};
