/*
 * Lists the community's screens by route name, each with a function that loads it and settings for
 * its header and params. The type RouteRows<CommunityParams> ties the table to the declared
 * params. Each require stands inside a function, so the table itself loads no screen; a module is
 * loaded when its function is called.
 */
import { strings } from "@/constants";
import type { CommunityParams } from "@/navigation/params/community";
import type { RouteRows } from "@/navigation/route";

export const communityRoutes: RouteRows<CommunityParams> = {
  SearchAddress: {
    screen: () => require("./SearchAddressScreen"),
    title: strings.SEARCH_ADDRESS,
    back: "none",
    close: true,
    slideFrom: "bottom",
  },
  CommunityList: { screen: () => require("./CommunityListScreen"), title: "커뮤니티", pageFor: ["previous"] },
  CommunityMyList: { screen: () => require("./CommunityMyListScreen"), forMembers: true, pageFor: ["pageType"] },
  CommunityReply: { screen: () => require("./CommunityReplyScreen"), title: "커뮤니티", needs: ["id"] },
  CommunitySearchAddress: {
    screen: () => require("./CommunitySearchAddressScreen"),
    title: strings.CHECKING_LOCATION_ON_THE_MAP,
  },
  CreateCommunityStory: {
    // SearchAddressScreen hands the chosen address over as this param. It knows this route and
    // CreateCommunityReview by name, so renaming either means changing its list too.
    screen: () => require("./CreateCommunityStoryScreen"),
    title: "동네 이야기 등록",
    needs: ["address"],
    objects: ["address"],
  },
  CreateCommunityReview: {
    screen: () => require("./CreateCommunityReviewScreen"),
    title: "동네 리뷰 등록",
    needs: ["address"],
    objects: ["address"],
  },
  CreateCommunityReviewSearchPlace: {
    screen: () => require("./CreateCommunityReviewSearchPlaceScreen"),
    title: "동네 리뷰 등록",
  },
  CommunityStory: { screen: () => require("./CommunityStoryScreen"), needs: ["neighborhoodStoryId"] },
  UpdateCommunity: {
    // No title stands here because the screen sets its own from type, one for a story and another
    // for a review.
    screen: () => require("./UpdateCommunityScreen"),
    needs: ["neighborhoodCommunity", "type", "previous"],
    objects: ["neighborhoodCommunity"],
  },
  UpdateCommunityComment: {
    // The screen takes both the id and the starting text from this object.
    screen: () => require("./UpdateCommunityCommentScreen"),
    title: "댓글 남기기",
    needs: ["comment"],
    objects: ["comment"],
  },
  InputComment: {
    screen: () => require("./InputCommentScreen"),
    pageFor: ["id"],
    objects: ["profileMedia", "childMissionComments", "missionCommentMedias", "customer"],
    internal: ["body"],
  },
  Report: {
    // The flags aren't among the needs: with none of them set, the screen reports an ordinary
    // comment.
    screen: () => require("./ReportScreen"),
    title: strings.ACTION_REPORT,
    needs: ["id"],
    pageFor: ["isStoreComment", "isNeighborhoodCommunity", "isMissionComment"],
  },
  Post: { screen: () => require("./PostScreen"), title: "커뮤니티", needs: ["id"] },
  Posts: {
    screen: () => require("./PostsScreen"),
    title: "커뮤니티",
    needs: ["type", "postParams"],
    objects: ["postParams"],
  },
  CommunityPosting: {
    // Nothing is needed here. To edit a post, usePostActions passes it as comment, with its
    // location and the id of its spot.
    screen: () => require("./CommunityPostingScreen"),
    pageFor: ["comment", "postSpotGroup", "personalSpotGroupId"],
    objects: ["comment", "postSubject", "postSpotGroup"],
    internal: ["postLocation", "personalSpotGroupId"],
  },
  CommunityPostingMap: {
    screen: () => require("./CommunityPostingMapScreen"),
    title: "스팟 추가",
    needs: ["onSubmit"],
    objects: ["onSubmit", "editSpotInfo"],
  },
  EditCommunityComment: {
    // usePostActions opens this for a comment or reply, with the entry itself as data.
    screen: () => require("./EditCommunityCommentScreen"),
    needs: ["postType", "data"],
    objects: ["data"],
  },
  MyCommunityIntro: { screen: () => require("./MyCommunityIntroScreen"), title: "커뮤니티" },
  ReportPost: { screen: () => require("./ReportPostScreen"), title: "신고하기", needs: ["id", "postType"] },
  ReportUnpaidReason: {
    // The id serves both the request and the change to the post's loaded row.
    screen: () => require("./ReportUnpaidReasonScreen"),
    title: "포인트 미지급 사유",
    needs: ["id"],
  },
};
