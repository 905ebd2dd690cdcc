import { useEffect } from "react";

import { customRenewalCommunityEventCategories as events, sendView } from "@/analytics";
import { AppError } from "@/api";
import { emotionCounts } from "@/components";
import type { PostLikeType } from "@/constants";
import { useEvent, useReloadOnFocus } from "@/hooks";
import { build, type ChildPostRow, Post, type PostWithCommentsRow } from "@/models";
import { changeRow, invalidate, noteDeed, outdate, queryClient, queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { labelOf } from "../shared/labelOf";
import { fetchPost } from "../shared/reading";

/** What the viewer thinks of an entry; none takes an earlier reaction back. */
type Reaction = { entryId: number; type: PostLikeType | null };

const changedBy = (type: PostLikeType | null, old: PostLikeType | undefined, counted: PostLikeType) =>
  Number(type === counted) - Number(old === counted);

const commentWith = (comment: ChildPostRow, { entryId, type }: Reaction): ChildPostRow =>
  comment.id === entryId
    ? {
        ...comment,
        myLike: type && { type },
        likesCnt: (comment.likesCnt ?? 0) + changedBy(type, comment.myLike?.type, "HEART"),
      }
    : { ...comment, childPosts: comment.childPosts?.map((reply) => commentWith(reply, { entryId, type })) };

const postWith = (row: PostWithCommentsRow, { entryId, type }: Reaction): PostWithCommentsRow => {
  if (row.id !== entryId) {
    return { ...row, childPosts: row.childPosts?.map((comment) => commentWith(comment, { entryId, type })) };
  }
  const changed = { ...row, myLike: type && { type } };
  for (const { type: counted, countKey } of emotionCounts) {
    changed[countKey] = (row[countKey] ?? 0) + changedBy(type, row.myLike?.type, counted);
  }
  return changed;
};

/** Lists with posts that aren't read anew whenever they come to the front. */
const lists = [
  queryKeys.placePosts,
  "latestSharedSpotPosts",
  "latestStationPosts",
  "requestFetchHotPostsOfSubjectOnlyUser",
];

/** A post with its comments. It is read whenever the page comes to the front; once there, a failed read leaves it. */
export const usePost = (id: number) => {
  const userId = useUserStore(({ user }) => user?.id);
  const key = ["requestFetchPost", userId, id];
  const { data, error, dataUpdatedAt, refetch } = useServerQuery({
    key,
    queryFn: async () => (await fetchPost({ postId: id })).row,
    retry: false,
    keepPrevious: true,
    onFetched: ({ body }) => sendView(events.COMM_POST_DETAIL, { label: labelOf(body) }),
  });
  useReloadOnFocus(refetch);
  /** Whoever goes back to a list has seen here what others have written since, or that the post has gone from everywhere. */
  const bringListsUpToDate = useEvent(() => {
    if (AppError.from(error).statusCode === 404) noteDeed();
    else void outdate(lists);
  });
  useEffect(() => bringListsUpToDate, [bringListsUpToDate]);

  /** Shows a reaction that the service has taken. An answer that was on its way may not know of it yet. */
  const showReaction = useEvent((entryId: number, type: PostLikeType | null) => {
    const change = (row: PostWithCommentsRow) => postWith(row, { entryId, type });
    queryClient.setQueryData<PostWithCommentsRow>(key, (row) => row && change(row));
    for (const list of lists) changeRow(list, entryId, change);
    if (queryClient.isFetching({ queryKey: key })) void invalidate(key);
  });

  return {
    post: data && build(Post, data),
    comments: build(Post.ChildPost, data?.childPosts ?? []),
    error,
    updatedAt: dataUpdatedAt,
    refetch,
    showReaction,
  };
};
