import { isAxiosError } from "axios";

import { client } from "@/api/client";

/** How often the service has carried out something for this phone: what was read before the last time may be outdated. */
let deedCount = 0;
let underWay = 0;
const listeners = new Set<() => void>();

export const getDeedCount = () => deedCount;

/** After each deed, once the screen that did it has taken its next step: has sent another call, or has closed. */
export const onDeed = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const end = (isDone: boolean) => {
  underWay -= 1;
  if (isDone) deedCount += 1;
  const countBefore = deedCount;
  setTimeout(() => {
    if (underWay === 0 && deedCount === countBefore) for (const listener of listeners) listener();
  });
};

/** The same without a call: a station has noticed the kickboard, or a ride's time has run out. */
export const noteDeed = () => {
  underWay += 1;
  end(true);
};

client.interceptors.request.use((call) => {
  if (call.method !== "get" && !call.isInPlace) underWay += 1;
  return call;
});

client.interceptors.response.use(
  (answer) => {
    const { method, isInPlace } = answer.config;
    if (method !== "get" && !isInPlace) end(true);
    return answer;
  },
  (failure: unknown) => {
    const { config, response } = isAxiosError(failure) ? failure : {};
    // Where the answer was lost, the deed may have been done all the same.
    if (config && config.method !== "get" && !config.isInPlace) end((response?.status ?? 500) >= 500);
    return Promise.reject(failure);
  },
);
