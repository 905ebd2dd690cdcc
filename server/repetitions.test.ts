/** @jest-environment node */
import { newDeed, requestCreatePost, requestFetchCommunityPostsOnlyUser } from "@/api";

import { testService } from "./testing";

jest.mock("@/platform/push", () => ({ getFcmToken: async () => null }));

const service = testService();
// Every test starts from a reset service, so the counts below include only posts written in that
// test.
beforeEach(async () => {
  await service.reset();
  await service.signIn("rich");
});

/**
 * Counts the signed-in customer's own posts whose body is exactly this text.
 */
const countOf = async (body: string) =>
  (await requestFetchCommunityPostsOnlyUser({ isMyPost: true, depth: 1 })).rows.filter((row) => row.body === body)
    .length;

test("a deed that is sent again is done once, and answered as at first", async () => {
  const deed = newDeed();
  const first = await requestCreatePost({ body: "한 번" }, deed);
  expect(await requestCreatePost({ body: "한 번" }, deed)).toBe(first);
  expect(await countOf("한 번")).toBe(1);

  // Other words are another deed, and so is the same text written anew.
  await requestCreatePost({ body: "다른 글" }, deed);
  // No deed is passed this time, so the repeated text counts as a second post.
  await requestCreatePost({ body: "한 번" });
  expect([await countOf("다른 글"), await countOf("한 번")]).toEqual([1, 2]);
});

test("two of the same at once are one; nobody gets another's answer", async () => {
  const deed = newDeed();
  // Both requests are under way together, so the later one has to wait for an answer that is still
  // pending.
  const [one, other] = await Promise.all([1, 2].map(() => requestCreatePost({ body: "동시에" }, deed)));
  expect(one).toBe(other);

  // The same deed and text are then sent by another customer. Remembered answers are keyed by
  // customer id too, so the newcomer gets a post of their own.
  const first = await requestCreatePost({ body: "같은 글" }, deed);
  await service.signIn("newcomer");
  expect(await requestCreatePost({ body: "같은 글" }, deed)).not.toBe(first);
});
