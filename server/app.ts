import { Hono } from "hono";
import { bodyLimit } from "hono/body-limit";
import { compress } from "hono/compress";
import { cors } from "hono/cors";

import { builtApp } from "./builtApp";
import { now, resetClock } from "./clock";
import { controlDoor, underControl } from "./control";
import { Refusal, type ServiceEnv } from "./http";
import { pages } from "./pages";
import { resources } from "./resources";
import { createWorld } from "./seed";
import { answerOnce } from "./repetitions";
import { letTimePass } from "./rules/passingTime";
import { knowCustomer, renewSession } from "./session";

const limitBody = (maxSize: number) =>
  bodyLimit({
    maxSize,
    onError: () => {
      throw new Refusal(413, "보낸 내용이 너무 큽니다", { error: "Payload Too Large" });
    },
  });
const textLimit = limitBody(1_000_000);
/** Several photos go up in one call. */
const photoLimit = limitBody(160_000_000);

type Settings = {
  /** Where the built app is; a test of the API alone needs none. */
  appFolder?: string;
  /** Opens the control door: for development and tests. */
  isControlled: boolean;
};

/** The whole service on one address: the built app, its API under `/api`, web pages, and the control door. */
export const createService = ({ appFolder, isControlled }: Settings) => {
  let world = createWorld();
  const service = new Hono<ServiceEnv>();

  service.use(compress());
  service.use(async (call, next) => {
    letTimePass(world);
    call.set("world", world);
    await next();
    // Phones set their clock by it.
    call.header("date", now().toUTCString());
  });
  service.use((call, next) => (call.req.path.startsWith("/api/media/") ? photoLimit : textLimit)(call, next));
  if (isControlled) {
    const reset: Parameters<typeof controlDoor>[0] = (seed) => {
      resetClock();
      world = createWorld(seed);
    };
    service.route("/control", controlDoor(reset));
    // The development server serves the app from a port of its own.
    const fromAnyPort = cors({
      origin: (origin) => origin,
      credentials: true,
      exposeHeaders: ["authorization", "date"],
    });
    for (const path of ["/api/*", "/analytics/*"]) service.use(path, fromAnyPort, underControl);
  }
  service.route("/", pages);
  service.use("/api/*", knowCustomer, answerOnce, renewSession);
  for (const resource of resources) service.route("/api", resource);
  service.all("/api/*", (call) => {
    // The app takes a 404 for "nothing there"; what nobody has written yet must not look like that.
    console.error(`Nothing answers ${call.req.method} ${call.req.path}: is its file listed in server/resources?`);
    throw new Refusal(501, "없는 주소입니다", { error: "Not Implemented" });
  });

  if (appFolder) service.route("/", builtApp(appFolder));

  service.onError((failure, call) => {
    if (failure instanceof Refusal) return call.json(failure.body, failure.status);
    console.error(failure);
    return call.json({ statusCode: 500, message: "서버에 문제가 생겼습니다", error: "Internal Server Error" }, 500);
  });
  return service;
};
