import { create } from "zustand";
import { persist } from "zustand/middleware";

import { AppError } from "@/api/AppError";
import { type CustomerBody, type CustomerRow, requestFetchUser } from "@/api/account";
import { storageKey } from "@/constants";
import { protectedStorage } from "@/platform/protectedStorage";

import { useBottomSheetModalStore } from "./bottomSheetModalStore";
import { getIsLaunched } from "./statesStore";
import { storedState } from "./storedState";

type UserState = {
  /** The stored session has been read back, or there was none to read. */
  hasHydrated: boolean;
  /** The sign-in token, exactly as the service sent it. */
  authorization?: string;
  /** Present while somebody is signed in. */
  user?: CustomerRow;
  /** Counts how often the record was read, since one that equals the last takes nothing's place. */
  userReadings: number;
  /** Counts sign-ins and sign-outs, so that an answer to whoever was here before can be told and dropped. */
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
      userReadings: 0,
      saveAuthorization: (authorization) =>
        set((state) => ({ authorization, session: state.authorization ? state.session : state.session + 1 })),
      saveUser: (read) =>
        set(({ user, userReadings }) => ({
          user: JSON.stringify(read) === JSON.stringify(user) ? user : read,
          userReadings: userReadings + 1,
        })),
      clearUser: () => {
        const { authorization, user, session } = get();
        // A guest who was refused something may be signing in at this moment.
        if (!authorization && !user) return;
        if (user) for (const step of beforeSignOut) step();
        set({ authorization: undefined, user: undefined, session: session + 1 });
      },
      refetchUser: async () => {
        try {
          get().saveUser(await fetchUserOfSession({ isBackground: true }));
        } catch (failure) {
          // The record that is there stays, unless its session has ended.
          const error = AppError.from(failure);
          if (error.statusCode === 401) endRefusedSession(error);
        }
      },
    }),
    {
      name: storageKey.stores.USER_STORE,
      storage: storedState(protectedStorage),
      partialize: ({ hasHydrated, authorization, user }) => ({ hasHydrated, authorization, user }),
      onRehydrateStorage: () => () => useUserStore.setState({ hasHydrated: true }),
    },
  ),
);

/**
 * The service takes the session no more: it may have run out while the app was away. Whoever was using the app is asked to
 * sign in, as a balance that is gone without a word would alarm; whoever just starts it goes on as a guest.
 */
export const endRefusedSession = ({ statusCode, errorCode }: AppError): void => {
  const { user, clearUser } = useUserStore.getState();
  clearUser();
  // With a code of its own the refusal has another reason, which is told by itself.
  const hasRunOut = statusCode === 401 && !errorCode;
  if (user && hasRunOut && getIsLaunched()) useBottomSheetModalStore.getState().showSignInModal();
};

/** By then the phone holds the session as it is now: an app that ends before would start with the last one. */
export const sessionIsStored = async (): Promise<void> => {
  await protectedStorage.getItem(storageKey.stores.USER_STORE);
};

/** Whether somebody has signed in or out since the call of this. */
export const watchSession = () => {
  const { session } = useUserStore.getState();
  return () => useUserStore.getState().session !== session;
};

/** Changes of the record that the service has answered. */
let changeCount = 0;

/**
 * The customer's record. An answer to whoever was here before is no answer, and one that a change has overtaken may be
 * older than that: then it is asked for again.
 */
export const fetchUserOfSession = async (call?: { isBackground: boolean }): Promise<CustomerRow> => {
  const isOver = watchSession();
  const changesBefore = changeCount;
  try {
    const { row } = await requestFetchUser(call);
    if (!isOver() && changeCount === changesBefore) return row;
  } catch (failure) {
    if (!isOver()) throw failure;
  }
  return fetchUserOfSession(call);
};

/** Sends a change and keeps the customer's record as it is then, unless the customer has left meanwhile. */
export const changeUser = async (send: () => Promise<CustomerBody>): Promise<void> => {
  const isOver = watchSession();
  const { row } = await send().catch((failure) => {
    // The change may have been made, and only its answer lost.
    if (AppError.from(failure).isUncertain) void useUserStore.getState().refetchUser();
    throw failure;
  });
  changeCount += 1;
  if (!isOver()) useUserStore.getState().saveUser(row);
};

/** Shows the balance that came with the answer to a deed, before the record is read anew. */
export const showBalance = (totalPoint: number | undefined): void => {
  const { user, saveUser } = useUserStore.getState();
  if (!user || totalPoint === undefined) return;
  changeCount += 1;
  saveUser({ ...user, totalPoint });
};
