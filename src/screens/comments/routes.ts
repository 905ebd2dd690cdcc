import type { CommentsParams } from "@/navigation/params/comments";
import type { RouteRows } from "@/navigation/route";

export const commentsRoutes: RouteRows<CommentsParams> = {
  SharedSpotCommentDetail: { screen: () => import("./SharedSpotCommentDetailScreen"), needs: ["spot", "comment"], objects: ["spot", "comment"] },
  SharedSpotCommentDetailWithFetch: { screen: () => import("./SharedSpotCommentDetailWithFetchScreen"), needs: ["spotId", "commentId"] },
  PersonalSpotComment: { screen: () => import("./PersonalSpotCommentScreen"), needs: ["spotId"], objects: ["comment"] },
  SharedSpotComment: { screen: () => import("./SharedSpotCommentScreen"), needs: ["spotId"], objects: ["comment"] },
  StoreSpotComment: { screen: () => import("./StoreSpotCommentScreen"), needs: ["spot"], objects: ["spot", "comment"] },
  MyStoreSpotComment: { screen: () => import("./MyStoreSpotCommentScreen"), title: "내가 쓴 매장 리뷰" },
  MyPersonalSpotComment: { screen: () => import("./MyPersonalSpotCommentScreen"), title: "내 스팟 작성글" },
  MySharedSpotComment: { screen: () => import("./MySharedSpotCommentScreen"), title: "동네 스팟 작성글" },
};
