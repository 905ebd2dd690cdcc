/*
 * Lets customers write, read, edit, delete and like comments on shared spots and notes on personal
 * spots. One writer serves both kinds of place, and reading and liking go through a shared lookup
 * that takes the caller into account. Editing and deleting use a stricter lookup for the caller's
 * own comment. Changes are made directly on the comment objects of the world's community.
 */
import { Hono } from "hono";

import { bodyOf, many, text, whole } from "../body";
import { newestFirst } from "../clock";
import {
  answerDone,
  answerPage,
  answerRow,
  type Call,
  customerOf,
  idOf,
  notFound,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { commentFor, ownComment, personalNoteRow, spotCommentRow, writeComment } from "../rules/community/comments";
import type { Comment, CommentTarget } from "../world/community/comments";

const commentFields = { description: text, commentMediaIds: many(whole), parentCommentId: whole };

/**
 * Returns a handler bound to one kind of place, so the `:id` in the path is read as a spot group
 * or a personal spot depending on the route.
 */
const write = (kind: CommentTarget["kind"]) => async (call: Call) => {
  const customer = requireCustomer(call);
  const { description, commentMediaIds, parentCommentId } = await bodyOf(call, commentFields);
  const written = { description, mediaIds: commentMediaIds, parentId: parentCommentId };
  const { id } = writeComment(call.get("world"), customer, { kind, id: idOf(call) }, written);
  return answerRow(call, { id });
};

/**
 * Uses `customerOf`, not `requireCustomer`, so that reading a comment does not itself demand a
 * customer.
 */
const find = (call: Call): Comment => commentFor(call.get("world"), customerOf(call), idOf(call));

export const comments = new Hono<ServiceEnv>()
  .get("/customers/me/communities", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const kind = call.req.query("type");
    // Replies are left out, as they carry a `parentId`. Filtering makes a new array, so the sort
    // does not reorder the stored comments.
    const mine = world.community.comments.all
      .filter(({ on, parentId, customerId }) => on.kind === kind && parentId === null && customerId === customer.id)
      .sort(newestFirst);
    if (!mine.length) throw notFound();
    return answerPage<Comment>(call, mine, (comment) =>
      kind === "personalSpot" ? personalNoteRow(world, comment) : spotCommentRow(world, comment, customer),
    );
  })
  .post("/spot-groups/:id/comments", write("spotGroup"))
  .post("/personal-spots/:id/comments", write("personalSpot"))
  .get("/comments/:id", (call) => answerRow(call, spotCommentRow(call.get("world"), find(call), customerOf(call))))
  .put("/comments/:id", async (call) => {
    const world = call.get("world");
    const comment = ownComment(world, requireCustomer(call), idOf(call));
    const { description, commentMediaIds } = await bodyOf(call, commentFields);
    // An absent field leaves the text alone, but an empty one replaces it. An empty media list
    // likewise counts as sent and removes the pictures.
    if (description !== undefined) comment.description = description;
    if (commentMediaIds) comment.medias = world.media.rows(commentMediaIds);
    return answerDone(call);
  })
  .delete("/comments/:id", (call) => {
    const world = call.get("world");
    world.community.comments.remove(ownComment(world, requireCustomer(call), idOf(call)));
    return answerDone(call);
  })
  .post("/comments/:id/likes", (call) => {
    // `likedBy` is a set of customer ids, so liking twice counts once, and taking back a like that
    // was not given changes nothing.
    find(call).likedBy.add(requireCustomer(call).id);
    return answerDone(call);
  })
  .delete("/comments/:id/likes", (call) => {
    find(call).likedBy.delete(requireCustomer(call).id);
    return answerDone(call);
  })
  .post("/comments/:id/reports", (call) => {
    requireCustomer(call);
    find(call);
    return answerDone(call);
  });
