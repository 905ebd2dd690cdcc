/*
 * Looks up kickboards and their fares, makes one beep, starts a waiting docking activity, and
 * lists the no-parking zones. A kickboard is found by its serial or its id in the world's places,
 * and an unknown one is refused. Docking state changes through the rules, which act on the board
 * or activity that the handlers have found.
 */
import { Hono } from "hono";

import { bodyOf, text } from "../body";
import {
  answerDone,
  answerRow,
  answerRows,
  type Call,
  idOf,
  notFound,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { unlockDockOn } from "../rules/missions/dockOn";
import { kickboardRow, operators, undock } from "../rules/places/kickboards";

/** The kickboard whose serial or id the call names. */
const boardMeant = (call: Call) => {
  const { places } = call.get("world");
  const name = call.req.query("pmId") ?? "";
  // The serial is tried first, so a serial made of digits wins over an equal id.
  const board = places.kickboardBySerial(name) ?? places.kickboards.get(Number(name));
  if (!board) throw notFound("등록되지 않은 킥보드예요.");
  return board;
};

export const devices = new Hono<ServiceEnv>()
  .get("/map-elements/xingxing-scooters/:serial/fare-policy", (call) => {
    const board = call.get("world").places.kickboardBySerial(call.req.param("serial"));
    // The optional access makes one test cover both an unknown serial and a kickboard of another
    // company.
    if (board?.company !== "xingxing") throw notFound("등록되지 않은 킥보드예요.");
    return answerRow(call, { fare_policy: operators.xingxing.fare });
  })
  .get("/map-elements/alpaca-scooters/:lat/:lng/fare-policy", (call) =>
    answerRow(call, { fare_policy: operators.alpaca.fare }),
  )
  .get("/pm-devices-with-pm-server-info", (call) =>
    answerRows(call, [kickboardRow(call.get("world"), boardMeant(call))]),
  )
  .get("/pm-devices", (call) => answerRows(call, [kickboardRow(call.get("world"), boardMeant(call))]))
  .post("/pm-devices/:id/beepsearch", (call) => {
    if (!call.get("world").places.kickboards.has(idOf(call))) throw notFound("등록되지 않은 킥보드예요.");
    return answerDone(call);
  })
  .post("/customers/me/dock-spot-activities/:id/unlock", (call) => {
    const world = call.get("world");
    // The activity must be the customer's own, of the docking type, and neither started nor ended,
    // so a second unlock of a started one finds nothing.
    const activity = world.missions
      .activitiesOf(requireCustomer(call))
      .find(({ id, type, startAt, endAt }) => id === idOf(call) && type === "DockOn" && !startAt && !endAt);
    if (!activity) throw notFound("시작할 활동이 없어요.");
    unlockDockOn(world, activity);
    return answerDone(call);
  })
  .get("/customers/razu/no-parking-region", (call) => answerRows(call, call.get("world").places.noParkingZones))
  /** What a station's module reports. Development builds of the app send it to free a kickboard. */
  .post("/v1/dock/status", async (call) => {
    // In production the route answers as though it did not exist.
    if (process.env.NODE_ENV === "production") throw notFound();
    const { places } = call.get("world");
    const { evt_type, rx_id } = await bodyOf(call, { evt_type: text, rx_id: text });
    // Boards without an `rxId` are skipped, so a report can match only a board that has a module
    // id.
    const board = [...places.kickboards.values()].find(({ rxId }) => rxId !== null && rxId === rx_id);
    if (evt_type !== "DOCKOFF" || !board) throw notFound("등록되지 않은 킥보드예요.");
    // A board that stands at no station is looked up under station 0.
    undock(board, places.station(board.stationId ?? 0));
    return answerDone(call);
  });
