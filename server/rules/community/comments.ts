import type { NeighborhoodCommentRow } from "@/api/neighborhood";
import type { Sent } from "@/api/sent";
import type { PersonalSpotCommentRow, SharedSpotCommentRow } from "@/models";

import { now } from "../../clock";
import type { World } from "../../world";
import { type Comment, type CommentTarget, NO_COMMENT } from "../../world/community/comments";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import { mediaEntries } from "../../world/media";
import { notFound, Refusal } from "../../world/refusals";
import { customerRecord } from "../customers";
import { personalSpotRow, personalSpotsOf } from "../places/personalSpots";
import { sharedSpotRow } from "../places/sharedSpots";

type Written = { description?: string; mediaIds?: number[]; parentId?: number };

/** Refuses what nobody can write: at a place that is gone or somebody else's own, or under a comment that is gone. */
const checkTarget = (world: World, customer: Customer, { kind, id }: CommentTarget, parentId?: number) => {
  if (kind === "spotGroup" && (world.places.sharedSpot(id)?.status ?? "extinct") === "extinct") {
    throw notFound("사라진 스팟이에요.");
  }
  if (kind === "personalSpot" && !personalSpotsOf(world, customer).some((spot) => spot.id === id)) {
    throw notFound("없는 스팟이에요.");
  }
  if (parentId === undefined) return;
  const parent = world.community.comments.find(parentId);
  if (parent.on.kind !== kind || parent.on.id !== id || parent.parentId !== null) throw notFound(NO_COMMENT);
};

export const writeComment = (world: World, customer: Customer, on: CommentTarget, written: Written): Comment => {
  checkTarget(world, customer, on, written.parentId);
  if (!written.description && !written.mediaIds?.length) throw new Refusal(400, "내용을 입력해 주세요.");
  const comment: Comment = {
    id: newId(),
    on,
    parentId: written.parentId ?? null,
    customerId: customer.id,
    description: written.description ?? "",
    medias: world.media.rows(written.mediaIds),
    createdAt: now().toISOString(),
    likedBy: new Set(),
  };
  world.community.comments.all.push(comment);
  return comment;
};

/** A comment as somebody sees it; notes at one's own spots exist for nobody else. */
export const commentFor = ({ community }: World, viewer: Customer | undefined, id: number): Comment => {
  const comment = community.comments.find(id);
  if (comment.on.kind === "personalSpot" && comment.customerId !== viewer?.id) throw notFound(NO_COMMENT);
  return comment;
};

export const ownComment = (world: World, customer: Customer, id: number): Comment => {
  const comment = commentFor(world, customer, id);
  if (comment.customerId !== customer.id) throw new Refusal(403, "내가 쓴 글만 바꿀 수 있어요.");
  return comment;
};

export const storyCommentRow = (world: World, comment: Comment): Sent<NeighborhoodCommentRow> => ({
  id: comment.id,
  description: comment.description,
  createdAt: comment.createdAt,
  customer: customerRecord(world, comment.customerId),
});

export const spotCommentRow = (
  world: World,
  comment: Comment,
  viewer: Customer | undefined,
): Sent<SharedSpotCommentRow> => {
  const spot = world.places.sharedSpot(comment.on.id);
  return {
    ...storyCommentRow(world, comment),
    totalLikeCnt: comment.likedBy.size,
    isLiked: viewer !== undefined && comment.likedBy.has(viewer.id),
    region: spot?.regionDepth3,
    commentMedias: mediaEntries(comment.medias),
    childComments: world.community.comments.all
      .filter(({ parentId }) => parentId === comment.id)
      .map((reply) => storyCommentRow(world, reply)),
    spotGroup: spot && sharedSpotRow(world, spot, viewer),
  };
};

export const personalNoteRow = (world: World, comment: Comment): Sent<PersonalSpotCommentRow> => {
  const spot = world.places.personalSpots.get(comment.on.id);
  return {
    id: comment.id,
    createdAt: comment.createdAt,
    description: comment.description,
    commentMedias: mediaEntries(comment.medias),
    personalSpot: spot && personalSpotRow(world, spot),
  };
};
