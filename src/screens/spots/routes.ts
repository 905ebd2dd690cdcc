import { strings } from "@/constants";
import type { SpotsParams } from "@/navigation/params/spots";
import type { RouteRows } from "@/navigation/route";

export const spotsRoutes: RouteRows<SpotsParams> = {
  Complete: { screen: () => import("./CompleteScreen"), header: "hidden", swipeBack: false },
  SpotFavorite: { screen: () => import("./SpotFavoriteScreen"), title: "즐겨찾기 스팟" },
  SpotStoreDetail: { needs: ["spotGroupId", "storeId"] },
  SpotHarvestHistory: {},
  PersonalSpotCheckInComplete: {
    screen: () => import("./PersonalSpotCheckInCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["activity"],
    objects: ["activity"],
  },
  SharedSpotCheckInComplete: {
    screen: () => import("./SharedSpotCheckInCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["activity"],
    objects: ["activity", "event"],
  },
  StoreSpotCheckInComplete: {
    screen: () => import("./StoreSpotCheckInCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["activity", "spotId"],
    objects: ["activity"],
  },
  CheckInHistory: { screen: () => import("./CheckInHistoryScreen"), title: strings.CHECK_IN },
  PersonalSpot: { screen: () => import("./PersonalSpotScreen"), title: "내 스팟", needs: ["id"] },
  PersonalSpotCheckInHistory: {
    screen: () => import("./PersonalSpotCheckInHistoryScreen"),
    title: "체크인 기록",
    needs: ["id"],
  },
  PersonalSpotModify: {
    screen: () => import("./PersonalSpotModifyScreen"),
    title: "내 스팟 수정",
    needs: ["spot"],
    objects: ["spot"],
  },
  PersonalSpots: { screen: () => import("./PersonalSpotsScreen"), title: "내 스팟" },
  SharedSpots: { screen: () => import("./SharedSpotsScreen"), title: "동네 스팟" },
  SharedSpot: { screen: () => import("./SharedSpotScreen"), needs: ["id"] },
  CheckInStamp: { screen: () => import("./CheckInStampScreen"), title: "체크인 30회" },
  StoreSpot: { screen: () => import("./StoreSpotScreen"), needs: ["id"] },
  StoreSpotCoupons: {
    screen: () => import("./StoreSpotCouponsScreen"),
    title: "매장 쿠폰 전체보기",
    needs: ["spotId"],
  },
  AddSpotIntro: { screen: () => import("./AddSpotIntroScreen"), needs: ["type"] },
  AddSpotSearchOnMap: {
    screen: () => import("./AddSpotSearchOnMapScreen"),
    title: "지도에서 위치 확인",
    needs: ["type"],
    objects: ["location"],
  },
  AddSpotSearchPlace: {
    screen: () => import("./AddSpotSearchPlaceScreen"),
    title: "장소로 찾기",
    needs: ["type"],
  },
  AddSpotSearchAddress: {
    screen: () => import("./AddSpotSearchAddressScreen"),
    title: "주소로 찾기",
    needs: ["type"],
  },
  AddSpotForm: {
    screen: () => import("./AddSpotFormScreen"),
    title: "상세정보 입력",
    needs: ["type", "address"],
    objects: ["address", "location"],
  },
  SharedSpotOwnerWord: {
    screen: () => import("./SharedSpotOwnerWordScreen"),
    title: "소개글 작성",
    needs: ["spotId"],
    texts: ["word"],
  },
  CheckInMissionHistory: { screen: () => import("./CheckInMissionHistoryScreen"), title: "현황목록 보기" },
  ExtinguishedSpot: { screen: () => import("./ExtinguishedSpotScreen"), title: "소멸 스팟 기록" },
  ReportSharedSpot: { screen: () => import("./ReportSharedSpotScreen"), title: "신고하기", needs: ["id"] },
  ReportStoreSpot: { screen: () => import("./ReportStoreSpotScreen"), title: "신고하기", needs: ["id"] },
};
