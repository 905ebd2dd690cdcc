/*
 * Turns the talks into posts with comments and replies, and offers the lookup of writers that the
 * other seeders share. Parents are stored before their children, which need their ids. One id
 * counter and one picture counter run through the whole call, so the order of the talks decides
 * both.
 */
import type { PostLikeType } from "@/constants/enums/community";

import { ago, endOfDayIn, HOUR, MINUTE } from "../../clock";
import { AWARD_DAYS } from "../../rules/community/bounties";
import type { World } from "../../world";
import { type Bounty, COMMENT, type Post, REPLY } from "../../world/community/posts";
import { neighbours, people } from "../people";
import { picture, type Scene } from "../pictures";
import { subjects } from "./subjects";
import { type Talk, talks, type Writer } from "./talk";

/** No customer has this id any more. */
const LEFT = 999;

/**
 * A number counts from 0 and must lie within `neighbours`, as nothing checks it here.
 */
export const writerId = (writer: Writer): number => {
  if (writer === "rich") return people.rich;
  return writer === "left" ? LEFT : neighbours[writer];
};

/** Reactions of people who live elsewhere in the town. */
const reactions = (counts: [PostLikeType, number][]) => {
  // Lays the counts out one after another, so each person reacts once: two LOVE and one SAD become
  // persons 1000, 1001 and 1002.
  const types = counts.flatMap(([type, count]) => Array.from({ length: count }, () => type));
  return new Map(types.map((type, index) => [1000 + index, type]));
};

/**
 * Both ends count from today, not from the date of the post. The comparison with undefined keeps 0
 * as a real value, a bounty that ends today.
 */
const bountyOf = ({ bounty, hoursAgo }: Talk): Bounty | null =>
  bounty
    ? {
        point: bounty.point,
        updatedAt: ago(hoursAgo * HOUR).toISOString(),
        pointEndedAt: bounty.endsInDays === undefined ? null : endOfDayIn(bounty.endsInDays),
        awardEndedAt: bounty.endsInDays === undefined ? null : endOfDayIn(bounty.endsInDays + AWARD_DAYS),
        reason: bounty.reason ?? null,
        receivedPostId: null,
      }
    : null;

export const seedPosts = (world: World) => {
  const { posts } = world.community;
  let lastId = 5000;
  let variant = 0;
  const drawn = (scenes: Scene[] = []) => scenes.map((scene) => picture(world, scene, variant++));

  /** Answers come one after another between the post and now. */
  const seedComments = (post: Post, { comments = [], hoursAgo }: Talk): Post[] => {
    // Three steps for each comment leave room for two replies on average, and the extra one keeps
    // the last answer before now. Two comments on a talk 2 hours old give 120 / 7, about 17
    // minutes.
    const step = Math.min((hoursAgo * HOUR) / (comments.length * 3 + 1), 40 * MINUTE);
    let at = new Date(post.createdAt).getTime();
    // Moves the talk's shared clock on with every call, so call it once for each answer and in
    // order.
    const next = () => new Date((at += step)).toISOString();
    return comments.map(({ by, body, hearts = 0, scenes, isBlinded = false, replies = [] }) => {
      const comment = posts.add(++lastId, {
        depth: COMMENT,
        parentId: post.id,
        customerId: writerId(by),
        body,
        isBlinded,
        createdAt: next(),
        medias: drawn(scenes),
        emotions: reactions([["HEART", hearts]]),
      });
      for (const reply of replies) {
        posts.add(++lastId, {
          depth: REPLY,
          parentId: comment.id,
          customerId: writerId(reply.by),
          body: reply.body,
          isBlinded: reply.isBlinded ?? false,
          createdAt: next(),
        });
      }
      return comment;
    });
  };

  for (const talk of talks) {
    const [love = 0, fun = 0, sad = 0, surprise = 0, hype = 0] = talk.emotions ?? [];
    const post = posts.add(++lastId, {
      customerId: writerId(talk.by),
      subjectId: subjects.find(({ title }) => title === talk.subject)?.id ?? null,
      body: talk.body,
      createdAt: ago(talk.hoursAgo * HOUR).toISOString(),
      medias: drawn(talk.scenes),
      emotions: reactions([
        ["LOVE", love],
        ["FUN", fun],
        ["SAD", sad],
        ["SURPRISE", surprise],
        ["HYPE", hype],
      ]),
      spotGroupId: talk.spot ?? null,
      personalSpotId: talk.personalSpot ?? null,
      refSpotGroupId: talk.tagged ?? null,
      savedBy: new Set(talk.isSaved ? [people.rich] : []),
      isTopFixed: talk.isTopFixed ?? false,
      bounty: bountyOf(talk),
    });
    const comments = seedComments(post, talk);
    const receiver = talk.bounty?.receivedBy;
    // `receivedBy` is a place among the direct comments, replies not counted. It may be 0, hence
    // the test against undefined, and it can be resolved only now that the comments have ids.
    if (post.bounty && receiver !== undefined) post.bounty.receivedPostId = comments[receiver].id;
    if (talk.isSuggested) posts.suggestedIds.push(post.id);
  }
};
