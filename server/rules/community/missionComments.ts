import type { MissionCommentDraft } from "@/api/missionComments";
import type { Sent } from "@/api/sent";
import type { MissionCommentRow } from "@/models";

import { now } from "../../clock";
import type { World } from "../../world";
import type { MissionComment } from "../../world/community/missionComments";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import { mediaEntries } from "../../world/media";
import { Refusal } from "../../world/refusals";
import { customerRecord } from "../customers";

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
): Sent<MissionCommentRow> => {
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
    missionCommentMedias: mediaEntries(comment.medias),
  };
};
