import { Hono } from "hono";

import type { PostDraft } from "@/api/posts";
import { postLikeType } from "@/constants/enums/community";

import { bodyOf, many, moment, oneOf, text, whole } from "../body";
import { ago, DAY } from "../clock";
import {
  answerDone,
  answerPage,
  answerRow,
  answerRows,
  type Call,
  customerOf,
  flagOf,
  idOf,
  notFound,
  numberOf,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { awardBounty, leaveBountyUnpaid } from "../rules/community/bounties";
import { tellAboutReaction } from "../rules/community/notices";
import { belonging, postRow, refSpotGroupRow, weeklyPostRow } from "../rules/community/postRows";
import { heat, isVisibleTo, visiblePosts } from "../rules/community/posts";
import { deletePost, editPost, findPost, ownPost, writePost } from "../rules/community/writing";
import type { World } from "../world";
import { COMMENT, POST, type Post } from "../world/community/posts";
import { distance } from "../world/places/geography";

const draftFields = {
  body: text,
  mediaIds: many(whole),
  postSubjectId: whole,
  spotGroupId: whole,
  personalSpotId: whole,
  refSpotGroupId: whole,
  parentPostId: whole,
  point: whole,
  pointEndedAt: moment,
} satisfies Record<keyof PostDraft, unknown>;

/** The posts that the query's filters leave. */
const filtered = (call: Call): Post[] => {
  const world = call.get("world");
  const customer = customerOf(call);
  const { posts } = world.community;
  const { postLocationEnum, hashtag } = call.req.query();
  const [subject, region] = [numberOf(call, "postSubjectId"), numberOf(call, "regionId")];
  const [spotGroup, personalSpot] = [numberOf(call, "spotGroupId"), numberOf(call, "personalSpotId")];
  const depth = numberOf(call, "depth") ?? POST;
  const isMine = flagOf(call, "isMyPost");
  const isSaved = flagOf(call, "isScrap");

  return visiblePosts(world, customer, depth).filter((entry) => {
    const root = posts.rootOf(entry);
    const { postLocation, regionId } = belonging(world, root);
    // A diary only shows where it is asked for, and among one's own comments and saved posts.
    const wantsDiary =
      personalSpot !== undefined || postLocationEnum === "PERSONAL_SPOT" || depth === COMMENT || isSaved;
    return (
      (wantsDiary || root.personalSpotId === null) &&
      (!subject || root.subjectId === subject) &&
      (region === undefined || regionId === region) &&
      (!postLocationEnum || postLocation === postLocationEnum) &&
      (spotGroup === undefined || root.spotGroupId === spotGroup) &&
      (personalSpot === undefined || root.personalSpotId === personalSpot) &&
      (!hashtag || `${entry.body} `.match(/#[^\s#]+/g)?.includes(`#${hashtag}`)) &&
      (!isMine || entry.customerId === customer?.id) &&
      (!isSaved || (customer !== undefined && entry.savedBy.has(customer.id)))
    );
  });
};

const answerPosts = (call: Call) => {
  const found = filtered(call);
  if (!found.length) throw notFound();
  // Under a subject its pinned posts stand first.
  if (numberOf(call, "postSubjectId")) found.sort((one, other) => Number(other.isTopFixed) - Number(one.isTopFixed));
  return answerPage(call, found, (post) => postRow(call.get("world"), post, customerOf(call)));
};

const hottest = (world: World, posts: Post[], count: number): Post[] =>
  posts.sort((one, other) => heat(world.community.posts, other) - heat(world.community.posts, one)).slice(0, count);

const publicPosts = (call: Call): Post[] =>
  visiblePosts(call.get("world"), customerOf(call)).filter(({ personalSpotId }) => personalSpotId === null);

/** Posts of the last days that somebody has reacted to or commented on. */
const talkedAbout = (call: Call, days: number): Post[] =>
  publicPosts(call).filter(
    (post) => post.createdAt > ago(days * DAY).toISOString() && heat(call.get("world").community.posts, post) > 0,
  );

const answerHotNow = (call: Call) => {
  const world = call.get("world");
  const subject = numberOf(call, "postSubjectId");
  const recent = talkedAbout(call, 3).filter(({ subjectId }) => !subject || subjectId === subject);
  const posts = hottest(world, recent, 3);
  return answerRows(
    call,
    posts.map((post) => postRow(world, post, customerOf(call))),
  );
};

/** The hot posts of one subject, or the hottest of each. */
const answerHotOfSubjects = (call: Call) => {
  const world = call.get("world");
  const [subject, except] = [numberOf(call, "postSubjectId"), numberOf(call, "exceptPostId")];
  const posts = publicPosts(call).filter(({ id }) => id !== except);
  const of = (id: number, count: number) =>
    hottest(
      world,
      posts.filter(({ subjectId }) => subjectId === id),
      count,
    );
  const found = subject ? of(subject, 9) : world.community.posts.subjects.flatMap(({ id }) => of(id, 1));
  return answerRows(
    call,
    found.map((post) => postRow(world, post, customerOf(call))),
  );
};

const answerHotOfWeek = (call: Call) => {
  const world = call.get("world");
  return answerRows(
    call,
    hottest(world, talkedAbout(call, 7), 5).map((post) => weeklyPostRow(world, post, customerOf(call))),
  );
};

const answerSuggestions = (call: Call) => {
  const world = call.get("world");
  const suggested = new Set(world.community.posts.suggestedIds);
  const posts = publicPosts(call).filter(({ id }) => suggested.has(id));
  return answerRows(
    call,
    posts.map((post) => ({ id: post.id, post: postRow(world, post, customerOf(call)) })),
  );
};

const answerPost = (call: Call) => {
  const world = call.get("world");
  const post = findPost(world, idOf(call));
  if (post.depth !== POST || !isVisibleTo(post, customerOf(call))) throw notFound("존재하지 않는 게시글입니다");
  return answerRow(call, postRow(world, post, customerOf(call)));
};

const reading = new Hono<ServiceEnv>()
  .get("/posts", answerPosts)
  .get("/posts/hot/current", answerHotNow)
  .get("/posts/hot/subjects", answerHotOfSubjects)
  .get("/posts/hot/weekly", answerHotOfWeek)
  .get("/post-suggestions", answerSuggestions);

export const posts = new Hono<ServiceEnv>()
  .get("/posts/subject", (call) => {
    const title = call.req.query("title");
    const { subjects } = call.get("world").community.posts;
    return answerRows(call, title ? subjects.filter((subject) => subject.title === title) : subjects);
  })
  .get("/customers/posts/hashtag/recommend", (call) => answerRows(call, call.get("world").community.posts.hashtags))
  .get("/customers/posts/spot/recommend", (call) => {
    const world = call.get("world");
    const here = { lat: numberOf(call, "lat") ?? 0, lng: numberOf(call, "lng") ?? 0 };
    const nearby = [...world.places.spotGroups.values()]
      .filter(({ deletedAt }) => !deletedAt)
      .sort((one, other) => distance(one, here) - distance(other, here))
      .slice(0, 5);
    return answerRows(
      call,
      nearby.map((place) => refSpotGroupRow(world, place)),
    );
  })
  .get("/customers/posts/spot-group/search", (call) => {
    const world = call.get("world");
    const name = (call.req.query("name") ?? "").trim();
    const found = [...world.places.spotGroups.values()].filter(
      (place) => !place.deletedAt && place.name.includes(name),
    );
    return answerRows(call, name ? found.map((place) => refSpotGroupRow(world, place)) : []);
  })
  // Guests and customers read the same; what a customer did with a post comes from the session.
  .route("/", reading)
  .route("/customers", reading)
  .get("/posts/:id", answerPost)
  .get("/customers/posts/:id", answerPost)
  .post("/customers/posts", async (call) => {
    const customer = requireCustomer(call);
    return answerRow(call, { id: writePost(call.get("world"), customer, await bodyOf(call, draftFields)).id });
  })
  .put("/customers/posts/:id", async (call) => {
    const customer = requireCustomer(call);
    return answerRow(call, {
      id: editPost(call.get("world"), customer, idOf(call), await bodyOf(call, draftFields)).id,
    });
  })
  .delete("/customers/posts/:id", (call) => {
    deletePost(call.get("world"), requireCustomer(call), idOf(call));
    return answerDone(call);
  })
  .post("/customers/posts/:id/scrap", (call) => {
    findPost(call.get("world"), idOf(call)).savedBy.add(requireCustomer(call).id);
    return answerDone(call);
  })
  .delete("/customers/posts/:id/scrap", (call) => {
    findPost(call.get("world"), idOf(call)).savedBy.delete(requireCustomer(call).id);
    return answerDone(call);
  })
  .post("/customers/posts/:id/likes", async (call) => {
    const customer = requireCustomer(call);
    const { type = "HEART" } = await bodyOf(call, { type: oneOf(Object.values(postLikeType)) });
    const entry = findPost(call.get("world"), idOf(call));
    entry.emotions.set(customer.id, type);
    tellAboutReaction(call.get("world"), customer, entry);
    return answerDone(call);
  })
  .delete("/customers/posts/:id/likes", (call) => {
    findPost(call.get("world"), idOf(call)).emotions.delete(requireCustomer(call).id);
    return answerDone(call);
  })
  .post("/customers/posts/:id/point", (call) => {
    const world = call.get("world");
    return answerRow(call, awardBounty(world, requireCustomer(call), findPost(world, idOf(call))));
  })
  .put("/customers/posts/:id/unpaid", async (call) => {
    const customer = requireCustomer(call);
    const { reason = "", reasonDetail } = await bodyOf(call, { reason: text, reasonDetail: text });
    leaveBountyUnpaid(ownPost(call.get("world"), customer, idOf(call)), reasonDetail ?? reason);
    return answerDone(call);
  })
  .post("/customers/posts/:id/report", (call) => {
    findPost(call.get("world"), idOf(call)).reportedBy.add(requireCustomer(call).id);
    return answerDone(call);
  });
