/*
 * Puts a sent post into the query cache from what was written, so that it can be seen without
 * fetching it again. Both ways in build the same contents with contentsOf: showChangedPost lays
 * them over the rows already cached, while showNewPost makes a whole row around them and adds it
 * to the lists. They need the draft that was sent, as its media ids are matched with the photos.
 */
import type { PostDraft } from "@/api";
import type { Post, PostRow, PostWithCommentsRow } from "@/models";
import { addRow, changeWriting, queryClient, queryKeys } from "@/query";
import { SUBJECT_ALL_DATA, useUserStore } from "@/stores";
import { now, storedPhotos } from "@/utils";

import type { usePostDraft } from "./usePostDraft";

type Written = ReturnType<typeof usePostDraft>;
type Place = { postLocation?: NonNullable<PostRow["postLocation"]>; postSpotGroup?: Post.RefSpotGroup };

/**
 * Cached rows have the coordinates as lat and lng, so they are copied out of location. No place
 * stays undefined.
 */
const placeRow = (place?: Post.RefSpotGroup) =>
  place && { ...place, lat: place.location.latitude, lng: place.location.longitude };

/**
 * A draft without points clears postPoint. Otherwise the new values go over the old ones, so other
 * fields of an earlier postPoint survive an edit.
 */
const contentsOf = ({ subject, spot, photos }: Written, draft: PostDraft, postPoint?: PostRow["postPoint"]) => ({
  body: draft.body.trim(),
  postMedias: storedPhotos(photos, draft.mediaIds ?? []),
  postSubject: subject,
  refSpotGroup: placeRow(spot),
  postPoint: draft.point
    ? { ...postPoint, point: draft.point, pointEndedAt: draft.pointEndedAt, updatedAt: now().toISOString() }
    : undefined,
});

export const showChangedPost = (id: number, written: Written, draft: PostDraft) =>
  changeWriting<PostRow>("post", id, (row) => ({ ...row, ...contentsOf(written, draft, row.postPoint) }));

/** On its own page, and first in the lists that it belongs to. */
export const showNewPost = (
  id: number,
  written: Written,
  draft: PostDraft,
  { postLocation = "COMMUNITY", postSpotGroup }: Place,
) => {
  // The row names its writer and the cache key holds the user's id, so without a user nothing is
  // shown.
  const { user } = useUserStore.getState();
  if (!user) return;
  const { spotGroupId, personalSpotId } = draft;
  const row: PostWithCommentsRow = {
    id,
    depth: 1,
    customerId: user.id,
    customer: user,
    createdAt: now().toISOString(),
    postLocation,
    spotGroup: placeRow(postSpotGroup),
    personalSpot: personalSpotId === undefined ? undefined : { id: personalSpotId },
    childPosts: [],
    ...contentsOf(written, draft),
  };
  queryClient.setQueryData([queryKeys.post, user.id, id], row);
  // A post at a personal spot goes into that spot's list alone. Others go into the list of all
  // subjects, that of their own subject and that of the place.
  const lists =
    personalSpotId === undefined
      ? [
          [...queryKeys.posts, SUBJECT_ALL_DATA.id],
          [...queryKeys.posts, written.subject?.id],
          [...queryKeys.placePosts, spotGroupId],
        ]
      : [[...queryKeys.placePosts, { personalSpotId }]];
  for (const list of lists) addRow(list, row);
};
