import { strings } from "@/constants";

import type { RouteRows } from "../route";

/** Points, rewards and events. */
export type RewardsParams = {
  AttendancePuzzle: object | undefined;
  EventList: object | undefined;
  Event: object | undefined;
  Roulette: object | undefined;
  PointGuide: object | undefined;
  ExchangeableBadgeList: object | undefined;
  BadgeOrder: object | undefined;
  BadgeOrderComplete: object | undefined;
  GiftShop: object | undefined;
  RouletteConsumed: object | undefined;
  StampTypes: object | undefined;
  PointHistory: object | undefined;
  SpecialBadges: object | undefined;
  InviteFriends: object | undefined;
  Coupons: object | undefined;
  Coupon: object | undefined;
  UseCoupon: object | undefined;
  RewardCampaign: object | undefined;
  HederaExchange: object | undefined;
  HederaExchangeComplete: object | undefined;
};

export const rewardsRoutes: RouteRows<RewardsParams> = {
  AttendancePuzzle: {},
  EventList: { title: strings.EVENT },
  Event: {},
  Roulette: { back: "none", close: true, slideFrom: "bottom" },
  PointGuide: { title: strings.POINT_GUIDE },
  ExchangeableBadgeList: { title: strings.EXCHANGE_BADGE },
  BadgeOrder: { title: strings.APPLY_EXCHANGE },
  BadgeOrderComplete: { back: "none", swipeBack: false },
  GiftShop: {},
  RouletteConsumed: { header: "hidden" },
  StampTypes: { title: strings.STAMP_TYPE },
  PointHistory: { title: "포인트내역" },
  SpecialBadges: { title: "스페셜 배지" },
  InviteFriends: {},
  Coupons: { title: "매장 쿠폰함" },
  Coupon: { title: "쿠폰 상세" },
  UseCoupon: { title: "쿠폰 사용" },
  RewardCampaign: { title: "추가 적립 포인트 받기" },
  HederaExchange: { title: "헤데라 코인 교환하기", back: "none", swipeBack: false },
  HederaExchangeComplete: { header: "transparent", back: "none", swipeBack: false },
};
