import { postsByType } from "@/constants";
import { queryKeys } from "@/query";

/** The two kinds of place that neighbours write at, and what differs between their sections. */
export const postPlaces = {
  SHARED_SPOT: {
    regionalKey: queryKeys.sharedSpotPosts,
    regionalTitle: "동네스팟 최신글",
    listType: postsByType.SHARED_SPOT,
    emptyText: "동네스팟에 첫번째 글을 남겨 보세요.",
    spotGroupType: "virtualSpotOnly",
  },
  STATION: {
    regionalKey: queryKeys.stationPosts,
    regionalTitle: "스테이션 최신글",
    listType: postsByType.STATION,
    emptyText: "스테이션에 첫번째 글을 남겨 보세요.",
    spotGroupType: "stationOnly",
  },
} as const;

export type PostPlace = keyof typeof postPlaces;
