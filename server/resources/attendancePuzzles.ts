/*
 * Shows the calling customer's attendance puzzle pieces and lets them claim one, with both routes
 * demanding a customer and leaving the decisions to the puzzle rules.
 */
import { Hono } from "hono";

import { answerRow, answerRows, requireCustomer, type ServiceEnv } from "../http";
import { boardOf, claimPiece, pieceRows } from "../rules/rewards/puzzles";

export const attendancePuzzles = new Hono<ServiceEnv>()
  .get("/customers/me/attendance-puzzles", (call) =>
    answerRows(call, pieceRows(boardOf(call.get("world"), requireCustomer(call)))),
  )
  .post("/customers/me/attendance-puzzles", (call) =>
    answerRow(call, claimPiece(call.get("world"), requireCustomer(call))),
  );
