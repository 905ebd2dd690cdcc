import type { ConfigType, Dayjs } from "dayjs";
import { useRef, useState } from "react";

import { AppError } from "@/api/AppError";
import { tellFailure, watchSession } from "@/stores";

import { useSingleFlight } from "./useSingleFlight";

/** Sends what the user has written: once at a time, with a word about a failure. Meanwhile the screen is covered. */
export const useSending = () => {
  const [isSending, setIsSending] = useState(false);
  const send = useSingleFlight(async (steps: () => Promise<void>) => {
    const isOver = watchSession();
    setIsSending(true);
    try {
      await steps();
    } catch (failure) {
      // Whoever has been signed out meanwhile knows why.
      if (!isOver()) tellFailure(failure);
    }
    setIsSending(false);
  });
  return { isSending, send };
};

/** For finding what a lost answer left behind. The phone's clock may be a little off the service's. */
export const isNewSince = (since: Dayjs, createdAt: ConfigType): boolean =>
  since.subtract(5, "minute").isBefore(createdAt);

type Creation<Before, Result> = {
  /** How things stood before the first try. */
  before: Before;
  create: () => Promise<Result>;
  /** What was created since, if anything. */
  find: (before: Before) => Promise<Result | undefined>;
};

/**
 * For what must not be there twice. When the answer to `create` was lost it may have been carried out all the same:
 * then `find` looks for it, at once and, without an answer to that either, before anything is sent again.
 */
export const useCreateOnce = <Before, Result>() => {
  const doubt = useRef<{ before: Before }>(undefined);
  return async ({ before, create, find }: Creation<Before, Result>): Promise<Result> => {
    const look = async (since: Before) => {
      const found = await find(since);
      doubt.current = undefined;
      return found;
    };
    if (doubt.current) {
      const found = await look(doubt.current.before);
      if (found !== undefined) return found;
    }
    try {
      return await create();
    } catch (failure) {
      if (!AppError.from(failure).isUncertain) throw failure;
      doubt.current = { before };
      const found = await look(before).catch(() => undefined);
      if (found !== undefined) return found;
      throw failure;
    }
  };
};
