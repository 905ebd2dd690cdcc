import type { Hono } from "hono";

import type { ServiceEnv } from "../http";
import { account } from "./account";
import { attendancePuzzles } from "./attendancePuzzles";
import { badges } from "./badges";
import { banners } from "./banners";
import { campaigns } from "./campaigns";
import { content } from "./content";
import { coupons } from "./coupons";
import { media } from "./media";
import { rewards } from "./rewards";
import { terms } from "./terms";
import { tutorialCards } from "./tutorialCards";

/** One file for each resource, mirroring `src/api`. Fixed paths stand before those with an id. */
export const resources: Hono<ServiceEnv>[] = [
  account,
  terms,
  content,
  media,
  rewards,
  badges,
  banners,
  coupons,
  attendancePuzzles,
  tutorialCards,
  campaigns,
];
