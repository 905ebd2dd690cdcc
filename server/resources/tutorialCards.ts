import { Hono } from "hono";

import { answerRow, answerRows, idOf, requireCustomer, type ServiceEnv } from "../http";
import { completeTutorial } from "../rules/rewards/tutorials";

export const tutorialCards = new Hono<ServiceEnv>()
  .get("/customers/me/tutorial-cards", (call) =>
    answerRows(call, call.get("world").rewards.tutorials.rowsOf(requireCustomer(call))),
  )
  .post("/customers/me/tutorial-cards/:id", (call) =>
    answerRow(call, completeTutorial(call.get("world"), requireCustomer(call), idOf(call))),
  );
