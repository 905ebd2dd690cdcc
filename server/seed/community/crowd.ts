/*
 * Adds as many posts as asked for by cycling through neighbours, subjects, texts and scenes, so
 * content depends on the index and not on chance. Each post is stored before its comments, which
 * need its id.
 */
import { ago, MINUTE } from "../../clock";
import type { World } from "../../world";
import { COMMENT } from "../../world/community/posts";
import { newId } from "../../world/ids";
import { neighbours } from "../people";
import { picture, type Scene } from "../pictures";
import { subjects } from "./subjects";
import { talks } from "./talk";

const scenes: Scene[] = ["river", "coffee", "park", "scooter", "bread", "blossom", "street", "cat"];
/**
 * Wraps round: of eight scenes, index 9 gives the second. The list must not be empty.
 */
const nth = <Item>(items: readonly Item[], index: number): Item => items[index % items.length];

/** Posts of all subjects, newer than the town's own, each with up to three photos of its own and some comments. */
export const fillCommunity = (world: World, count: number, comments?: number) => {
  const { posts } = world.community;
  for (let index = 0; index < count; index++) {
    // A hundredth of a minute apart, so 100 posts span a minute. Up to 2400 of them stay newer
    // than the newest talk, 24 minutes old.
    const createdAt = ago((index * MINUTE) / 100).toISOString();
    const post = posts.add(newId(), {
      customerId: nth(neighbours, index),
      subjectId: nth(subjects, index).id,
      body: `${index + 1}번째 이야기\n${nth(talks, index).body}`,
      createdAt,
      medias: Array.from({ length: index % 4 }, (_, photo) => picture(world, nth(scenes, index + photo), index)),
      emotions: new Map(Array.from({ length: index % 30 }, (_, person) => [1000 + person, "LOVE"])),
    });
    // An explicit 0 is respected; left out, the number cycles from 0 to 4.
    for (let comment = 0; comment < (comments ?? index % 5); comment++) {
      posts.add(newId(), {
        depth: COMMENT,
        parentId: post.id,
        customerId: nth(neighbours, index + comment + 1),
        body: "저도 봤어요!",
        createdAt,
      });
    }
  }
};
