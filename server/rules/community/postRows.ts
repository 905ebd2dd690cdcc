import type { PostListRow, WeeklyPostRow } from "@/api/posts";
import type { Sent } from "@/api/sent";
import type { PostLikeType } from "@/constants/enums/community";
import type { ChildPostRow, PostRefSpotGroupRow, PostRow } from "@/models";

import type { World } from "../../world";
import type { Post } from "../../world/community/posts";
import type { Customer } from "../../world/customers";
import { mediaEntries } from "../../world/media";
import type { Station } from "../../world/places/kickboards";
import type { SharedSpot } from "../../world/places/sharedSpots";
import { customerRecord } from "../customers";
import { bountyState } from "./bounties";
import { commentCount } from "./posts";

type Viewer = Customer | undefined;

const count = ({ emotions }: Post, type: PostLikeType) =>
  [...emotions.values()].filter((emotion) => emotion === type).length;

const myLike = ({ emotions }: Post, viewer: Viewer) => {
  const type = viewer && emotions.get(viewer.id);
  return type ? { type } : null;
};

/** A shared spot or station as posts name it. */
export const refSpotGroupRow = (world: World, place: SharedSpot | Station): Sent<PostRefSpotGroupRow> => ({
  id: place.id,
  name: place.name,
  spotGroupType: place.kind === "station" ? "stationOnly" : "virtualSpotOnly",
  lat: place.lat,
  lng: place.lng,
  street: place.street,
  zibun: place.zibun,
  regionDepth1: place.regionDepth1,
  regionDepth2: place.regionDepth2,
  regionDepth3: place.regionDepth3,
  owner: place.kind === "shared" ? customerRecord(world, place.ownerId) : null,
  spotGroupMedia: place.media,
});

const locationOf = ({ places }: World, post: Post): NonNullable<PostRow["postLocation"]> => {
  if (post.personalSpotId !== null) return "PERSONAL_SPOT";
  if (post.spotGroupId === null) return "COMMUNITY";
  return places.station(post.spotGroupId) ? "STATION" : "SHARED_SPOT";
};

const regionIdOf = ({ places }: World, { spotGroupId }: Post): number | null => {
  const place = spotGroupId === null ? undefined : places.spotGroups.get(spotGroupId);
  return (place && places.geography.regionAt(place)?.id) ?? null;
};

/** Where a post belongs, for the lists of a place and of a region. */
export const belonging = (world: World, post: Post) => ({
  postLocation: locationOf(world, post),
  regionId: regionIdOf(world, post),
});

const childPostRow = (world: World, entry: Post, viewer: Viewer): Sent<ChildPostRow> => ({
  id: entry.id,
  createdAt: entry.createdAt,
  isBlindedOrReported: entry.isBlinded || (viewer !== undefined && entry.reportedBy.has(viewer.id)),
  body: entry.body,
  depth: entry.depth,
  likesCnt: count(entry, "HEART"),
  myLike: myLike(entry, viewer),
  customer: customerRecord(world, entry.customerId),
  customerId: entry.customerId,
  childPosts: world.community.posts.answersTo(entry).map((reply) => childPostRow(world, reply, viewer)),
  postMedias: mediaEntries(entry.medias),
});

/** A post, or a comment as the list of one's own comments shows it: with the subject and bounty of its post. */
export const postRow = (world: World, entry: Post, viewer: Viewer): Sent<PostListRow> => {
  const { posts } = world.community;
  const { spotGroups } = world.places;
  const root = posts.rootOf(entry);
  const subject = posts.subjectOf(root);
  const place = root.spotGroupId === null ? undefined : spotGroups.get(root.spotGroupId);
  const tagged = entry.refSpotGroupId === null ? undefined : spotGroups.get(entry.refSpotGroupId);
  const {
    id,
    customer,
    customerId,
    createdAt,
    body,
    postMedias,
    childPosts,
    myLike: mine,
  } = childPostRow(world, entry, viewer);
  return {
    id,
    customer,
    customerId,
    createdAt,
    body,
    postMedias,
    childPosts,
    myLike: mine,
    depth: entry.depth,
    postSubject: subject ? { id: subject.id, title: subject.title } : null,
    postPoint: root.bounty,
    description: bountyState(world, root, viewer),
    spotGroup: place ? refSpotGroupRow(world, place) : null,
    refSpotGroup: tagged ? refSpotGroupRow(world, tagged) : null,
    personalSpot: root.personalSpotId === null ? null : { id: root.personalSpotId },
    ...belonging(world, root),
    loveCnt: count(entry, "LOVE"),
    funCnt: count(entry, "FUN"),
    sadCnt: count(entry, "SAD"),
    surpriseCnt: count(entry, "SURPRISE"),
    hypeCnt: count(entry, "HYPE"),
    postScrap: viewer && entry.savedBy.has(viewer.id) ? { customerId: viewer.id } : null,
    isTopFixed: entry.isTopFixed,
    parentPost: root === entry ? null : { id: root.id },
  };
};

export const weeklyPostRow = (world: World, post: Post, viewer: Viewer): Sent<WeeklyPostRow> => ({
  ...postRow(world, post, viewer),
  likesCnt: post.emotions.size,
  commentCnt: commentCount(world.community.posts, post),
  isLikedByMe: viewer !== undefined && post.emotions.has(viewer.id),
});
