import type { MiddlewareHandler } from "hono";

import type { ServiceEnv } from "./http";

const MOST_ANSWERS = 1000;

/**
 * A call that comes again, with the id that it had the first time, changes nothing more: it gets the first answer, also
 * when that is still on its way. A failure of the service is no answer, so the next call tries anew.
 */
export const answerOnce: MiddlewareHandler<ServiceEnv> = async (call, next) => {
  const id = call.req.header("idempotency-key");
  const customer = call.get("customer");
  if (!id || !customer) return next();

  const { answers } = call.get("world");
  const key = [customer.id, call.req.method, call.req.path, id].join(" ");
  const first = answers.get(key);
  if (first) return (await first).clone();

  const answer = next().then(() => call.res.clone());
  answers.set(key, answer);
  for (const oldest of answers.keys()) if (answers.size > MOST_ANSWERS) answers.delete(oldest);
  if ((await answer).status >= 500) answers.delete(key);
};
