import { Hono } from "hono";

import type { MissionTemplateRow } from "@/api/missions";
import type { MissionRow } from "@/models";

import { bodyOf, whole } from "../body";
import {
  answerPage,
  answerRow,
  answerRows,
  type Call,
  flagOf,
  idOf,
  notFound,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { activityRow } from "../rules/missions/activities";
import { hasJoined, isOnGoing, joinGoAroundTown, missionWithStats } from "../rules/missions/goAroundTown";
import type { Mission } from "../world/missions";

/** The missions that the query means, the newest first. */
const missionsMeant = (call: Call): Mission[] => {
  const wantsOnGoing = flagOf(call, "isOnGoing");
  const type = call.req.query("missionType");
  return call
    .get("world")
    .missions.all.filter(
      (mission) =>
        (wantsOnGoing === undefined || wantsOnGoing === isOnGoing(mission)) && (!type || type === mission.missionType),
    );
};

/** The activity that completes a mission. */
const activityTypes: Record<string, string> = {
  dockOn: "DockOn",
  dockOnForPmService: "DockOnForPmService",
  dockOut: "DockOut",
  spotHarvest: "VirtualCheckIn",
  goAroundTown: "FruitHarvesting",
};

export const missions = new Hono<ServiceEnv>()
  .get("/missions", (call) => answerPage(call, missionsMeant(call)))
  .get("/missions-template", (call) => {
    const newestOfKind = new Map<string, MissionTemplateRow>();
    for (const { id, key, title } of call.get("world").missions.all) {
      if (!newestOfKind.has(key)) newestOfKind.set(key, { id, key, title });
    }
    return answerRows(call, [...newestOfKind.values()]);
  })
  .get("/customers/me/missions-with-cnt", (call) => {
    const mine = call.get("world").missions.activitiesOf(requireCustomer(call));
    return answerPage(call, missionsMeant(call), (mission): MissionRow => ({
      ...mission,
      count: mine.filter(({ type, isSuccess }) => isSuccess && type === activityTypes[mission.key]).length,
    }));
  })
  .post("/customers/me/go-around-town-spot-activities", async (call) => {
    const world = call.get("world");
    const { missionId = 0 } = await bodyOf(call, { missionId: whole });
    return answerRow(call, activityRow(world, joinGoAroundTown(world, requireCustomer(call), missionId)));
  })
  .get("/customers/me/go-around-missions-with-stats/:id", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const mission = world.missions.all.find(({ id, key }) => id === idOf(call) && key === "goAroundTown");
    if (!mission) throw notFound("없는 미션이에요.");
    return answerRow(call, missionWithStats(world, customer, mission));
  })
  .get("/customers/me/go-around-missions-with-simple-stats", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    // Of those that have ended, only the customer's own.
    const walks = missionsMeant(call).filter(
      (mission) => mission.key === "goAroundTown" && (isOnGoing(mission) || hasJoined(world, customer, mission)),
    );
    if (!walks.length) throw notFound();
    if (call.req.query("direction") === "ASC") walks.reverse();
    // Past walks are judged by this number: what was harvested beyond the goals doesn't count.
    return answerPage(call, walks, (mission) => {
      const row = missionWithStats(world, customer, mission);
      return { ...row, fruitCnt: row.goAroundMissionProgress?.current };
    });
  });
