import type { Hono } from "hono";

import type { ServiceEnv } from "../http";
import { account } from "./account";

/** One file for each resource, mirroring `src/api`. Fixed paths stand before those with an id. */
export const resources: Hono<ServiceEnv>[] = [account];
