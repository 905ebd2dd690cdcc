import { requestCreateBadgeOrders } from "@/api";
import { useCreateOnce } from "@/hooks";
import { badgesQuery, invalidate } from "@/query";
import { fetchUserOfSession, useUserStore } from "@/stores";

const fetchBalance = async (): Promise<number> => {
  const user = await fetchUserOfSession();
  useUserStore.getState().saveUser(user);
  return user.totalPoint ?? 0;
};

/** Sends the order. After a failure the balance tells whether it stands, so that nobody pays twice. */
export const useOrder = (price: number) => {
  const createOnce = useCreateOnce<number, true>();
  const isPaid = async (before: number) => {
    const spent = before - (await fetchBalance());
    // Some points may have been won meanwhile: the price need not be missing to the last one.
    return price > 0 && spent > price / 2;
  };
  return async (order: Parameters<typeof requestCreateBadgeOrders>[0]) => {
    await createOnce({
      before: await fetchBalance(),
      create: async (deed) => {
        await requestCreateBadgeOrders(order, deed);
        return true;
      },
      find: async (before) => (await isPaid(before)) || undefined,
    });
    void invalidate(badgesQuery.key);
  };
};
