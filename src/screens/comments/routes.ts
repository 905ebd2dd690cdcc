/*
 * Maps route names to the comment screens and to the parameters they take. Each row wraps its
 * require in a function, so a screen's module is loaded when that function is called, not when
 * this table is imported. The rows for the user's own writing carry a fixed title and name no
 * parameters.
 */
import type { CommentsParams } from "@/navigation/params/comments";
import type { RouteRows } from "@/navigation/route";

export const commentsRoutes: RouteRows<CommentsParams> = {
  SharedSpotCommentDetail: {
    screen: () => require("./SharedSpotCommentDetailScreen"),
    needs: ["spot", "comment"],
    objects: ["spot", "comment"],
  },
  SharedSpotCommentDetailWithFetch: {
    // Takes ids alone, so no objects are listed here, unlike the row above.
    screen: () => require("./SharedSpotCommentDetailWithFetchScreen"),
    needs: ["spotId", "commentId"],
  },
  PersonalSpotComment: {
    screen: () => require("./PersonalSpotCommentScreen"),
    needs: ["spotId"],
    pageFor: ["comment"],
    objects: ["comment"],
  },
  SharedSpotComment: {
    screen: () => require("./SharedSpotCommentScreen"),
    needs: ["spotId"],
    pageFor: ["comment"],
    objects: ["comment"],
  },
  StoreSpotComment: {
    screen: () => require("./StoreSpotCommentScreen"),
    needs: ["spot"],
    pageFor: ["comment"],
    objects: ["spot", "comment"],
  },
  MyStoreSpotComment: { screen: () => require("./MyStoreSpotCommentScreen"), title: "내가 쓴 매장 리뷰" },
  MyPersonalSpotComment: { screen: () => require("./MyPersonalSpotCommentScreen"), title: "내 스팟 작성글" },
  MySharedSpotComment: { screen: () => require("./MySharedSpotCommentScreen"), title: "동네 스팟 작성글" },
};
