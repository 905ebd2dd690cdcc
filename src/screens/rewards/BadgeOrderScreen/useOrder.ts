import { AppError, requestCreateBadgeOrders } from "@/api";
import { useCreateOnce } from "@/hooks";
import { badgesQuery, invalidate } from "@/query";
import { fetchUserOfSession, useUserStore } from "@/stores";

const fetchBalance = async (): Promise<number> => {
  const user = await fetchUserOfSession();
  useUserStore.getState().saveUser(user);
  return user.totalPoint ?? 0;
};

/** Sends the order. When its answer is lost, the balance tells whether it stands, so that nobody pays twice. */
export const useOrder = (price: number) => {
  const createOnce = useCreateOnce<number, true>();
  const isPaid = async (before: number) => {
    const spent = before - (await fetchBalance());
    // Some points may have been won meanwhile: the price need not be missing to the last one.
    return price > 0 && spent > price / 2;
  };
  return async (order: Parameters<typeof requestCreateBadgeOrders>[0]) => {
    const before = await fetchBalance();
    const create = async (): Promise<true> => {
      try {
        await requestCreateBadgeOrders(order);
      } catch (failure) {
        // Where the connection breaks, the system sends a call again by itself, and the service refuses the copy.
        const isCopy = !AppError.from(failure).isUncertain && (await isPaid(before).catch(() => false));
        if (!isCopy) throw failure;
      }
      return true;
    };
    await createOnce({ before, create, find: async (since) => (await isPaid(since)) || undefined });
    void invalidate(badgesQuery.key);
  };
};
