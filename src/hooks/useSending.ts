import { useRef, useState } from "react";

import { AppError } from "@/api/AppError";
import { tellFailure } from "@/stores";

import { useSingleFlight } from "./useSingleFlight";

/** Sends what the user has written: once at a time, with a word about a failure. Meanwhile the screen is covered. */
export const useSending = () => {
  const [isSending, setIsSending] = useState(false);
  const send = useSingleFlight(async (steps: () => Promise<void>) => {
    setIsSending(true);
    try {
      await steps();
    } catch (failure) {
      tellFailure(failure);
    }
    setIsSending(false);
  });
  return { isSending, send };
};

/**
 * For what must not be there twice. When the answer to `create` was lost it may have been carried out all the same:
 * then `find` looks for it, at once and, without an answer to that either, before anything is sent again.
 */
export const useCreateOnce = () => {
  const isInDoubt = useRef(false);
  return async <Result>(create: () => Promise<Result>, find: () => Promise<Result | undefined>): Promise<Result> => {
    const look = async () => {
      const found = await find();
      isInDoubt.current = false;
      return found;
    };
    if (isInDoubt.current) {
      const found = await look();
      if (found !== undefined) return found;
    }
    try {
      return await create();
    } catch (failure) {
      if (!AppError.from(failure).isUncertain) throw failure;
      isInDoubt.current = true;
      const found = await look().catch(() => undefined);
      if (found !== undefined) return found;
      throw failure;
    }
  };
};
