import type { BackPressHandler } from "./types";

const handlers: BackPressHandler[] = [];
let fallback: BackPressHandler = () => false;

export const addHandler = (handler: BackPressHandler) => {
  // One that is registered twice stands in the list twice, and each registration ends by itself.
  const registered: BackPressHandler = () => handler();
  handlers.push(registered);
  return () => {
    const position = handlers.indexOf(registered);
    if (position >= 0) handlers.splice(position, 1);
  };
};

export const setFallback = (handler: BackPressHandler) => {
  fallback = handler;
};

export const dispatchBackPress = () => [...handlers].reverse().some((handler) => handler()) || fallback();
