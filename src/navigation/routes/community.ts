import { strings } from "@/constants";

import type { RouteRows } from "../route";

/** Posts, stories and reviews of the neighbourhood. */
export type CommunityParams = {
  SearchAddress: object | undefined;
  CommunityList: object | undefined;
  CommunityMyList: object | undefined;
  CommunityReply: object | undefined;
  CommunitySearchAddress: object | undefined;
  CreateCommunityStory: object | undefined;
  CreateCommunityReview: object | undefined;
  CreateCommunityReviewSearchPlace: object | undefined;
  CommunityStory: object | undefined;
  UpdateCommunity: object | undefined;
  UpdateCommunityComment: object | undefined;
  InputComment: object | undefined;
  Report: object | undefined;
  Post: object | undefined;
  Posts: object | undefined;
  CommunityPosting: object | undefined;
  CommunityPostingMap: object | undefined;
  EditCommunityComment: object | undefined;
  MyCommunityIntro: object | undefined;
  ReportPost: object | undefined;
  ReportUnpaidReason: object | undefined;
};

export const communityRoutes: RouteRows<CommunityParams> = {
  SearchAddress: { title: strings.SEARCH_ADDRESS, back: "none", close: true, slideFrom: "bottom" },
  CommunityList: { title: "커뮤니티", action: { label: strings.WRITING, opens: "InputComment" } },
  CommunityMyList: {},
  CommunityReply: { title: "커뮤니티" },
  CommunitySearchAddress: { title: strings.CHECKING_LOCATION_ON_THE_MAP },
  CreateCommunityStory: { title: "동네 이야기 등록" },
  CreateCommunityReview: { title: "동네 리뷰 등록" },
  CreateCommunityReviewSearchPlace: { title: "동네 리뷰 등록" },
  CommunityStory: {},
  UpdateCommunity: {},
  UpdateCommunityComment: { title: "댓글 남기기" },
  InputComment: {},
  Report: { title: strings.ACTION_REPORT },
  Post: { title: "커뮤니티" },
  Posts: { title: "커뮤니티" },
  CommunityPosting: {},
  CommunityPostingMap: { title: "스팟 추가" },
  EditCommunityComment: {},
  MyCommunityIntro: { title: "커뮤니티" },
  ReportPost: { title: "신고하기" },
  ReportUnpaidReason: { title: "포인트 미지급 사유" },
};
