import { useEffect } from "react";

import { customRenewalCommunityEventCategories as events, sendView } from "@/analytics";
import { AppError } from "@/api";
import { emotionCounts } from "@/components";
import type { PostLikeType } from "@/constants";
import { useEvent, useReloadOnFocus } from "@/hooks";
import { build, type ChildPostRow, Post, type PostRow } from "@/models";
import { changeWriting, noteDeed, outdate, queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { labelOf } from "../shared/labelOf";
import { fetchPost } from "../shared/reading";

const changedBy = (type: PostLikeType | null, old: PostLikeType | undefined, counted: PostLikeType) =>
  Number(type === counted) - Number(old === counted);

const commentWith = (comment: ChildPostRow, type: PostLikeType | null): ChildPostRow => ({
  ...comment,
  myLike: type ? { type } : undefined,
  likesCnt: (comment.likesCnt ?? 0) + changedBy(type, comment.myLike?.type, "HEART"),
});

const postWith = (row: PostRow, type: PostLikeType | null): PostRow => {
  const changed = { ...row, myLike: type ? { type } : undefined };
  for (const { type: counted, countKey } of emotionCounts) {
    changed[countKey] = (row[countKey] ?? 0) + changedBy(type, row.myLike?.type, counted);
  }
  return changed;
};

/** A post with its comments. It is read whenever the page comes to the front; once there, a failed read leaves it. */
export const usePost = (id: number) => {
  const userId = useUserStore(({ user }) => user?.id);
  const { data, error, dataUpdatedAt, refetch } = useServerQuery({
    key: [queryKeys.post, userId, id],
    queryFn: async () => (await fetchPost({ postId: id })).row,
    retry: false,
    keepPrevious: true,
    onFetched: ({ body }) => sendView(events.COMM_POST_DETAIL, { label: labelOf(body) }),
  });
  useReloadOnFocus(refetch);
  /** Whoever goes back to a list has seen here what others have written since, or that the post has gone from everywhere. */
  const bringListsUpToDate = useEvent(() => {
    if (AppError.from(error).statusCode === 404) noteDeed();
    else void outdate([queryKeys.postLists]);
  });
  useEffect(() => bringListsUpToDate, [bringListsUpToDate]);

  /** Shows a reaction that the service has taken; none takes an earlier one back. */
  const showReaction = useEvent((entryId: number, type: PostLikeType | null) => {
    if (entryId === id) changeWriting<PostRow>("post", id, (row) => postWith(row, type));
    else changeWriting<ChildPostRow>("post", entryId, (row) => commentWith(row, type));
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
