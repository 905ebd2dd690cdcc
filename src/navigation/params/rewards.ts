import type { AddressRow, BadgeRow } from "@/api";
import type { hederaEventStatus } from "@/constants";

import type { RouteName, ScreenName } from ".";

/** Points, rewards and events. */
export type RewardsParams = {
  AttendancePuzzle: undefined;
  EventList: undefined;
  Event: { id: number };
  /** `isPush`: a tapped push opened it. `rewardIds` and `spotInfo` tell where the chance was won. */
  Roulette:
    | {
        previous?: ScreenName | "Map";
        rewardIds?: number[] | null;
        isLowBatt?: boolean;
        spotInfo?: { spotGroupId: number; latitude: number; longitude: number };
        closePopToTop?: boolean;
        isPush?: boolean;
      }
    | undefined;
  PointGuide: undefined;
  ExchangeableBadgeList: undefined;
  /** The address search comes back with `address` alone, which replaces the badges: the screen keeps them. */
  BadgeOrder: { badgeList?: BadgeRow[]; address?: AddressRow } | undefined;
  BadgeOrderComplete: { badgeList: Pick<BadgeRow, "key" | "title" | "point">[] };
  GiftShop: undefined;
  RouletteConsumed: undefined;
  StampTypes: undefined;
  PointHistory: { tab?: "EARNED_HISTORY" | "USED_HISTORY" } | undefined;
  SpecialBadges: undefined;
  InviteFriends: undefined;
  Coupons: { tabIndex?: number } | undefined;
  /** `previous` names the screen that follows what happens to the coupon there. */
  Coupon: { id: number; isDownloaded?: boolean; previous?: RouteName };
  UseCoupon: { id: number };
  RewardCampaign: undefined;
  HederaExchange: {
    eventType: typeof hederaEventStatus.EVENT_1_COMPLETED | typeof hederaEventStatus.EVENT_2_COMPLETED;
  };
  HederaExchangeComplete: { point: number; coinNumber: string };
};
