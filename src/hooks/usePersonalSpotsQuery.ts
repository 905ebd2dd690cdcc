import { requestFetchPersonalSpots } from "@/api";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

/**
 * The user's own spots. For a guest there is nothing to read; a screen that shows nothing else asks all the same, and
 * passes the answer on.
 */
export const usePersonalSpotsQuery = ({ asksForGuests = false } = {}) => {
  const hasUser = useUserStore((state) => !!state.user);
  return useServerQuery({
    key: queryKeys.personalSpots,
    queryFn: requestFetchPersonalSpots,
    enabled: hasUser || asksForGuests,
  });
};
