/** @jest-environment node */
import { testService } from "../../server/testing";
import { personalSpotIds, spotIds } from "../../server/seed/placeIds";
import { client } from "./client";
import {
  requestCreatePersonalSpotComment,
  requestCreateSharedSpotComment,
  requestDeleteComment,
  requestEditComment,
  requestFetchMyPersonalSpotComments,
  requestFetchMySharedSpotComments,
  requestFetchSharedSpotComment,
  requestLikeComment,
  requestReportComment,
  requestUnlikeComment,
} from "./comments";
import {
  requestCreateMissionComment,
  requestCreateMissionCommentHeart,
  requestDeleteMissionComment,
  requestFetchMissionComment,
  requestFetchMissionComments,
  requestFetchMissionCommentsWithCustomer,
  requestUpdateMissionComment,
} from "./missionComments";
import {
  requestCreateNeighborhoodCommunity,
  requestCreateNeighborhoodCommunityComment,
  requestCreateNeighborhoodCommunityLike,
  requestDeleteNeighborhoodCommunity,
  requestFetchNeighborhoodCommunities,
  requestFetchNeighborhoodCommunity,
  requestFetchNeighborhoodCommunityComment,
  requestUpdateNeighborhoodCommunity,
} from "./neighborhood";

const service = testService();
// The tests write to and delete from one service, so it is set back before each of them; otherwise
// the first rows and the counts below would depend on what ran earlier.
beforeEach(() => service.reset());

test("a spot's comments keep their replies, likes and changes", async () => {
  await service.signIn("rich");
  // Reads the list anew at each call, through the bare client: the rows keep the service's own
  // field names, such as `totalLikeCnt`, instead of being built into a model.
  const mine = async () =>
    (await client.get("/customers/me/communities", { params: { type: "spotGroup", page: 1 } })).data.rows[0];
  await requestCreateSharedSpotComment({ spotId: spotIds.stage, body: "첼로 소리가 좋아요" });
  // Creating a comment resolves to nothing, so its id has to be read back. The newest comes first,
  // hence the first row is the one just written.
  const { id } = await mine();
  // The reply belongs in its parent's `childComments`. As a row of its own it would be the newest,
  // and `mine` would return it in place of the comment being checked.
  await requestCreateSharedSpotComment({ spotId: spotIds.stage, body: "내일도 온대요", parentId: id });
  await requestLikeComment(id);
  await requestEditComment({ commentId: id, body: "바이올린이었네요" });
  await requestReportComment({ id, reason: "기타" });
  expect(await mine()).toMatchObject({
    description: "바이올린이었네요",
    totalLikeCnt: 1,
    isLiked: true,
    childComments: [{ description: "내일도 온대요" }],
    spotGroup: { name: "한강공원 버스킹 무대" },
  });
  await requestUnlikeComment(id);
  expect(await mine()).toMatchObject({ totalLikeCnt: 0, isLiked: false });
  await requestDeleteComment(id);
  // The like shows that the comment is gone: without one to like, the answer is 404.
  await expect(requestLikeComment(id)).rejects.toMatchObject({ statusCode: 404 });
});

test("a note is its writer's alone, and nobody writes where nothing is any more", async () => {
  await service.signIn("rich");
  const { rows } = await requestFetchMyPersonalSpotComments(1);
  const [{ id }] = rows;
  // The same contents are accepted from the spot's owner here and refused to somebody else further
  // down, so the person is the only difference.
  const own = { spotId: personalSpotIds.work, body: "나만 볼 글" };
  await requestCreatePersonalSpotComment(own);
  const [comment] = (await requestFetchMySharedSpotComments(1)).rows;

  await service.signIn("poor");
  // Functions, not promises: each call starts when the loop reaches it. Promises made here would
  // all run at once, and a later one could reject before anything handles it.
  const refused = [
    () => requestFetchSharedSpotComment(id),
    () => requestLikeComment(id),
    () => requestCreatePersonalSpotComment(own),
    () => requestCreateSharedSpotComment({ spotId: spotIds.extinctVisited, body: "늦었네요" }),
    () => requestCreateSharedSpotComment({ spotId: spotIds.stage, body: "여기가 아니에요", parentId: comment.id }),
  ];
  for (const call of refused) await expect(call()).rejects.toMatchObject({ statusCode: 404 });
  // For others the note is gone already; it stays all the same.
  await requestDeleteComment(id);
  // The list is that of whoever is signed in, so the writer has to be back to show that the other
  // person's deletion changed nothing.
  await service.signIn("rich");
  expect((await requestFetchMyPersonalSpotComments(1)).rows).toContainEqual(expect.objectContaining({ id }));
});

test("missions' comments: replies, hearts, and two ways to have none", async () => {
  await service.signIn("rich");
  expect(await requestFetchMissionCommentsWithCustomer()).toMatchObject({ isLast: false, count: 12 });
  await requestCreateMissionComment({ body: "서른 번째 체크인!", missionCommentMediaIds: [] });
  const [comment] = (await requestFetchMissionCommentsWithCustomer({ customerId: 1 })).rows;
  await requestCreateMissionComment({ body: "축하해요", parentMissionCommentId: comment.id });
  await requestCreateMissionCommentHeart(comment);
  await requestUpdateMissionComment({ id: comment.id, body: "서른한 번째!" });
  expect(await requestFetchMissionComment(comment.id)).toMatchObject({
    body: "서른한 번째!",
    heartCnt: 1,
    hasHeart: true,
    isMyComment: true,
    childMissionComments: [{ body: "축하해요" }],
  });
  await requestDeleteMissionComment(comment);

  await service.reset("quiet");
  await service.signIn("newcomer");
  // Here having none is an empty last page, with `nextPage` one above the page asked for, 1 + 1 =
  // 2. The other list rejects with 404 for the same emptiness, so whoever calls it has to deal
  // with that.
  expect(await requestFetchMissionCommentsWithCustomer()).toEqual({ rows: [], nextPage: 2, isLast: true });
  await expect(requestFetchMissionComments()).rejects.toMatchObject({ statusCode: 404 });
});

test("a story stands on the map with its likes and comments until it is deleted", async () => {
  await service.signIn("rich");
  const here = { latitude: 37.528, longitude: 126.929, zoomLevel: 16 };
  const onMap = async (type?: "Story" | "Review") =>
    (await requestFetchNeighborhoodCommunities({ ...here, type })).rows;
  // Both are read before the story exists, so `all` is the number to come back to after the
  // deletion. The comparison needs at least one entry that is no review, or the filter would show
  // no effect.
  const [all, reviews] = [await onMap(), await onMap("Review")];
  expect(all.length).toBeGreaterThan(reviews.length);

  const { row } = await requestCreateNeighborhoodCommunity({
    type: "Story",
    topic: "Everyday",
    description: "무지개가 떴어요",
    lat: here.latitude,
    lng: here.longitude,
    regionDepth1: "서울",
    regionDepth2: "영등포구",
    regionDepth3: "여의도동",
    street: "",
    zibun: "여의도동 1",
    neighborhoodCommunityMediaIds: [],
  });
  await requestCreateNeighborhoodCommunityLike(row.id);
  await requestCreateNeighborhoodCommunityComment({ id: row.id, description: "쌍무지개네요" });
  await requestUpdateNeighborhoodCommunity({
    id: row.id,
    topic: "ETC",
    description: "아직 떠 있어요",
    neighborhoodCommunityMediaIds: [],
  });
  expect((await requestFetchNeighborhoodCommunity(row.id)).row).toMatchObject({
    topic: "ETC",
    isLiked: true,
    totalCommentsCnt: 1,
  });
  expect((await requestFetchNeighborhoodCommunityComment({ id: row.id })).rows).toHaveLength(1);
  await requestDeleteNeighborhoodCommunity(row.id);
  expect(await onMap()).toHaveLength(all.length);
});
