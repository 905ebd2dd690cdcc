import type { MiddlewareHandler } from "hono";
import { Hono } from "hono";
import type { ContentfulStatusCode } from "hono/utils/http-status";

import { rawBodyOf } from "../body";
import { Refusal, type ServiceEnv } from "../http";
import type { SeedName } from "../seed/seeder";
import { accountSteps } from "./account";
import { communitySteps } from "./community";
import { missionSteps } from "./missions";
import { rewardSteps } from "./rewards";
import type { ControlSteps } from "./steps";

const controlSteps: ControlSteps = { ...accountSteps, ...communitySteps, ...missionSteps, ...rewardSteps };

/** What a test asks of the next call whose method and path match. */
type Trap = {
  method: string;
  /** The path below the API, such as `/customers/me`; a trailing `*` matches whatever follows. */
  path: string;
  /** How many calls it catches; 1 unless given. */
  times?: number;
  delay?: number;
  status?: ContentfulStatusCode;
  body?: object;
  headers?: Record<string, string>;
  /** Breaks the connection instead of answering. */
  drop?: boolean;
  /** Lets the call do its work at once, so that all the above happens to its answer alone: it is lost, late or another. */
  carryOut?: boolean;
};

export type Received = { method: string; path: string; query: string; headers: Record<string, string>; body: string };

const traps: Trap[] = [];
const received: Received[] = [];

const matches = (trap: Trap, method: string, path: string) =>
  trap.method.toUpperCase() === method &&
  (trap.path.endsWith("*") ? path.startsWith(trap.path.slice(0, -1)) : path === trap.path);

/** Keeps what was received and springs the traps that tests have set. */
export const underControl: MiddlewareHandler<ServiceEnv> = async (call, next) => {
  const path = call.req.path.replace(/^\/api/, "");
  const isText = !call.req.header("content-type")?.startsWith("multipart/");
  received.push({
    method: call.req.method,
    path,
    query: new URL(call.req.url).search,
    headers: call.req.header(),
    body: isText ? await call.req.text() : "(multipart)",
  });
  if (received.length > 1000) received.shift();

  const trap = traps.find((candidate) => matches(candidate, call.req.method, path));
  if (!trap) return next();
  trap.times = (trap.times ?? 1) - 1;
  if (trap.times <= 0) traps.splice(traps.indexOf(trap), 1);
  if (trap.carryOut) await next();
  if (trap.delay) await new Promise((resolve) => setTimeout(resolve, trap.delay));
  if (trap.drop) {
    const { outgoing } = call.env as { outgoing: { destroy: () => void } };
    outgoing.destroy();
    return call.body(null);
  }
  if (trap.status === undefined) return trap.carryOut ? undefined : next();
  // Who loses the answer to a sign-in loses its token too.
  if (trap.carryOut) call.res.headers.delete("authorization");
  call.res = call.json(trap.body ?? { statusCode: trap.status }, trap.status, trap.headers);
};

/** The door through which development and tests steer the service: `/control/...`. */
export const controlDoor = (reset: (seed?: SeedName) => void) =>
  new Hono<ServiceEnv>()
    .post("/reset", async (call) => {
      const { seed } = (await rawBodyOf(call)) as { seed?: SeedName };
      traps.length = 0;
      received.length = 0;
      reset(seed);
      return call.json({});
    })
    .post("/next-call", async (call) => {
      traps.push((await call.req.json()) as Trap);
      return call.json({});
    })
    .get("/received", (call) => call.json(received))
    .post("/:step", async (call) => {
      const step = controlSteps[call.req.param("step")];
      if (!step) throw new Refusal(404, `No such step: ${Object.keys(controlSteps).join(", ")}`);
      return call.json((await step(call.get("world"), (await rawBodyOf(call)) as never)) ?? {});
    });
