/*
 * Lists the spot screens under their route names, each with its loader, its header and the params
 * it works with. The require stands inside a function, so a screen's module is loaded when that
 * function is called and not along with this table. Typing the table by SpotsParams ties the names
 * to the params that the screens read.
 */
import { strings } from "@/constants";
import type { SpotsParams } from "@/navigation/params/spots";
import type { RouteRows } from "@/navigation/route";

/**
 * A title is given only where it is fixed. StoreSpot has none here, because its screen passes the
 * name of the loaded store to usePlaceTitle.
 */
export const spotsRoutes: RouteRows<SpotsParams> = {
  Complete: { screen: () => require("./CompleteScreen"), header: "hidden", swipeBack: false },
  SpotFavorite: { screen: () => require("./SpotFavoriteScreen"), title: "즐겨찾기 스팟" },
  SpotStoreDetail: { screen: () => require("./SpotStoreDetailScreen"), needs: ["spotGroupId", "storeId"] },
  SpotHarvestHistory: { screen: () => require("./SpotHarvestHistoryScreen"), title: strings.ACTION_HISTORY_LIST },
  PersonalSpotCheckInComplete: {
    screen: () => require("./PersonalSpotCheckInCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["activity"],
    objects: ["activity"],
  },
  SharedSpotCheckInComplete: {
    // The event is listed among the objects but not among the needs: a check-in may come without
    // one.
    screen: () => require("./SharedSpotCheckInCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["activity"],
    objects: ["activity", "event"],
  },
  StoreSpotCheckInComplete: {
    // Without a header or the swipe back, and with the back press swallowed by the screen itself,
    // its own button is the way out. Both queries of the screen go by spotId, so it is needed
    // alongside the activity.
    screen: () => require("./StoreSpotCheckInCompleteScreen"),
    header: "hidden",
    swipeBack: false,
    needs: ["activity", "spotId"],
    objects: ["activity"],
  },
  CheckInHistory: { screen: () => require("./CheckInHistoryScreen"), title: strings.CHECK_IN },
  PersonalSpot: { screen: () => require("./PersonalSpotScreen"), title: "내 스팟", needs: ["id"] },
  PersonalSpotCheckInHistory: {
    screen: () => require("./PersonalSpotCheckInHistoryScreen"),
    title: "체크인 기록",
    needs: ["id"],
  },
  PersonalSpotModify: {
    // Takes the whole spot as its param, where the other screens of a personal spot take an id.
    screen: () => require("./PersonalSpotModifyScreen"),
    title: "내 스팟 수정",
    needs: ["spot"],
    objects: ["spot"],
  },
  PersonalSpots: { screen: () => require("./PersonalSpotsScreen"), title: "내 스팟" },
  SharedSpots: { screen: () => require("./SharedSpotsScreen"), title: "동네 스팟" },
  SharedSpot: { screen: () => require("./SharedSpotScreen"), needs: ["id"] },
  CheckInStamp: { screen: () => require("./CheckInStampScreen"), title: "체크인 30회" },
  StoreSpot: { screen: () => require("./StoreSpotScreen"), needs: ["id"] },
  StoreSpotCoupons: {
    screen: () => require("./StoreSpotCouponsScreen"),
    title: "매장 쿠폰 전체보기",
    needs: ["spotId"],
  },
  AddSpotIntro: { screen: () => require("./AddSpotIntroScreen"), needs: ["type"] },
  AddSpotSearchOnMap: {
    // The location is no need, since the map can be opened before a place is found. useFoundPlace
    // comes back here with { latitude, longitude } added to the params.
    screen: () => require("./AddSpotSearchOnMapScreen"),
    title: "지도에서 위치 확인",
    needs: ["type"],
    objects: ["location"],
  },
  AddSpotSearchPlace: {
    screen: () => require("./AddSpotSearchPlaceScreen"),
    title: "장소로 찾기",
    needs: ["type"],
  },
  AddSpotSearchAddress: {
    // The type is needed although this screen only searches: useFoundPlace copies the params on to
    // the map, which needs it in turn.
    screen: () => require("./AddSpotSearchAddressScreen"),
    title: "주소로 찾기",
    needs: ["type"],
  },
  AddSpotForm: {
    // The address must be there, while the location may be absent.
    screen: () => require("./AddSpotFormScreen"),
    title: "상세정보 입력",
    needs: ["type", "address"],
    objects: ["address", "location"],
  },
  SharedSpotOwnerWord: {
    // The word is a text that may be left out; only spotId is required.
    screen: () => require("./SharedSpotOwnerWordScreen"),
    title: "소개글 작성",
    needs: ["spotId"],
    texts: ["word"],
  },
  CheckInMissionHistory: { screen: () => require("./CheckInMissionHistoryScreen"), title: "현황목록 보기" },
  ExtinguishedSpot: { screen: () => require("./ExtinguishedSpotScreen"), title: "소멸 스팟 기록" },
  ReportSharedSpot: { screen: () => require("./ReportSharedSpotScreen"), title: "신고하기", needs: ["id"] },
  ReportStoreSpot: { screen: () => require("./ReportStoreSpotScreen"), title: "신고하기", needs: ["id"] },
};
