import type { PostLikeType } from "@/constants/enums/community";
import {
  build,
  type ChildPostRow,
  Post,
  type PostRefSpotGroupRow,
  type PostRow,
  type PostWithCommentsRow,
} from "@/models";
import type { Location } from "@/utils";

import type { Deed } from "./client";
import { lastPage, type ListBody, orWhenMissing, type Page, pageOf } from "./page";
import type { Report } from "./reports";
import { requestBody, requestList, requestRemoval } from "./request";

// Guests read under /posts; a signed-in user reads the same under /customers/posts ("OnlyUser"), where
// the answers also tell what the user did with a post.

/** A theme of the community. */
export type CommunitySubjectRow = {
  id: number;
  title: string;
  viewable: boolean;
  iconType: "NONE" | "EVENT" | "POINT";
  isHighlighted: boolean;
  isHotSubject: boolean;
  sorting: number;
  /** Shown in an empty post body. */
  text: string;
};

/** A post, comment or reply as lists carry it. */
export type PostListRow = PostRow & {
  childPosts?: ChildPostRow[];
  /** Held at the top of its subject. */
  isTopFixed: boolean;
  /** The post that a comment belongs to. */
  parentPost?: { id: number };
};

export type WeeklyPostRow = PostListRow & { likesCnt?: number; commentCnt?: number; isLikedByMe: boolean };

type SuggestionRow = { id: number; post: PostListRow };

export type HashtagRow = { id: number; name: string; sorting: number };

/** Which posts a list shows; `depth` 2 asks for comments. */
export type PostFilters = {
  page?: number;
  pageSize?: number;
  /** 0 stands for all. */
  postSubjectId?: number;
  postLocationEnum?: NonNullable<PostRow["postLocation"]>;
  regionId?: number;
  spotGroupId?: number;
  personalSpotId?: number;
  /** Without "#". */
  hashtag?: string;
  isMyPost?: boolean;
  isScrap?: boolean;
  depth?: number;
};

const fetchPosts = async (url: string, { page = 1, pageSize = 10, ...filters }: PostFilters) => {
  const queryParams = { ...filters, page, pageSize };
  return pageOf(await requestList<PostListRow>(url, queryParams), page, pageSize);
};

export const requestFetchCommunityPosts = (filters: PostFilters = {}): Promise<Page<PostListRow>> =>
  orWhenMissing(fetchPosts("/posts", filters), lastPage(filters.page ?? 1));

/** `isEmpty` tells "no posts at all" from a last page without rows. */
export const requestFetchCommunityPostsOnlyUser = (
  filters: PostFilters = {},
): Promise<Page<PostListRow> & { isEmpty?: boolean }> =>
  orWhenMissing(fetchPosts("/customers/posts", filters), { ...lastPage(filters.page ?? 1), isEmpty: true });

type PostBody = { row: PostWithCommentsRow };

export const requestFetchPost = ({ postId }: { postId: number }): Promise<PostBody> =>
  requestBody({ method: "get", url: `/customers/posts/${postId}` });

export const requestFetchGuestPost = ({ postId }: { postId: number }): Promise<PostBody> =>
  requestBody({ method: "get", url: `/posts/${postId}` });

const fetchRows = async <Row>(url: string, queryParams?: object): Promise<Row[]> =>
  (await requestList<Row>(url, queryParams)).rows;

/** Without a subject: of all subjects. */
export const requestFetchHotPosts = (postSubjectId?: number) =>
  fetchRows<PostListRow>("/posts/hot/current", { postSubjectId });

export const requestFetchHotPostsOnlyUser = (postSubjectId?: number) =>
  fetchRows<PostListRow>("/customers/posts/hot/current", { postSubjectId });

export const requestFetchHotPostsWeekly = () => fetchRows<WeeklyPostRow>("/posts/hot/weekly");

export const requestFetchHotPostsWeeklyOnlyUser = () => fetchRows<WeeklyPostRow>("/customers/posts/hot/weekly");

type HotPostsOfSubject = { postSubjectId: number; exceptPostId: number };

/** The hottest post of each subject, or the hot posts of the one given. */
export const requestFetchHotPostsOfSubject = (query?: HotPostsOfSubject) =>
  fetchRows<PostListRow>("/posts/hot/subjects", query);

export const requestFetchHotPostsOfSubjectOnlyUser = (query?: HotPostsOfSubject) =>
  fetchRows<PostListRow>("/customers/posts/hot/subjects", query);

export const requestFetchSuggestionPosts = () => fetchRows<SuggestionRow>("/post-suggestions");

export const requestFetchSuggestionPostsOnlyUser = () => fetchRows<SuggestionRow>("/customers/post-suggestions");

export const requestFetchCommunitySubjects = (): Promise<ListBody<CommunitySubjectRow>> =>
  requestList<CommunitySubjectRow>("/posts/subject");

export const requestFetchSubjectByTitle = (title: string): Promise<ListBody<CommunitySubjectRow>> =>
  requestList<CommunitySubjectRow>("/posts/subject", { title });

export const requestFetchRecommendHashtag = () => fetchRows<HashtagRow>("/customers/posts/hashtag/recommend");

export const requestFetchSpotGroupTag = async (name: string): Promise<Post.RefSpotGroup[]> =>
  build(Post.RefSpotGroup, await fetchRows<PostRefSpotGroupRow>("/customers/posts/spot-group/search", { name }));

export const requestFetchSpotRecommend = async ({ latitude, longitude }: Location): Promise<Post.RefSpotGroup[]> => {
  const position = { lat: latitude, lng: longitude };
  return build(Post.RefSpotGroup, await fetchRows<PostRefSpotGroupRow>("/customers/posts/spot/recommend", position));
};

/** What a writer sends. Comments and replies name the entry that they answer. */
export type PostDraft = {
  body: string;
  mediaIds?: number[];
  postSubjectId?: number;
  spotGroupId?: number;
  personalSpotId?: number;
  refSpotGroupId?: number;
  parentPostId?: number;
  /** The bounty, and the end of the time for it with its offset, such as 2024-05-01T23:59:59+09:00. */
  point?: number;
  pointEndedAt?: string;
};

/** Gives the new entry's id. */
export const requestCreatePost = async (draft: PostDraft, deed?: Deed): Promise<number> => {
  const { row } = await requestBody<{ row: { id: number } }>({
    method: "post",
    url: "/customers/posts",
    requestBody: draft,
    deed,
  });
  return row.id;
};

export const requestUpdatePost = async ({
  postId,
  ...changes
}: Partial<PostDraft> & { postId: number }): Promise<number> => {
  const { row } = await requestBody<{ row: { id: number } }>({
    method: "put",
    url: `/customers/posts/${postId}`,
    requestBody: changes,
  });
  return row.id;
};

export const requestDeletePost = (postId: number): Promise<void> => requestRemoval(`/customers/posts/${postId}`);

export const requestCreatePostScrap = async (postId: number): Promise<void> => {
  await requestBody({ method: "post", url: `/customers/posts/${postId}/scrap` });
};

export const requestDeletePostScrap = (postId: number): Promise<void> =>
  requestRemoval(`/customers/posts/${postId}/scrap`);

/** One emotion a user: the old one is deleted first. */
export const requestCreatePostEmotion = async ({
  postId,
  type,
}: {
  postId: number;
  type: PostLikeType;
}): Promise<void> => {
  await requestBody({
    method: "post",
    url: `/customers/posts/${postId}/likes`,
    requestBody: { type },
    isInPlace: true,
  });
};

export const requestDeletePostEmotion = ({ postId }: { postId: number }): Promise<void> =>
  requestRemoval(`/customers/posts/${postId}/likes`, { isInPlace: true });

/** Gives the post's bounty to a comment. */
export const requestCreateReceivedPost = async (
  commentId: number,
  deed?: Deed,
): Promise<{ awardedPoints: number; remainingPoints: number }> => {
  const { row } = await requestBody<{ row: { awardedPoints: number; remainingPoints: number } }>({
    method: "post",
    url: `/customers/posts/${commentId}/point`,
    deed,
  });
  return row;
};

type PostReport = Omit<Report, "id"> & { postId: number };

export const requestCreatePostReport = async ({ postId, ...report }: PostReport): Promise<void> => {
  await requestBody({ method: "post", url: `/customers/posts/${postId}/report`, requestBody: report });
};

/** Tells why nobody gets the bounty. */
export const requestCreatePointUnpaidReason = async ({ postId, ...reason }: PostReport): Promise<void> => {
  await requestBody({ method: "put", url: `/customers/posts/${postId}/unpaid`, requestBody: reason });
};
