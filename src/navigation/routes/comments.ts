import type { RouteRows } from "../route";

/** Comments and reviews on spots. */
export type CommentsParams = {
  SharedSpotCommentDetail: object | undefined;
  SharedSpotCommentDetailWithFetch: object | undefined;
  PersonalSpotComment: object | undefined;
  SharedSpotComment: object | undefined;
  StoreSpotComment: object | undefined;
  MyStoreSpotComment: object | undefined;
  MyPersonalSpotComment: object | undefined;
  MySharedSpotComment: object | undefined;
};

export const commentsRoutes: RouteRows<CommentsParams> = {
  SharedSpotCommentDetail: {},
  SharedSpotCommentDetailWithFetch: {},
  PersonalSpotComment: {},
  SharedSpotComment: {},
  StoreSpotComment: {},
  MyStoreSpotComment: { title: "내가 쓴 매장 리뷰" },
  MyPersonalSpotComment: { title: "내 스팟 작성글" },
  MySharedSpotComment: { title: "동네 스팟 작성글" },
};
