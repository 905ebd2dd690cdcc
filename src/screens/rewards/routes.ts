/*
 * Maps the route names of this area to their screens and to the options each one is opened with.
 * Each `screen` is a function around `require`, so a screen's module is loaded when the function
 * is called and not when this table is. The type ties the table to `RewardsParams`, so a route and
 * its parameters have to be changed in both places.
 */
import { strings } from "@/constants";
import type { RewardsParams } from "@/navigation/params/rewards";
import type { RouteRows } from "@/navigation/route";

/**
 * The paths in `require` are written out because the bundler finds modules by literal strings; a
 * path put together at run time wouldn't be bundled.
 */
export const rewardsRoutes: RouteRows<RewardsParams> = {
  AttendancePuzzle: { screen: () => require("./AttendancePuzzleScreen") },
  EventList: { screen: () => require("./EventListScreen"), title: strings.EVENT },
  Event: { screen: () => require("./EventScreen"), needs: ["id"] },
  Roulette: {
    // The one route here with `close` and `slideFrom`: it sets `back` to "none" and asks for a
    // close button instead.
    screen: () => require("./RouletteScreen"),
    forMembers: true,
    back: "none",
    close: true,
    slideFrom: "bottom",
    objects: ["rewardIds", "spotInfo"],
  },
  PointGuide: { screen: () => require("./PointGuideScreen"), title: strings.POINT_GUIDE },
  ExchangeableBadgeList: { screen: () => require("./ExchangeableBadgeListScreen"), title: strings.EXCHANGE_BADGE },
  BadgeOrder: {
    screen: () => require("./BadgeOrderScreen"),
    title: strings.APPLY_EXCHANGE,
    objects: ["badgeList", "address"],
  },
  BadgeOrderComplete: {
    // `badgeList` is in both lists here, while `BadgeOrder` names it only under `objects`.
    screen: () => require("./BadgeOrderCompleteScreen"),
    isResult: true,
    back: "none",
    swipeBack: false,
    needs: ["badgeList"],
    objects: ["badgeList"],
  },
  GiftShop: { screen: () => require("./GiftShopScreen") },
  RouletteConsumed: { screen: () => require("./RouletteConsumedScreen"), isResult: true, header: "hidden" },
  StampTypes: { screen: () => require("./StampTypesScreen"), title: strings.STAMP_TYPE },
  PointHistory: { screen: () => require("./PointHistoryScreen"), title: "포인트내역" },
  SpecialBadges: { screen: () => require("./SpecialBadgesScreen"), title: "스페셜 배지" },
  InviteFriends: { screen: () => require("./InviteFriendsScreen"), forMembers: true },
  Coupons: { screen: () => require("./CouponsScreen"), title: "매장 쿠폰함" },
  Coupon: { screen: () => require("./CouponScreen"), title: "쿠폰 상세", needs: ["id"] },
  UseCoupon: { screen: () => require("./UseCouponScreen"), title: "쿠폰 사용", needs: ["id"] },
  RewardCampaign: { screen: () => require("./RewardCampaignScreen"), title: "추가 적립 포인트 받기" },
  HederaExchange: {
    // Only the swipe is turned off; `back` is left as it is, unlike on the completion route below,
    // which turns off both.
    screen: () => require("./HederaExchangeScreen"),
    title: "헤데라 코인 교환하기",
    swipeBack: false,
    needs: ["eventType"],
  },
  HederaExchangeComplete: {
    screen: () => require("./HederaExchangeCompleteScreen"),
    isResult: true,
    header: "transparent",
    back: "none",
    swipeBack: false,
    needs: ["point", "coinNumber"],
  },
};
