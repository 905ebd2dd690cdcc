import { asOf, DAY, koreanDay, now } from "../clock";
import type { World } from "../world";
import { thankCustomers } from "./community/bounties";
import { settleWalks } from "./missions/dockOn";
import { beginNextWalk } from "./missions/goAroundTown";
import { letGrapesWither } from "./missions/grapes";
import { settlePlus } from "./missions/plus";
import { sendNeighboursOut } from "./neighbours";
import { returnKickboards } from "./places/kickboards";
import { settleRankings } from "./places/rankings";

/** What each day brings. Rankings end with a day, so that the visits of their last one have counted. */
const liveDay = (world: World) => {
  settleRankings(world);
  returnKickboards(world);
  letGrapesWither(world);
  beginNextWalk(world);
  thankCustomers(world);
  sendNeighboursOut(world);
};

/**
 * Brings about what was due since the last call, before the next one is answered. Whatever only ends, such as a coupon
 * or an event, needs nothing here: who reads it asks `isPast`.
 */
export const letTimePass = (world: World) => {
  // They last for minutes, and end before the morning takes their kickboards back.
  settleWalks(world);
  settlePlus(world);
  // The town also lives on days on which nobody calls.
  while (world.today < koreanDay()) {
    world.today = koreanDay(new Date(Date.parse(world.today) + DAY));
    const evening = new Date(`${world.today}T21:00+09:00`);
    asOf(evening < now() ? evening : now(), () => liveDay(world));
  }
};
