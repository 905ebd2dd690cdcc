import type { PersonalSpot, SharedSpot, StoreSpot } from "@/models";

/** Comments and reviews on spots. With a comment an editor changes that one; else it begins a new one. */
export type CommentsParams = {
  SharedSpotCommentDetail: { spot: SharedSpot; comment: SharedSpot.Comment; focus?: boolean };
  SharedSpotCommentDetailWithFetch: { spotId: number; commentId: number; focus?: boolean };
  PersonalSpotComment: { spotId: number; comment?: PersonalSpot.Comment };
  SharedSpotComment: { spotId: number; comment?: SharedSpot.CommentBase };
  StoreSpotComment: { spot: StoreSpot; comment?: StoreSpot.Comment };
  MyStoreSpotComment: undefined;
  MyPersonalSpotComment: undefined;
  MySharedSpotComment: undefined;
};
