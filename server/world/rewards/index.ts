import type { HomeBannerRow, SpotBannerRow } from "@/api/banners";
import type { MediaRow } from "@/api/media";

import { isPast } from "../../clock";
import type { Customer } from "../customers";
import { Badges } from "./badges";
import { Campaigns } from "./campaigns";
import { CoinExchange } from "./coinExchange";
import { GiftShop } from "./giftShop";
import type { HeldReward, RewardKind } from "./held";
import { Puzzles } from "./puzzles";
import type { Stamp } from "./stamps";
import type { StoreAd } from "./storeAds";
import { Tutorials } from "./tutorials";

/** Stamps, chances, badges, puzzles, tutorials, campaigns and banners. */
export class Rewards {
  readonly stamps: Stamp[] = [];
  readonly held: HeldReward[] = [];
  readonly badges = new Badges();
  readonly puzzles = new Puzzles();
  readonly tutorials = new Tutorials();
  readonly campaigns = new Campaigns();
  readonly coinExchange = new CoinExchange();
  readonly giftShop = new GiftShop();
  readonly homeBanners: HomeBannerRow[] = [];
  readonly spotBanners: SpotBannerRow[] = [];
  readonly storeAds: StoreAd[] = [];
  /** Stands beside a change of the balance that has no picture of its own. */
  pointPicture: MediaRow | null = null;

  /** What the customer may still use, the oldest first. */
  ready(customer: Customer, type: RewardKind): HeldReward[] {
    return this.held.filter(
      (reward) =>
        reward.customerId === customer.id && reward.type === type && !reward.isUsed && !isPast(reward.expiredAt),
    );
  }

  /** Oldest first. */
  stampsOf(customer: Customer): Stamp[] {
    return this.stamps.filter(({ customerId }) => customerId === customer.id);
  }
}
