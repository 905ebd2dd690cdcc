/*
 * Gives every world its subjects and hashtags, then adds posts, comments, mission comments and
 * stories unless the seed is quiet.
 */
import type { Seeder } from "../seeder";
import { seedComments } from "./comments";
import { seedMissionComments } from "./missionComments";
import { seedPosts } from "./posts";
import { seedStories } from "./stories";
import { hashtags, subjects } from "./subjects";

export const seedCommunity: Seeder = (world, seed) => {
  // Worlds share these row objects, so don't change one in place.
  world.community.posts.subjects.push(...subjects);
  world.community.posts.hashtags.push(...hashtags);
  if (seed === "quiet") return;
  seedPosts(world);
  seedComments(world);
  seedMissionComments(world);
  seedStories(world);
};
