import type { PostDraft } from "@/api/posts";
import { postPointStatus, type PostPointStatus } from "@/constants/enums/community";

import { DAY, isPast, now } from "../../clock";
import type { World } from "../../world";
import type { Bounty, Post } from "../../world/community/posts";
import type { Customer } from "../../world/customers";
import { Refusal } from "../../world/refusals";
import { earnPoints } from "../customers";
import { tellAboutChoice } from "./notices";

const QUESTION_SUBJECT = "궁금해요";
/** After the time for comments, the writer has this long to choose one. */
export const AWARD_DAYS = 7;

/** Comments that may get the points: written in time by others who are still here, and in sight. */
const candidates = ({ community, customers }: World, post: Post, { pointEndedAt }: Bounty): Post[] =>
  community.posts
    .answersTo(post)
    .filter(
      ({ isBlinded, customerId, createdAt }) =>
        !isBlinded &&
        customerId !== post.customerId &&
        customers.byId(customerId) !== undefined &&
        (pointEndedAt === null || createdAt < pointEndedAt),
    );

/** How a post's bounty stands. Its writer is asked to choose as soon as there is a choice; others are only promised what they can still earn. */
export const bountyState = (world: World, post: Post, viewer: Customer | undefined): PostPointStatus | null => {
  const { bounty } = post;
  if (!bounty) return null;
  if (bounty.receivedPostId !== null) return postPointStatus.PAID;
  const isTooLate = isPast(bounty.pointEndedAt);
  const hasChoice = candidates(world, post, bounty).length > 0;
  if (bounty.reason !== null || isPast(bounty.awardEndedAt) || (isTooLate && !hasChoice)) {
    return postPointStatus.EXPIRED;
  }
  if (viewer?.id === post.customerId) {
    if (!hasChoice) return null;
    return isTooLate ? postPointStatus.REASON_ENTERED : postPointStatus.PRE_PAID_WRITER;
  }
  if (isTooLate) return null;
  return world.community.posts.subjectOf(post)?.title === QUESTION_SUBJECT
    ? postPointStatus.PRE_PAYMENT_OTHER_USER_QNA
    : postPointStatus.PRE_PAYMENT_OTHER_USER_PLEASE_DO;
};

/** Whether somebody has answered for points that are still to be given. */
const owesBounty = (world: World, post: Post): boolean => {
  const state = bountyState(world, post, world.customers.byId(post.customerId));
  return state === postPointStatus.PRE_PAID_WRITER || state === postPointStatus.REASON_ENTERED;
};

export const bountyOf = ({ point, pointEndedAt }: Partial<PostDraft>): Bounty | null => {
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

/** In seconds, as the app sends it. */
const endOf = ({ pointEndedAt }: Bounty) =>
  pointEndedAt === null ? Infinity : Math.floor(Date.parse(pointEndedAt) / 1000);

/** What an edit makes of the bounty: one that was paid stays, and so does the reason against paying the same again. */
export const editedBounty = (post: Post, draft: Partial<PostDraft>): Bounty | null => {
  const [old, bounty] = [post.bounty, bountyOf(draft)];
  if (!old) return bounty;
  const isSame = bounty?.point === old.point && endOf(bounty) === endOf(old);
  return isSame || old.receivedPostId !== null ? old : bounty;
};

/** The post's writer gives the promised points to a comment. */
export const awardBounty = (world: World, customer: Customer, comment: Post) => {
  const post = world.community.posts.rootOf(comment);
  const { bounty } = post;
  const receiver = world.customers.byId(comment.customerId);
  if (!bounty || bounty.receivedPostId !== null || bounty.reason !== null || isPast(bounty.awardEndedAt)) {
    throw new Refusal(400, "지급할 수 있는 포인트가 없어요.");
  }
  if (post.customerId !== customer.id || !receiver || !candidates(world, post, bounty).includes(comment)) {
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
  tellAboutChoice(world, receiver, comment, bounty.point);
  return { awardedPoints: bounty.point, remainingPoints: customer.totalPoint };
};

/** Neighbours who have asked for something give the points to whoever of the customers has answered last. */
export const thankCustomers = (world: World) => {
  const { neighbours } = world.customers;
  for (const post of world.community.posts.all()) {
    const asker = neighbours.find(({ id }) => id === post.customerId);
    if (!asker || !post.bounty || !owesBounty(world, post)) continue;
    const answer = candidates(world, post, post.bounty).findLast(
      ({ customerId }) => !neighbours.some(({ id }) => id === customerId),
    );
    if (answer) awardBounty(world, asker, answer);
  }
};

/** The writer tells why nobody gets the points, once no more comments can come for them. */
export const leaveBountyUnpaid = ({ bounty }: Post, reason: string) => {
  if (!bounty || bounty.receivedPostId !== null || !isPast(bounty.pointEndedAt)) {
    throw new Refusal(400, "지금은 사유를 등록할 수 없어요.");
  }
  bounty.reason = reason;
};

/** What somebody who leaves has promised, nobody can give any more. */
export const withdrawBounties = ({ community }: World, customer: Customer) => {
  for (const post of community.posts.all()) {
    if (post.customerId === customer.id && post.bounty?.receivedPostId === null) post.bounty = null;
  }
};
