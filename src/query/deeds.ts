import { type InternalAxiosRequestConfig, isAxiosError } from "axios";

import { client } from "@/api/client";

/**
 * Counts the calls that may have changed something at the service: what was read before the last of them may be outdated. A
 * refusal counts, too, since it often comes where a screen shows an old state, and so does a lost answer.
 */
let deedCount = 0;
let underWay = 0;
const listeners = new Set<() => void>();

export const getDeedCount = () => deedCount;
/** What is read meanwhile may come from before or after it. */
export const isDeedUnderWay = () => underWay > 0;

/** Told after each deed, when the screen that did it has had the time to send its next call or to close. */
export const onDeed = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Lets what is in front be read anew where that is due. */
export const lookAround = () => {
  for (const listener of listeners) listener();
};

/** For changes without a call: a station has noticed the kickboard, a ride's time is over, or a new day has begun. */
export const noteDeed = () => {
  deedCount += 1;
  const countBefore = deedCount;
  setTimeout(() => {
    if (underWay === 0 && deedCount === countBefore) lookAround();
  });
};

const isDeed = (call?: Pick<InternalAxiosRequestConfig, "method" | "isInPlace">) =>
  !!call && call.method !== "get" && !call.isInPlace;

const end = (call?: InternalAxiosRequestConfig) => {
  if (!isDeed(call)) return;
  underWay -= 1;
  noteDeed();
};

/** A deed that is done again within this time, and more often than this in a row, must be an answer's own doing. */
const SOON = 10_000;
const MOST_TIMES = 10;
const repeated = new Map<string, { times: number; at: number }>();

/** Somebody touches the screen: what is done now is no answer's doing. */
export const noteTouch = () => repeated.clear();

/** Whether what is read after a deed does it again, which would go on for ever. */
const goesInCircles = (name: string): boolean => {
  const at = Date.now();
  const last = repeated.get(name);
  const times = last && at - last.at < SOON ? last.times + 1 : 1;
  repeated.set(name, { times, at });
  return times > MOST_TIMES;
};

client.interceptors.request.use((call) => {
  if (!isDeed(call)) return call;
  const name = `${call.method} ${call.url}`;
  if (goesInCircles(name)) {
    console.error(`"${name}" goes round in circles: an answer sends it, so it has to say isInPlace.`);
    call.isInPlace = true;
    return call;
  }
  underWay += 1;
  return call;
});

client.interceptors.response.use(
  (answer) => {
    end(answer.config);
    return answer;
  },
  (failure: unknown) => {
    if (isAxiosError(failure)) end(failure.config);
    return Promise.reject(failure);
  },
);
