import { useState } from "react";

import { watchSession } from "@/stores";

import { useDialog } from "./useDialog";
import { useSingleFlight } from "./useSingleFlight";

/** Sends what the user has written: once at a time, with a word about a failure. Meanwhile the screen is covered. */
export const useSending = () => {
  const { tellFailure } = useDialog();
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
