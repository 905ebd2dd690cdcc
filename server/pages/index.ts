import { Hono } from "hono";

import type { ServiceEnv } from "../http";
import { pictures } from "./pictures";

/** What the service serves beside the API and the app: pictures, and the web pages that the app frames. */
export const pages = new Hono<ServiceEnv>().route("/media", pictures);
