import type { CheckInRow } from "@/api";
import { strings } from "@/constants";
import type { CheckInEventCard } from "@/data";

import type { RouteRows } from "../route";

/** Spots, check-ins and stamps. */
export type SpotsParams = {
  Complete: object | undefined;
  SpotFavorite: object | undefined;
  SpotStoreDetail: object | undefined;
  SpotHarvestHistory: object | undefined;
  PersonalSpotCheckInComplete: { activity: CheckInRow };
  SharedSpotCheckInComplete: { activity: CheckInRow; event?: CheckInEventCard };
  StoreSpotCheckInComplete: { activity: CheckInRow; spotId: number };
  CheckInHistory: object | undefined;
  PersonalSpot: { id: number };
  PersonalSpotCheckInHistory: object | undefined;
  PersonalSpotModify: object | undefined;
  PersonalSpots: object | undefined;
  SharedSpots: object | undefined;
  SharedSpot: { id: number };
  CheckInStamp: undefined;
  /** `previous` names the screen that follows what happens to the store there. */
  StoreSpot: { id: number; previous?: string };
  StoreSpotCoupons: { spotId: number };
  AddSpotIntro: object | undefined;
  AddSpotSearchOnMap: object | undefined;
  AddSpotSearchPlace: object | undefined;
  AddSpotSearchAddress: object | undefined;
  AddSpotForm: object | undefined;
  SharedSpotOwnerWord: object | undefined;
  CheckInMissionHistory: object | undefined;
  ExtinguishedSpot: object | undefined;
  ReportSharedSpot: object | undefined;
  ReportStoreSpot: object | undefined;
};

export const spotsRoutes: RouteRows<SpotsParams> = {
  Complete: { header: "hidden", swipeBack: false },
  SpotFavorite: { title: "즐겨찾기 스팟" },
  SpotStoreDetail: {},
  SpotHarvestHistory: {},
  PersonalSpotCheckInComplete: {
    screen: () => import("@/screens/PersonalSpotCheckInCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["activity"],
    objects: ["activity"],
  },
  SharedSpotCheckInComplete: {
    screen: () => import("@/screens/SharedSpotCheckInCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["activity"],
    objects: ["activity", "event"],
  },
  StoreSpotCheckInComplete: {
    screen: () => import("@/screens/StoreSpotCheckInCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["activity", "spotId"],
    objects: ["activity"],
  },
  CheckInHistory: { title: strings.CHECK_IN },
  PersonalSpot: { screen: () => import("@/screens/PersonalSpotScreen"), title: "내 스팟", needs: ["id"] },
  PersonalSpotCheckInHistory: { title: "체크인 기록" },
  PersonalSpotModify: { title: "내 스팟 수정" },
  PersonalSpots: { title: "내 스팟" },
  SharedSpots: { title: "동네 스팟" },
  SharedSpot: { screen: () => import("@/screens/SharedSpotScreen"), needs: ["id"] },
  CheckInStamp: { screen: () => import("@/screens/CheckInStampScreen"), title: "체크인 30회" },
  StoreSpot: { screen: () => import("@/screens/StoreSpotScreen"), needs: ["id"] },
  StoreSpotCoupons: {
    screen: () => import("@/screens/StoreSpotCouponsScreen"),
    title: "매장 쿠폰 전체보기",
    needs: ["spotId"],
  },
  AddSpotIntro: {},
  AddSpotSearchOnMap: { title: "지도에서 위치 확인" },
  AddSpotSearchPlace: { title: "장소로 찾기" },
  AddSpotSearchAddress: { title: "주소로 찾기" },
  AddSpotForm: { title: "상세정보 입력" },
  SharedSpotOwnerWord: { title: "소개글 작성" },
  CheckInMissionHistory: { title: "현황목록 보기" },
  ExtinguishedSpot: { title: "소멸 스팟 기록" },
  ReportSharedSpot: { title: "신고하기" },
  ReportStoreSpot: { title: "신고하기" },
};
