/** @jest-environment node */
import { postPointStatus } from "@/constants";

import { spotIds } from "../../server/seed/placeIds";
import { testService } from "../../server/testing";
import { requestExit, requestFetchUser } from "./account";
import {
  requestCreatePointUnpaidReason,
  requestCreatePost,
  requestCreatePostEmotion,
  requestCreatePostReport,
  requestCreatePostScrap,
  requestCreateReceivedPost,
  requestDeletePost,
  requestDeletePostEmotion,
  requestDeletePostScrap,
  requestFetchCommunityPosts,
  requestFetchCommunityPostsOnlyUser,
  requestFetchCommunitySubjects,
  requestFetchGuestPost,
  requestFetchHotPosts,
  requestFetchHotPostsOfSubject,
  requestFetchHotPostsWeekly,
  requestFetchPost,
  requestFetchSpotGroupTag,
  requestFetchSpotRecommend,
  requestFetchSubjectByTitle,
  requestFetchSuggestionPosts,
  requestUpdatePost,
} from "./posts";

// Jest lifts this call above the imports, so modules that import getFcmToken get the mock, which
// resolves to null.
jest.mock("@/platform/push", () => ({ getFcmToken: async () => null }));

const service = testService();
// Only resets; each test chooses its own user, and several switch between the two sides of a
// conversation.
beforeEach(() => service.reset());

/**
 * Takes the first match, so the title must belong to an existing subject.
 */
const subjectId = async (title: string) => (await requestFetchSubjectByTitle(title)).rows[0].id;
/**
 * Depth 1 leaves out comments and replies, so the count changes only with the user's posts.
 */
const myPosts = () => requestFetchCommunityPostsOnlyUser({ isMyPost: true, depth: 1 });

test("a post's tree, counts and lists follow every write", async () => {
  await service.signIn("rich");
  // Kept for the end of the test, where deleting the post must bring the count back to this
  // number.
  const before = (await myPosts()).count!;
  const postSubjectId = await subjectId("동네소식");
  const place = { refSpotGroupId: spotIds.golden };
  const postId = await requestCreatePost({ postSubjectId, body: "새 벤치가 생겼어요 #산책로", mediaIds: [], ...place });
  expect((await myPosts()).rows[0]).toMatchObject({ id: postId, postSubject: { title: "동네소식" } });
  // A draft has no field for tags: the service has to find the tag in the text of the body.
  expect((await requestFetchCommunityPosts({ hashtag: "산책로" })).rows).toHaveLength(1);

  await service.signIn("poor");
  const commentId = await requestCreatePost({ parentPostId: postId, body: "앉아봤어요" });
  await requestCreatePostEmotion({ postId, type: "LOVE" });
  await service.signIn("rich");
  await requestCreatePost({ parentPostId: commentId, body: "편한가요?" });
  await requestCreatePostEmotion({ postId: commentId, type: "HEART" });
  await requestCreatePostScrap(postId);
  // The post has depth 1, its comment 2 and the reply 3. The LOVE came from the other user, so it
  // shows in loveCnt but not in myLike, whereas the reader's own HEART on the comment shows in
  // both likesCnt and myLike.
  expect((await requestFetchPost({ postId })).row).toMatchObject({
    loveCnt: 1,
    myLike: undefined,
    postScrap: expect.anything(),
    childPosts: [{ depth: 2, likesCnt: 1, myLike: { type: "HEART" }, childPosts: [{ depth: 3, body: "편한가요?" }] }],
  });
  await requestDeletePostScrap(postId);
  await requestDeletePostEmotion({ postId: commentId });
  await requestCreatePostReport({ postId: commentId, reason: "기타" });
  // Leaves out refSpotGroupId, and the place is expected to be gone afterwards: an update doesn't
  // keep a place that isn't sent again.
  await requestUpdatePost({ postId, postSubjectId, body: "벤치가 두 개예요", mediaIds: [] });
  // The comment loses its like and appears as reported to the user who reported it, but it stays
  // in the tree.
  expect((await requestFetchPost({ postId })).row).toMatchObject({
    body: "벤치가 두 개예요",
    refSpotGroup: undefined,
    postScrap: undefined,
    childPosts: [{ likesCnt: 0, isBlindedOrReported: true }],
  });

  // The comment belongs to the other user, so owning the post above it gives no right to delete
  // it.
  await expect(requestDeletePost(commentId)).rejects.toMatchObject({ statusCode: 403 });
  await requestDeletePost(postId);
  await expect(requestFetchPost({ postId })).rejects.toMatchObject({ statusCode: 404 });
  // Deleting the post takes the comment below it along.
  await expect(requestFetchPost({ postId: commentId })).rejects.toMatchObject({ statusCode: 404 });
  expect((await myPosts()).count).toBe(before);
});

test("a bounty goes from the writer to the chosen comment, once, and only if there are points", async () => {
  await service.signIn("rich");
  const [request, question] = [await subjectId("해주세요"), await subjectId("궁금해요")];
  await service.signIn("poor");
  const ask = (point: number) => requestCreatePost({ postSubjectId: question, body: "어디가 조용해요?", point });
  // The writer has 60 points when paying, as the 10 left after a bounty of 50 show. Asking for 100
  // must still succeed, because a question is charged when its bounty is given and not when it is
  // posted.
  const [cheap, dear] = [await ask(50), await ask(100)];
  await service.signIn("rich");
  const answers = [cheap, dear].map((parentPostId) => requestCreatePost({ parentPostId, body: "강변이요" }));
  // Both answers are sent at once, but Promise.all keeps the order of the array, so cheapAnswer
  // belongs to cheap whichever arrives first.
  const [cheapAnswer, dearAnswer] = await Promise.all(answers);
  // Read after the answers are written, so that only the bounty can lie between this total and the
  // later one.
  const before = (await requestFetchUser()).row.totalPoint;
  // Seen by someone other than the writer, hence the status for other users.
  expect((await requestFetchPost({ postId: cheap })).row.description).toBe(postPointStatus.PRE_PAYMENT_OTHER_USER_QNA);

  await service.signIn("poor");
  // 100 is more than the writer has. The refusal must cost nothing, or the payout of 50 that
  // follows would not leave 10.
  await expect(requestCreateReceivedPost(dearAnswer)).rejects.toMatchObject({
    errorCode: "ERROR_POINTS_TO_BE_GIVEN_EXCEED_CURRENT_POINTS",
  });
  expect(await requestCreateReceivedPost(cheapAnswer)).toEqual({ awardedPoints: 50, remainingPoints: 10 });
  // A second payout for the same comment is refused, so the receiver's total below rises by 50 and
  // not by 100.
  await expect(requestCreateReceivedPost(cheapAnswer)).rejects.toMatchObject({ statusCode: 400 });
  const { row } = await requestFetchPost({ postId: cheap });
  expect(row).toMatchObject({ description: postPointStatus.PAID, postPoint: { receivedPostId: cheapAnswer } });
  await service.signIn("rich");
  expect((await requestFetchUser()).row.totalPoint).toBe(before + 50);

  // Ends one minute from now: the bounty is still open for the checks that follow, and moving the
  // clock by 5 minutes takes it past the end.
  const pointEndedAt = new Date(Date.now() + 60_000).toISOString();
  const postId = await requestCreatePost({ postSubjectId: request, body: "봐주세요", point: 100, pointEndedAt });
  // Reads the status anew on each call, for whoever is signed in at that moment.
  const state = async () => (await requestFetchPost({ postId })).row.description;
  await service.signIn("poor");
  await requestCreatePost({ parentPostId: postId, body: "보고 왔어요" });
  await service.signIn("rich");
  expect(await state()).toBe(postPointStatus.PRE_PAID_WRITER);
  const reason = { postId, reason: "성의 없는 댓글" };
  // While the time for the bounty is running, a reason for not paying is refused.
  await expect(requestCreatePointUnpaidReason(reason)).rejects.toMatchObject({ statusCode: 400 });
  await service.control("move-clock", { minutes: 5 });
  // Nothing was written since the last look but a refused reason, so the passing of the end alone
  // must change the status.
  expect(await state()).toBe(postPointStatus.REASON_ENTERED);
  await requestCreatePointUnpaidReason(reason);
  // Giving the reason closes the matter and moves the status on once more.
  expect(await state()).toBe(postPointStatus.EXPIRED);
  // Cuts the milliseconds, so that an end of 12:00:00.123Z is sent as 12:00:00Z. The service must
  // take this for the same end and keep the reason already given.
  const unchanged = { point: 100, pointEndedAt: `${pointEndedAt.slice(0, 19)}Z` };
  await requestUpdatePost({ postId, postSubjectId: request, body: "고쳤어요", ...unchanged });
  expect((await requestFetchPost({ postId })).row.postPoint?.reason).toBe("성의 없는 댓글");
});

test("one's comments outlive the posts that they stand under, which can't be opened any more", async () => {
  await service.signIn("poor");
  const [deleted, blinded] = [await requestCreatePost({ body: "하나" }), await requestCreatePost({ body: "둘" })];
  await service.signIn("rich");
  // Awaits each comment in turn, so the one under the blinded post is surely the newer; the order
  // expected below rests on that.
  for (const parentPostId of [deleted, blinded]) await requestCreatePost({ parentPostId, body: "댓글" });
  await service.control("blind-post", { id: blinded });
  await service.signIn("poor");
  await requestDeletePost(deleted);
  // Without isMyPost the list covers what others wrote too, and there the comments vanish together
  // with their posts. The large page keeps them from being missed merely because they stand
  // further down.
  expect(
    (await requestFetchCommunityPostsOnlyUser({ depth: 2, pageSize: 99 })).rows.map(({ body }) => body),
  ).not.toContain("댓글");

  await service.signIn("rich");
  const { rows } = await requestFetchCommunityPostsOnlyUser({ isMyPost: true, depth: 2 });
  // The newest comes first, so the two comments appear in the reverse order of writing, each still
  // naming its post.
  expect(rows.slice(0, 2).map(({ parentPost }) => parentPost?.id)).toEqual([blinded, deleted]);
  for (const postId of [deleted, blinded]) {
    // The id in parentPost is therefore no promise that the post can be read.
    await expect(requestFetchPost({ postId })).rejects.toMatchObject({ statusCode: 404 });
  }
});

test("a question whose writer has left promises nothing", async () => {
  await service.signIn("poor");
  const postId = await requestCreatePost({ body: "어디가 조용해요?", point: 50 });
  await requestExit();
  await service.signIn("rich");
  // The question itself can still be opened; only the bounty and its status are gone, as nobody is
  // left to pay.
  expect((await requestFetchPost({ postId })).row).toMatchObject({ postPoint: undefined, description: undefined });
});

test("the town talks: every subject, hot posts, suggestions and all states of a bounty", async () => {
  const titles = (await requestFetchCommunitySubjects()).rows.map(({ title }) => title);
  expect(titles).toEqual(expect.arrayContaining(["해주세요", "궁금해요", "동네스팟", "스테이션"]));
  // Subject 0 stands for all subjects.
  expect((await requestFetchCommunityPosts({ postSubjectId: 0 })).count).toBeGreaterThan(40);
  expect((await requestFetchHotPosts()).length).toBe(3);
  expect((await requestFetchHotPostsWeekly())[0]).toMatchObject({ likesCnt: expect.any(Number), isLikedByMe: false });
  // One hot post for each subject, so both lists of titles must match once sorted. A subject
  // without any hot post would fail here.
  expect((await requestFetchHotPostsOfSubject()).map(({ postSubject }) => postSubject?.title).sort()).toEqual(
    titles.sort(),
  );
  expect((await requestFetchSuggestionPosts())[0].post.body).toBeTruthy();

  await service.signIn("rich");
  // Five pages of the default size cover up to 50 posts, enough to meet every status.
  const pages = [1, 2, 3, 4, 5].map((page) => requestFetchCommunityPostsOnlyUser({ postSubjectId: 0, page }));
  const posts = (await Promise.all(pages)).flatMap(({ rows }) => rows);
  // Comparing sets checks both ways: each status in postPointStatus has to occur in the seeded
  // posts, and no other may. The undefined stands for posts without a status.
  expect(new Set(posts.map(({ description }) => description))).toEqual(
    new Set([...Object.values(postPointStatus), undefined]),
  );

  expect((await requestFetchSpotGroupTag("물빛"))[0]).toMatchObject({ name: "물빛광장 분수대" });
  expect(await requestFetchSpotRecommend({ latitude: 37.528, longitude: 126.929 })).toHaveLength(5);
});

test("no posts at all is told apart for a customer, and a diary is for its writer alone, who finds it among what was saved", async () => {
  // What lastPage(1) gives: no rows, and a nextPage of 1 + 1.
  const nothing = { rows: [], nextPage: 2, isLast: true };
  expect(await requestFetchCommunityPosts({ regionId: 99 })).toEqual(nothing);
  await service.signIn("rich");
  // isEmpty is set only where a 404 was caught, so this also shows how the service answers a
  // customer when nothing matches.
  expect(await requestFetchCommunityPostsOnlyUser({ regionId: 99 })).toEqual({ ...nothing, isEmpty: true });
  const diary = await requestFetchCommunityPostsOnlyUser({ postLocationEnum: "PERSONAL_SPOT", isMyPost: true });
  expect(diary.rows).toHaveLength(2);
  // Saving a diary entry must make it appear among the saved posts, although it stands at a
  // personal spot.
  await requestCreatePostScrap(diary.rows[0].id);
  const saved = await requestFetchCommunityPostsOnlyUser({ isScrap: true, pageSize: 50 });
  expect(saved.rows.map(({ id }) => id)).toContain(diary.rows[0].id);
  service.signOut();
  // A guest gets the same 404 as for a deleted post, so the answer doesn't tell that the diary
  // exists.
  await expect(requestFetchGuestPost({ postId: diary.rows[0].id })).rejects.toMatchObject({ statusCode: 404 });
});
