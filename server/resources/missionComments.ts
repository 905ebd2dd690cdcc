/*
 * Lists, writes, edits, removes and hearts the comments on missions, all kept in
 * `world.community.missionComments`. Reading and hearting look a comment up with `find`, whoever
 * wrote it, while editing and removing go through `ownMissionComment` with the signed-in customer.
 */
import { Hono } from "hono";

import type { MissionCommentDraft } from "@/api/missionComments";

import { bodyOf, many, text, whole } from "../body";
import {
  answerDone,
  answerPage,
  answerRow,
  type Call,
  customerOf,
  idOf,
  notFound,
  numberOf,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { missionCommentRow, ownMissionComment, writeMissionComment } from "../rules/community/missionComments";

/**
 * `satisfies` ties these readers to the draft type: a field added there without a reader here
 * fails to compile.
 */
const draftFields = {
  body: text,
  missionCommentMediaIds: many(text),
  parentMissionCommentId: whole,
} satisfies Record<keyof MissionCommentDraft, unknown>;

const answerComments = (call: Call) => {
  const world = call.get("world");
  const writer = numberOf(call, "customerId");
  // Without a `customerId` every comment is kept. Emptiness is tested before paging, so a writer
  // with no comments gets not found instead of an empty page.
  const found = world.community.missionComments.posts.filter(
    ({ customerId }) => writer === undefined || customerId === writer,
  );
  if (!found.length) throw notFound();
  // Uses `customerOf` rather than `requireCustomer`, as reading does not insist on a signed-in
  // customer.
  return answerPage(call, found, (comment) => missionCommentRow(world, comment, customerOf(call)));
};

const find = (call: Call) => call.get("world").community.missionComments.find(idOf(call));

export const missionComments = new Hono<ServiceEnv>()
  .get("/mission-comments", answerComments)
  .get("/mission-comments-with-customer-info", answerComments)
  .get("/mission-comments/:id", (call) =>
    answerRow(call, missionCommentRow(call.get("world"), find(call), customerOf(call))),
  )
  .post("/mission-comments", async (call) => {
    const customer = requireCustomer(call);
    writeMissionComment(call.get("world"), customer, await bodyOf(call, draftFields));
    return answerDone(call);
  })
  .put("/mission-comments/:id", async (call) => {
    const world = call.get("world");
    const comment = ownMissionComment(world, requireCustomer(call), idOf(call));
    const { body, missionCommentMediaIds } = await bodyOf(call, draftFields);
    // Missing or empty text keeps the old body, so an edit cannot blank a comment.
    if (body) comment.body = body;
    // An empty array is truthy and so clears the pictures, while an undefined field keeps them.
    // The ids arrive as text and are turned into numbers for the lookup.
    if (missionCommentMediaIds) comment.medias = world.media.rows(missionCommentMediaIds.map(Number));
    return answerDone(call);
  })
  .delete("/mission-comments/:id", (call) => {
    const world = call.get("world");
    world.community.missionComments.remove(ownMissionComment(world, requireCustomer(call), idOf(call)));
    return answerDone(call);
  })
  .post("/mission-comments/:id/hearts", (call) => {
    // Hearts are kept by customer id, so a second heart from the same customer adds nothing, and
    // removing one that is not there does no harm.
    find(call).heartedBy.add(requireCustomer(call).id);
    return answerDone(call);
  })
  .delete("/mission-comments/:id/hearts", (call) => {
    find(call).heartedBy.delete(requireCustomer(call).id);
    return answerDone(call);
  })
  .post("/mission-comments/:id/reports", (call) => {
    requireCustomer(call);
    find(call);
    return answerDone(call);
  });
