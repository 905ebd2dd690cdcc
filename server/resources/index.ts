import type { Hono } from "hono";

import type { ServiceEnv } from "../http";
import { account } from "./account";
import { addresses } from "./addresses";
import { attendancePuzzles } from "./attendancePuzzles";
import { badges } from "./badges";
import { banners } from "./banners";
import { campaigns } from "./campaigns";
import { checkIns } from "./checkIns";
import { coinExchange } from "./coinExchange";
import { comments } from "./comments";
import { content } from "./content";
import { coupons } from "./coupons";
import { devices } from "./devices";
import { dockOnPlus } from "./dockOnPlus";
import { mapElements } from "./mapElements";
import { media } from "./media";
import { missionComments } from "./missionComments";
import { missions } from "./missions";
import { neighborhood } from "./neighborhood";
import { personalSpots } from "./personalSpots";
import { posts } from "./posts";
import { rewards } from "./rewards";
import { spotActivities } from "./spotActivities";
import { spotGroups } from "./spotGroups";
import { stores } from "./stores";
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
  mapElements,
  checkIns,
  personalSpots,
  spotGroups,
  stores,
  addresses,
  devices,
  spotActivities,
  missions,
  dockOnPlus,
  posts,
  comments,
  missionComments,
  neighborhood,
  coinExchange,
];
