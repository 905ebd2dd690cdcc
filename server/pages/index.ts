import { Hono } from "hono";

import type { ServiceEnv } from "../http";
import { campaigns } from "./campaigns";
import { films } from "./films";
import { giftShop } from "./giftShop";
import { identityCheck } from "./identityCheck";
import { pictures } from "./pictures";

/**
 * What the service serves beside the API and the app: pictures, analytics, and the pages that the app frames.
 * `npm run dev` finds them by the paths in `metro.config.js`.
 */
export const pages = new Hono<ServiceEnv>()
  .route("/media", pictures)
  .route("/gift-shop", giftShop)
  .route("/campaigns", campaigns)
  .route("/films", films)
  .route("/api/nice-certification", identityCheck)
  // What it receives is read back through the control door.
  .post("/analytics/orvesta/:group/:operation", (call) => call.json({}));
