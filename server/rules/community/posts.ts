import type { World } from "../../world";
import { POST, type Post, type Posts } from "../../world/community/posts";
import type { Customer } from "../../world/customers";

export const commentCount = (posts: Posts, entry: Post): number =>
  posts.answersTo(entry).reduce((count, answer) => count + 1 + commentCount(posts, answer), 0);

/** What makes a post hot: reactions and comments. */
export const heat = (posts: Posts, post: Post) => post.emotions.size + 2 * commentCount(posts, post);

export const isGone = ({ isBlinded, isDeleted }: Post) => isBlinded || isDeleted;

/** Posts of a personal spot are a diary: nobody but their writer sees them. */
export const isVisibleTo = (post: Post, customer: Customer | undefined) =>
  !isGone(post) && (post.personalSpotId === null || post.customerId === customer?.id);

/** Writers keep their comments in sight, also those under a post that is gone. */
export const visiblePosts = ({ community }: World, customer: Customer | undefined, depth = POST): Post[] =>
  community.posts
    .all(depth)
    .filter(
      (entry) =>
        (depth !== POST && entry.customerId === customer?.id) || isVisibleTo(community.posts.rootOf(entry), customer),
    );
