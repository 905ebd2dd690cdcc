import type { CommentsParams } from "@/navigation/params/comments";
import type { RouteRows } from "@/navigation/route";

export const commentsRoutes: RouteRows<CommentsParams> = {
  SharedSpotCommentDetail: { needs: ["spot", "comment"], objects: ["spot", "comment"] },
  SharedSpotCommentDetailWithFetch: { needs: ["spotId", "commentId"] },
  PersonalSpotComment: { needs: ["spotId"], objects: ["comment"] },
  SharedSpotComment: { needs: ["spotId"], objects: ["comment"] },
  StoreSpotComment: { needs: ["spot"], objects: ["spot", "comment"] },
  MyStoreSpotComment: { title: "내가 쓴 매장 리뷰" },
  MyPersonalSpotComment: { title: "내 스팟 작성글" },
  MySharedSpotComment: { title: "동네 스팟 작성글" },
};
