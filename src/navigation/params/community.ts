import type {
  AddressRow,
  CommunitySubjectRow,
  NeighborhoodCommentRow,
  NeighborhoodRow,
  NeighborhoodType,
  PostFilters,
} from "@/api";
import type { MissionComment, MissionCommentReply, Post, PostRow } from "@/models";

import type { RouteName, ScreenName } from ".";

/** Posts, stories and reviews of the neighbourhood. */
export type CommunityParams = {
  /** Goes to `next`, else back to `previous`, with the chosen address. */
  SearchAddress: { previous?: RouteName; next?: RouteName } | undefined;
  CommunityList: { previous?: ScreenName } | undefined;
  CommunityMyList:
    { pageType?: "COMMUNITY" | "PERSONAL_SPOT" | "STATION" | "BOOKMARK"; previous?: ScreenName } | undefined;
  CommunityReply: { id: number };
  CommunitySearchAddress: { type?: NeighborhoodType } | undefined;
  CreateCommunityStory: { address: AddressRow };
  CreateCommunityReview: { address: AddressRow; previous?: RouteName };
  CreateCommunityReviewSearchPlace: undefined;
  CommunityStory: { neighborhoodStoryId: number };
  UpdateCommunity: {
    neighborhoodCommunity: NeighborhoodRow;
    type: NeighborhoodType;
    previous: "Community" | "CommunityStory";
  };
  UpdateCommunityComment: { comment: NeighborhoodCommentRow };
  /** The comment or reply to edit is the parameters; without one a new comment begins. */
  InputComment: MissionComment | MissionCommentReply | undefined;
  Report: { id: number; isStoreComment?: boolean; isNeighborhoodCommunity?: boolean; isMissionComment?: boolean };
  Post: {
    id: number;
    /** A comment or reply to scroll to. */
    childPostId?: number;
    isFromSpotGroup?: boolean;
  };
  Posts: {
    type: "sharedSpot" | "station" | "hashTag";
    regionName?: string;
    postParams: Pick<PostFilters, "regionId" | "postLocationEnum" | "hashtag">;
  };
  /** With `comment` that post is edited; else a new one is written. */
  CommunityPosting:
    | {
        comment?: Post;
        postSubject?: CommunitySubjectRow;
        postLocation?: NonNullable<PostRow["postLocation"]>;
        postSpotGroup?: Post.RefSpotGroup;
        spotImage?: string;
        personalSpotGroupId?: number;
      }
    | undefined;
  CommunityPostingMap: { onSubmit: (spot: Post.RefSpotGroup) => void; editSpotInfo?: Post.RefSpotGroup };
  EditCommunityComment: { postType: "COMMENT" | "REPLY"; data: Post.ChildPost };
  MyCommunityIntro: undefined;
  ReportPost: { id: number; postType: "POST" | "COMMENT" | "REPLY" };
  ReportUnpaidReason: { id: number };
};
