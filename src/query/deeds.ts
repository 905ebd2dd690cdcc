import { type InternalAxiosRequestConfig, isAxiosError } from "axios";

import { client } from "@/api/client";

/**
 * How often the service was asked to change something: what was read before the last time may be outdated. A refusal
 * counts too, since it often tells that things stand otherwise than on screen, and so does a lost answer.
 */
let deedCount = 0;
let underWay = 0;
const listeners = new Set<() => void>();

export const getDeedCount = () => deedCount;
/** What is read meanwhile may tell of it or not. */
export const isDeedUnderWay = () => underWay > 0;

/** After each deed, once the screen that did it has taken its next step: has sent another call, or has closed. */
export const onDeed = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const MOST_LOOKS = 10;
const WHILE = 3000;
let lookedAt: number[] = [];

/** Lets what is in front be read anew where that is due. Not for ever where an answer itself brings the next deed. */
export const lookAround = () => {
  const time = Date.now();
  lookedAt = [...lookedAt.filter((one) => time - one < WHILE), time];
  if (lookedAt.length > MOST_LOOKS) {
    console.error("Each answer brings another deed: the call that is sent by it has to say isInPlace.");
    return;
  }
  for (const listener of listeners) listener();
};

/** Also without a call: a station has noticed the kickboard, a ride's time has run out, or a new day has begun. */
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

client.interceptors.request.use((call) => {
  if (isDeed(call)) underWay += 1;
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
