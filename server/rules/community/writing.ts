import type { PostDraft } from "@/api/posts";

import { isPast, now } from "../../clock";
import type { World } from "../../world";
import { type Post, REPLY } from "../../world/community/posts";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import { notFound, Refusal } from "../../world/refusals";
import { bountyOf, editedBounty } from "./bounties";
import { tellAboutAnswer } from "./notices";
import { isGone } from "./posts";

export const findPost = ({ community }: World, id: number): Post => {
  const post = community.posts.get(id);
  if (!post || isGone(post) || isGone(community.posts.rootOf(post))) throw notFound("존재하지 않는 게시글입니다");
  return post;
};

export const ownPost = (world: World, customer: Customer, id: number): Post => {
  const post = findPost(world, id);
  if (post.customerId !== customer.id) throw new Refusal(403, "내가 쓴 글만 바꿀 수 있어요.");
  return post;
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
  if (customer.penaltyEndAt && !isPast(customer.penaltyEndAt)) {
    throw new Refusal(403, "커뮤니티에 게시글 작성이 어려워요");
  }
  if (world.places.sharedSpot(draft.spotGroupId ?? 0)?.status === "extinct") throw notFound("사라진 스팟이에요.");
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
  const bounty = post.parentId === null ? editedBounty(post, draft) : null;
  if (draft.body) post.body = draft.body;
  if (draft.mediaIds) post.medias = world.media.rows(draft.mediaIds);
  if (post.parentId !== null) return post;
  if (draft.postSubjectId !== undefined) post.subjectId = draft.postSubjectId;
  post.refSpotGroupId = draft.refSpotGroupId ?? null;
  post.bounty = bounty;
  return post;
};

export const deletePost = (world: World, customer: Customer, id: number) => {
  world.community.posts.remove(ownPost(world, customer, id));
};
