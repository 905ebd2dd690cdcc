import { useRef } from "react";

import { useEvent } from "@/platform/useEvent";
import { invalidate, queryClient, type ServerKey, toQueryKey } from "@/query";

type Change = {
  /** The entry that shows the change. */
  key: ServerKey;
  show: () => void;
  /** Takes care of its own failure. */
  send: () => Promise<void>;
};

/**
 * For a change that shows before the service has it. A read that is on its way would bring the old state back: it is
 * dropped, and made again at the end. Quick changes reach the service one after the other, or the first could come last.
 */
export const useEagerChange = () => {
  const last = useRef<Promise<void>>(Promise.resolve());
  const isReadDue = useRef(false);
  return useEvent(({ key, show, send }: Change) => {
    const queryKey = toQueryKey(key);
    const isReading = () => queryClient.isFetching({ queryKey }) > 0;
    isReadDue.current ||= isReading();
    void queryClient.cancelQueries({ queryKey });
    show();
    const request = last.current.then(send).then(() => {
      if (request !== last.current || !(isReadDue.current || isReading())) return;
      isReadDue.current = false;
      void invalidate(key);
    });
    last.current = request;
  });
};
