import { Hono } from "hono";

import type { NeighborhoodBody } from "@/api/neighborhood";

import { bodyOf, many, number, oneOf, text, whole } from "../body";
import {
  answerDone,
  answerPage,
  answerRow,
  answerRows,
  type Call,
  customerOf,
  idOf,
  notFound,
  numberOf,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { storyCommentRow, writeComment } from "../rules/community/comments";
import { checkTopic, ownStory, storyRow, storyTopics, writeStory } from "../rules/community/stories";
import { distance } from "../world/places/geography";

const storyFields = {
  type: oneOf(["Story", "Review"]),
  topic: text,
  title: text,
  detail: text,
  description: text,
  lat: number,
  lng: number,
  regionDepth1: text,
  regionDepth2: text,
  regionDepth3: text,
  street: text,
  zibun: text,
  neighborhoodCommunityMediaIds: many(whole),
} satisfies Record<keyof NeighborhoodBody, unknown>;

/** What a phone's map shows from its middle to its edge, at zoom 16; each step doubles or halves it. */
const METRES_AT_ZOOM_16 = 600;

const find = (call: Call) => call.get("world").community.stories.find(idOf(call));

export const neighborhood = new Hono<ServiceEnv>()
  .basePath("/neighborhood-communities")
  .get("/", (call) => {
    const world = call.get("world");
    const type = call.req.query("type");
    const middle = { lat: numberOf(call, "latitude") ?? 0, lng: numberOf(call, "longitude") ?? 0 };
    const reach = METRES_AT_ZOOM_16 * 2 ** (16 - (numberOf(call, "zoomLevel") ?? 16));
    const found = world.community.stories.all.filter(
      (story) => (!type || story.type === type) && distance(story, middle) < reach,
    );
    return answerRows(
      call,
      found.map((story) => storyRow(world, story, customerOf(call))),
    );
  })
  .get("/topics", (call) => {
    const keys = call.req.query("type") === "Review" ? storyTopics.Review : storyTopics.Story;
    return answerRows(
      call,
      keys.map((key) => ({ key })),
    );
  })
  .get("/:id", (call) => answerRow(call, storyRow(call.get("world"), find(call), customerOf(call))))
  .post("/", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    return answerRow(call, storyRow(world, writeStory(world, customer, await bodyOf(call, storyFields)), customer));
  })
  .put("/:id", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const story = ownStory(world, customer, idOf(call));
    const { topic, description, neighborhoodCommunityMediaIds } = await bodyOf(call, storyFields);
    if (topic) {
      checkTopic(story.type, topic);
      story.topic = topic;
    }
    if (description) story.description = description;
    if (neighborhoodCommunityMediaIds) story.medias = world.media.rows(neighborhoodCommunityMediaIds);
    return answerRow(call, storyRow(world, story, customer));
  })
  .delete("/:id", (call) => {
    const { community } = call.get("world");
    const story = ownStory(call.get("world"), requireCustomer(call), idOf(call));
    community.stories.all = community.stories.all.filter((other) => other !== story);
    return answerDone(call);
  })
  .post("/:id/likes", (call) => {
    find(call).likedBy.add(requireCustomer(call).id);
    return answerDone(call);
  })
  .delete("/:id/likes", (call) => {
    find(call).likedBy.delete(requireCustomer(call).id);
    return answerDone(call);
  })
  .get("/:id/comments", (call) => {
    const world = call.get("world");
    const found = world.community.comments.about({ kind: "story", id: find(call).id });
    if (!found.length) throw notFound();
    return answerPage(call, found, (comment) => storyCommentRow(world, comment));
  })
  .post("/:id/comments", async (call) => {
    const customer = requireCustomer(call);
    const { description } = await bodyOf(call, { description: text });
    writeComment(call.get("world"), customer, { kind: "story", id: find(call).id }, { description });
    return answerDone(call);
  })
  .post("/:id/reports", (call) => {
    requireCustomer(call);
    find(call);
    return answerDone(call);
  });
