import type { HomeBannerRow } from "@/api/banners";

import { Badges } from "./badges";
import { Campaigns } from "./campaigns";
import type { Chance } from "./chances";
import { Puzzles } from "./puzzles";
import type { Stamp } from "./stamps";
import { Tutorials } from "./tutorials";

/** Stamps, chances, badges, puzzles, tutorials, campaigns and the banners that lead to them. */
export class Rewards {
  readonly stamps: Stamp[] = [];
  readonly chances: Chance[] = [];
  readonly badges = new Badges();
  readonly puzzles = new Puzzles();
  readonly tutorials = new Tutorials();
  readonly campaigns = new Campaigns();
  readonly homeBanners: HomeBannerRow[] = [];
}
