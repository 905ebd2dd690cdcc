/*
 * Checks how posts, comments, promised points and the places named in a post are read from their
 * rows. Two minimal rows serve as the base, and each test adds the columns it is about. The
 * cutting of texts is compared through `show`, which marks links and hashtags so that a list of
 * pieces can be read at a glance. The clock runs normally here, so dates are set relative to the
 * present.
 */
import { build } from "../model";
import { type ChildPostRow, getFormattedMaximumCount, Post, type PostPointRow, type PostRow } from ".";

const row: PostRow = { id: 1, customerId: 5, createdAt: "2024-05-01T00:00:00Z", body: "" };
const commentRow: ChildPostRow = { ...row, depth: 2 };

/** Pieces as texts: links in <>, hashtags in []. */
const show = (pieces: { text: string; isUrl: boolean; isHash?: boolean }[]) =>
  pieces.map(({ text, isUrl, isHash }) => (isUrl ? `<${text}>` : isHash ? `[${text}]` : text));

test.each([
  ["", []],
  ["  \n", ["  \n"]],
  ["안녕#산책#길 # ##", ["안녕", "[#산책]", "[#길]", " ", "#", " ", "#", "#"]],
  ["글https://a.kr/#b 끝", ["글", "<https://a.kr/#b>", " ", "끝"]],
  ["what http://a", ["w", "h", "at", " ", "http://a"]],
  ["https:// x", ["h", "ttps://", " ", "x"]],
])("the post %j is cut into %j", (body, pieces) => {
  const { bodyWithStateArray } = build(Post, { ...row, body });
  expect(show(bodyWithStateArray)).toEqual(pieces);
  // However a text is cut, the pieces joined again must give the body, with no character lost or
  // doubled.
  expect(bodyWithStateArray.map(({ text }) => text).join("")).toBe(body);
});

test("a comment is cut at links only", () => {
  const comment = build(Post.ChildPost, { ...commentRow, body: "the #길 https://a.kr" });
  expect(show(comment.bodyWithStateArray)).toEqual(["t", "h", "e", " ", "#길", " ", "<https://a.kr>"]);
});

test("a blinded comment hides its text and pictures, a blinded reply doesn't", () => {
  const blinded = {
    ...commentRow,
    body: "글",
    isBlindedOrReported: true,
    postMedias: [{ media: { id: 1, largeFullUrl: "/a.jpg" } }],
  };
  // Depth 2 is a comment and depth 3 a reply; the same blinded row is read as both.
  const read = (depth: number) => {
    const { type, body, postMediaUrls } = build(Post.ChildPost, { ...blinded, depth });
    return [type, body, postMediaUrls];
  };
  expect(read(2)).toEqual(["COMMENT", "현재 확인할 수 없는 댓글이에요.", []]);
  expect(read(3)).toEqual(["REPLY", "글", ["/a.jpg"]]);
});

test("an author who has left has only a stand-in name", () => {
  expect(build(Post, { ...row, customer: undefined }).customer).toEqual({ nick: "탈퇴한 회원" });
});

test("counts", () => {
  const replies = [commentRow, commentRow];
  const comments = build(Post.ChildPost, [{ ...commentRow, childPosts: replies }, commentRow]);
  // Replies count too: two comments, one of them with two replies, make 4.
  expect([Post.getCommentCount([]), Post.getCommentCount(comments)]).toEqual([0, 4]);
  expect([99, 100, undefined].map(getFormattedMaximumCount)).toEqual(["99", "99+", ""]);
  expect(Post.getFormattedCount()).toBe("0");
});

describe("the promised points", () => {
  // A minute either way leaves room for a slow run on the real clock.
  const past = new Date(Date.now() - 60_000).toISOString();
  const future = new Date(Date.now() + 60_000).toISOString();
  // An award end in the past closes nothing while the point end is missing, and a future award end
  // keeps the points open after the point end. A received post closes them without any end date,
  // and a reason does so together with a past point end.
  test.each<[Partial<PostPointRow>, boolean]>([
    [{}, false],
    [{ awardEndedAt: past }, false],
    [{ pointEndedAt: past, awardEndedAt: future }, false],
    [{ pointEndedAt: past, awardEndedAt: past }, true],
    [{ receivedPostId: 3 }, true],
    [{ pointEndedAt: past, reason: "기타" }, true],
  ])("%j are closed: %s", (changes, isClosed) => {
    const point = build(Post.PostPoint, { point: 100, updatedAt: past, ...changes });
    expect(point.isPointClosed).toBe(isClosed);
  });
});

test("places of a post", () => {
  const group = { id: 1, name: "여덟글자의이름임", spotGroupType: "stationOnly", lat: 37, lng: 127 } as const;
  expect(build(Post.SpotGroup, group)).toMatchObject({
    spotGroupTypeString: "스테이션",
    shortName: "여덟글자의이름임",
  });
  // One character more than the eight that still fit: the first eight stay and "..." follows.
  const longer = { ...group, name: `${group.name}!`, spotGroupType: "virtualSpotOnly" } as const;
  expect(build(Post.SpotGroup, longer)).toMatchObject({
    spotGroupTypeString: "동네스팟",
    shortName: "여덟글자의이름임...",
  });

  const addressOf = (changes: object) => build(Post.RefSpotGroup, { ...group, ...changes }).fullAddress;
  // Street wins over `zibun`, and `zibun` over the region parts; with none of them there is a
  // dash. The two leading spaces come from the missing first and second parts.
  expect([
    addressOf({}),
    addressOf({ regionDepth3: "매탄동" }),
    addressOf({ zibun: "12-3", regionDepth3: "매탄동" }),
    addressOf({ street: "효원로 1", zibun: "12-3" }),
  ]).toEqual(["-", "  매탄동", "12-3", "효원로 1"]);
  // The group has no owner and the user no id; two missing values must not count as a match.
  expect(build(Post.RefSpotGroup, group).isOwner(undefined)).toBe(false);
  expect(build(Post.RefSpotGroup, { ...group, owner: { id: 5 } }).isOwner(5)).toBe(true);
});
