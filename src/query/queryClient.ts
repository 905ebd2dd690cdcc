import { focusManager, onlineManager, QueryClient, replaceEqualDeep } from "@tanstack/react-query";

import { AppError } from "@/api/AppError";
import { onAppState } from "@/platform/appState";
import { onConnection } from "@/platform/connection";
import { koreanDay } from "@/utils/clock";

const MOST_RETRIES = 3;

/** Whether asking again may help. */
export const isWorthAnotherTry = (failures: number, failure: Error): boolean =>
  failures < MOST_RETRIES && AppError.from(failure).isPassing;

onlineManager.setEventListener(onConnection);
// Phones have no page whose visibility the library could read: without this, polls go on behind other apps.
focusManager.setEventListener((tell) => onAppState((state) => tell(state !== "background")));

const dayOf = new WeakMap<object, string>();

/**
 * An answer that equals the last one leaves the screens as they are. Not so on a later day: what was "D-3" yesterday has to
 * be drawn anew.
 */
const keepWhatIsEqual = (before: unknown, answer: unknown): unknown => {
  const today = koreanDay();
  const isFromEarlier = typeof before === "object" && before !== null && dayOf.get(before) !== today;
  const kept: unknown = isFromEarlier ? answer : replaceEqualDeep(before, answer);
  if (typeof kept === "object" && kept !== null) dayOf.set(kept, today);
  return kept;
};

/**
 * The one server-state cache of the process. An answer is read again when a screen asks for it, never
 * because a browser window was clicked; without a connection a call fails at once instead of waiting. What has failed, and
 * nothing else, is read again when the connection is back: that happens to many phones at once.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      refetchOnWindowFocus: false,
      refetchOnReconnect: ({ state }) => state.status === "error",
      networkMode: "always",
      structuralSharing: keepWhatIsEqual,
      retry: isWorthAnotherTry,
    },
    mutations: { networkMode: "always" },
  },
});

/** A bare text and a list of that one text name the same entry. */
export type ServerKey = string | readonly unknown[];

export const toQueryKey = (key: ServerKey): readonly unknown[] => (typeof key === "string" ? [key] : key);

/** Reads every entry again whose key begins with `key`; those on show at once, the others when next shown. */
export const invalidate = (key: ServerKey) => queryClient.invalidateQueries({ queryKey: toQueryKey(key) });

/** Empties every entry whose key begins with `key`; those on show are loaded anew. */
export const reset = (key: ServerKey) => queryClient.resetQueries({ queryKey: toQueryKey(key) });

/**
 * Forgets every answer, also those that came but couldn't be drawn. What another screen shows stays there until the
 * new one has come.
 */
export const readAllAnew = () => {
  queryClient.removeQueries({ type: "inactive" });
  return queryClient.refetchQueries({ type: "active" });
};
