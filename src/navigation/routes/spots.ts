import { strings } from "@/constants";

import type { RouteRows } from "../route";

/** Spots, check-ins and stamps. */
export type SpotsParams = {
  Complete: object | undefined;
  SpotFavorite: object | undefined;
  SpotStoreDetail: object | undefined;
  SpotHarvestHistory: object | undefined;
  PersonalSpotCheckInComplete: object | undefined;
  SharedSpotCheckInComplete: object | undefined;
  StoreSpotCheckInComplete: object | undefined;
  CheckInHistory: object | undefined;
  PersonalSpot: object | undefined;
  PersonalSpotCheckInHistory: object | undefined;
  PersonalSpotModify: object | undefined;
  PersonalSpots: object | undefined;
  SharedSpots: object | undefined;
  SharedSpot: object | undefined;
  CheckInStamp: object | undefined;
  StoreSpot: object | undefined;
  StoreSpotCoupons: object | undefined;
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
  PersonalSpotCheckInComplete: { header: "hidden", swipeBack: false },
  SharedSpotCheckInComplete: { header: "hidden", swipeBack: false },
  StoreSpotCheckInComplete: { header: "hidden", swipeBack: false },
  CheckInHistory: { title: strings.CHECK_IN },
  PersonalSpot: { title: "내 스팟" },
  PersonalSpotCheckInHistory: { title: "체크인 기록" },
  PersonalSpotModify: { title: "내 스팟 수정" },
  PersonalSpots: { title: "내 스팟" },
  SharedSpots: { title: "동네 스팟" },
  SharedSpot: {},
  CheckInStamp: { title: "체크인 30회" },
  StoreSpot: {},
  StoreSpotCoupons: { title: "매장 쿠폰 전체보기" },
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
