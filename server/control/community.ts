import { fillCommunity } from "../seed/community/crowd";
import { findPost } from "../rules/community/writing";
import type { ControlSteps } from "./steps";

export const communitySteps = {
  /** Takes a post, a comment or a reply out of sight, as the service does with what breaks its rules. */
  "blind-post": (world, { id }: { id: number }) => void (findPost(world, id).isBlinded = true),
  /** Writes many more posts with photos, or with many comments, to measure how the app bears them. */
  "fill-community": (world, { posts, comments }: { posts: number; comments?: number }) =>
    fillCommunity(world, posts, comments),
} satisfies ControlSteps;
