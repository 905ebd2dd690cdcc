import type { PostDraft } from "@/api/posts";

import { DAY, now } from "../../clock";
import type { World } from "../../world";
import { type Bounty, COMMENT, type Post, REPLY } from "../../world/community/posts";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import { notFound, Refusal } from "../../world/refusals";
import { earnPoints, notify } from "../customers";
import { isGone } from "./posts";

/** After the time for comments, the writer has this long to choose one. */
const AWARD_DAYS = 7;

export const findPost = ({ community }: World, id: number): Post => {
  const post = community.posts.get(id);
  if (!post || isGone(post) || isGone(community.posts.rootOf(post))) throw notFound("존재하지 않는 게시글입니다");
  return post;
};

const ownPost = (world: World, customer: Customer, id: number): Post => {
  const post = findPost(world, id);
  if (post.customerId !== customer.id) throw new Refusal(403, "내가 쓴 글만 바꿀 수 있어요.");
  return post;
};

const bountyOf = ({ point, pointEndedAt }: Partial<PostDraft>): Bounty | null => {
  if (!point || point < 0) return null;
  const end = pointEndedAt ? new Date(pointEndedAt) : null;
  return {
    point,
    updatedAt: now().toISOString(),
    pointEndedAt: end && end.toISOString(),
    awardEndedAt: end && new Date(end.getTime() + AWARD_DAYS * DAY).toISOString(),
    reason: null,
    receivedPostId: null,
  };
};

/** What an edit makes of the bounty: one that was paid stays, and so does the reason against paying the same again. */
const editedBounty = (old: Bounty | null, draft: Partial<PostDraft>): Bounty | null => {
  const bounty = bountyOf(draft);
  if (!old) return bounty;
  // The app sends the end by the second.
  const second = (end: string | null | undefined) => end?.slice(0, 19);
  const isSame = old.point === bounty?.point && second(old.pointEndedAt) === second(bounty.pointEndedAt);
  return isSame || old.receivedPostId !== null ? old : bounty;
};

const tellAboutAnswer = (world: World, writer: Customer, answer: Post) => {
  const { posts } = world.community;
  const parent = posts.get(answer.parentId);
  const reader = parent && world.customers.byId(parent.customerId);
  if (!reader || reader === writer) return;
  notify(reader, {
    title: "커뮤니티",
    body: `${writer.nick}님이 ${answer.depth === COMMENT ? "댓글" : "답글"}을 남겼어요.`,
    payload: {
      type: "community",
      linkTo: "Post",
      topPostId: String(posts.rootOf(answer).id),
      postId: String(answer.id),
    },
  });
};

/** Writes a post; with `parentPostId`, a comment on it or a reply to a comment. */
export const writePost = (world: World, customer: Customer, draft: Partial<PostDraft>): Post => {
  const { posts } = world.community;
  const body = draft.body?.trim() ? draft.body : undefined;
  if (!body) throw new Refusal(400, "내용을 입력해 주세요.");
  const written = {
    customerId: customer.id,
    body,
    medias: world.media.rows(draft.mediaIds),
    createdAt: now().toISOString(),
  };
  if (draft.parentPostId) {
    const parent = findPost(world, draft.parentPostId);
    const depth = Math.min(parent.depth + 1, REPLY);
    const answer = posts.add(newId(), { ...written, depth, parentId: parent.id });
    tellAboutAnswer(world, customer, answer);
    return answer;
  }
  if (customer.penaltyEndAt && new Date(customer.penaltyEndAt) > now()) {
    throw new Refusal(403, "커뮤니티에 게시글 작성이 어려워요");
  }
  return posts.add(newId(), {
    ...written,
    subjectId: draft.postSubjectId ?? null,
    spotGroupId: draft.spotGroupId ?? null,
    personalSpotId: draft.personalSpotId ?? null,
    refSpotGroupId: draft.refSpotGroupId ?? null,
    bounty: bountyOf(draft),
  });
};

/** The draft takes the old text's place. Without a list of photos the old ones stay. */
export const editPost = (world: World, customer: Customer, id: number, draft: Partial<PostDraft>): Post => {
  const post = ownPost(world, customer, id);
  if (draft.body) post.body = draft.body;
  if (draft.mediaIds) post.medias = world.media.rows(draft.mediaIds);
  if (post.parentId !== null) return post;
  if (draft.postSubjectId !== undefined) post.subjectId = draft.postSubjectId;
  post.refSpotGroupId = draft.refSpotGroupId ?? null;
  post.bounty = editedBounty(post.bounty, draft);
  return post;
};

export const deletePost = (world: World, customer: Customer, id: number) =>
  world.community.posts.remove(ownPost(world, customer, id));

/** The post's writer gives the promised points to a comment. */
export const awardBounty = (world: World, customer: Customer, commentId: number) => {
  const comment = findPost(world, commentId);
  const { bounty, customerId } = world.community.posts.rootOf(comment);
  const receiver = world.customers.byId(comment.customerId);
  const isOver = bounty?.awardEndedAt != null && new Date(bounty.awardEndedAt) < now();
  if (!bounty || bounty.receivedPostId !== null || bounty.reason !== null || isOver) {
    throw new Refusal(400, "지급할 수 있는 포인트가 없어요.");
  }
  if (customerId !== customer.id || comment.depth !== COMMENT || !receiver || receiver === customer) {
    throw new Refusal(403, "이 댓글에는 포인트를 지급할 수 없어요.");
  }
  if (bounty.point > customer.totalPoint) {
    throw new Refusal(400, "포인트가 부족해요.", { errorCode: "ERROR_POINTS_TO_BE_GIVEN_EXCEED_CURRENT_POINTS" });
  }
  earnPoints(customer, {
    amount: -bounty.point,
    description: `${receiver.nick}님에게 포인트 지급`,
    subDescription: "커뮤니티",
  });
  earnPoints(receiver, {
    amount: bounty.point,
    description: "내 댓글이 선택됐어요",
    subDescription: "커뮤니티",
  });
  bounty.receivedPostId = comment.id;
  return { awardedPoints: bounty.point, remainingPoints: customer.totalPoint };
};

/** The writer tells why nobody gets the points. */
export const leaveBountyUnpaid = (world: World, customer: Customer, id: number, reason: string) => {
  const { bounty } = ownPost(world, customer, id);
  if (!bounty || bounty.receivedPostId !== null) throw new Refusal(400, "지급할 수 있는 포인트가 없어요.");
  bounty.reason = reason;
};

/** What somebody who leaves has promised, nobody will pay. */
export const withdrawBounties = ({ community }: World, customer: Customer) => {
  for (const post of community.posts.all()) {
    if (post.customerId === customer.id && post.bounty?.receivedPostId === null) post.bounty = null;
  }
};
