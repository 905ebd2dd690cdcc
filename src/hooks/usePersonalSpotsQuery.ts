import { requestFetchPersonalSpots } from "@/api";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

/** The user's own spots. They are read once, and again when something has changed them. */
export const usePersonalSpotsQuery = () =>
  useServerQuery({
    key: queryKeys.personalSpots,
    queryFn: requestFetchPersonalSpots,
    enabled: useUserStore((state) => !!state.user),
    staleTime: Infinity,
  });
