import { create } from "zustand";
import { createJSONStorage, persist } from "zustand/middleware";

import { type CustomerRow, requestFetchUser } from "@/api/account";
import { storageKey } from "@/constants";
import { protectedStorage } from "@/platform/protectedStorage";

type UserState = {
  /** The stored session has been read back, or there was none to read. */
  hasHydrated: boolean;
  /** The sign-in token, exactly as the service sent it. */
  authorization?: string;
  /** Present while somebody is signed in. */
  user?: CustomerRow;
  /** Counts sign-outs, so that an answer of an ended session can be told and dropped. */
  session: number;
  saveAuthorization: (authorization: string) => void;
  saveUser: (user: CustomerRow) => void;
  clearUser: () => void;
  refetchUser: () => Promise<void>;
};

/** Steps that need the user once more before the session is gone; registered at start-up. */
const beforeSignOut: (() => void)[] = [];
export const onBeforeSignOut = (step: () => void) => beforeSignOut.push(step);

export const useUserStore = create<UserState>()(
  persist(
    (set, get) => ({
      hasHydrated: false,
      session: 0,
      saveAuthorization: (authorization) => set({ authorization }),
      saveUser: (user) => set({ user }),
      clearUser: () => {
        if (get().user) for (const step of beforeSignOut) step();
        set({ authorization: undefined, user: undefined, session: get().session + 1 });
      },
      refetchUser: async () => {
        try {
          get().saveUser(await fetchUserOfSession());
        } catch {
          // The record that is there stays; a refused session is found out by the user query.
        }
      },
    }),
    {
      name: storageKey.stores.USER_STORE,
      storage: createJSONStorage(() => protectedStorage),
      partialize: ({ hasHydrated, authorization, user }) => ({ hasHydrated, authorization, user }),
      onRehydrateStorage: () => () => useUserStore.setState({ hasHydrated: true }),
    },
  ),
);

/** The customer's record; an answer that arrives after a sign-out is a failure, not a user. */
export const fetchUserOfSession = async (): Promise<CustomerRow> => {
  const { session } = useUserStore.getState();
  const { row } = await requestFetchUser();
  if (useUserStore.getState().session !== session) throw new Error("The session has ended");
  return row;
};
