import { strings } from "@/constants";
import type { RewardsParams } from "@/navigation/params/rewards";
import type { RouteRows } from "@/navigation/route";

export const rewardsRoutes: RouteRows<RewardsParams> = {
  AttendancePuzzle: {},
  EventList: { title: strings.EVENT },
  Event: { needs: ["id"] },
  Roulette: {
    screen: () => import("./RouletteScreen"),
    back: "none",
    close: true,
    slideFrom: "bottom",
    objects: ["rewardIds", "spotInfo"],
  },
  PointGuide: { title: strings.POINT_GUIDE },
  ExchangeableBadgeList: { title: strings.EXCHANGE_BADGE },
  BadgeOrder: { title: strings.APPLY_EXCHANGE, objects: ["badgeList", "address"] },
  BadgeOrderComplete: { back: "none", swipeBack: false, needs: ["badgeList"], objects: ["badgeList"] },
  GiftShop: {},
  RouletteConsumed: { screen: () => import("./RouletteConsumedScreen"), header: "hidden" },
  StampTypes: { screen: () => import("./StampTypesScreen"), title: strings.STAMP_TYPE },
  PointHistory: { screen: () => import("./PointHistoryScreen"), title: "포인트내역" },
  SpecialBadges: { screen: () => import("./SpecialBadgesScreen"), title: "스페셜 배지" },
  InviteFriends: { screen: () => import("./InviteFriendsScreen") },
  Coupons: { screen: () => import("./CouponsScreen"), title: "매장 쿠폰함" },
  Coupon: { screen: () => import("./CouponScreen"), title: "쿠폰 상세", needs: ["id"], objects: ["invalidateKeys"] },
  UseCoupon: { screen: () => import("./UseCouponScreen"), title: "쿠폰 사용", needs: ["id"], objects: ["invalidateKeys"] },
  RewardCampaign: { screen: () => import("./RewardCampaignScreen"), title: "추가 적립 포인트 받기" },
  HederaExchange: { title: "헤데라 코인 교환하기", back: "none", swipeBack: false, needs: ["eventType"] },
  HederaExchangeComplete: { header: "transparent", back: "none", swipeBack: false, needs: ["point", "coinNumber"], texts: ["coinNumber"] },
};
