import { koreanDay } from "../clock";
import type { World } from "../world";
import { thankCustomers } from "./community/bounties";
import { settleWalks } from "./missions/dockOn";
import { beginNextWalk } from "./missions/goAroundTown";
import { letGrapesWither } from "./missions/grapes";
import { settlePlus } from "./missions/plus";
import { sendNeighboursOut } from "./neighbours";
import { returnKickboards } from "./places/kickboards";
import { settleRankings } from "./places/rankings";

/**
 * Brings about what was due since the last call, before the next one is answered. Whatever only ends, such as a coupon
 * or an event, needs nothing here: who reads it asks `isPast`.
 */
export const letTimePass = (world: World) => {
  // On their way since that call, for minutes: they need their kickboards where these were left.
  settleWalks(world);
  settlePlus(world);
  settleRankings(world);
  if (world.today === koreanDay()) return;

  // However many days have gone by, one morning comes: today's.
  world.today = koreanDay();
  returnKickboards(world);
  letGrapesWither(world);
  beginNextWalk(world);
  thankCustomers(world);
  sendNeighboursOut(world);
};
