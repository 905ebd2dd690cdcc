import { useRef, useState } from "react";

import { AppError } from "@/api/AppError";
import { type Deed, newDeed } from "@/api/client";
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

type Creation<Before, Result> = {
  /** How things stood before the first try. */
  before: Before;
  create: (deed: Deed) => Promise<Result>;
  /** What was created since, if anything. */
  find: (before: Before) => Promise<Result | undefined>;
};

/**
 * For what must not be there twice. Every try of the same is one deed to the service, which carries it out once. As not
 * every service can tell, `find` looks for it after any failure, and before anything is sent again: an answer may have
 * been lost, and where a connection breaks the system itself sends a call again, whose copy is then refused.
 */
export const useCreateOnce = <Before, Result>() => {
  /** A try that may still be carried out. */
  const doubt = useRef<{ before: Before; deed: Deed }>(undefined);

  return async ({ before, create, find }: Creation<Before, Result>): Promise<Result> => {
    const attempt = doubt.current ?? { before, deed: newDeed() };
    const settle = (result: Result) => {
      doubt.current = undefined;
      return result;
    };
    if (doubt.current) {
      const found = await find(attempt.before);
      if (found !== undefined) return settle(found);
    }
    try {
      return settle(await create(attempt.deed));
    } catch (failure) {
      doubt.current = AppError.from(failure).isUncertain ? attempt : undefined;
      const found = await find(attempt.before).catch(() => undefined);
      if (found !== undefined) return settle(found);
      throw failure;
    }
  };
};
