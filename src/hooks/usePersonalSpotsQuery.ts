import { requestFetchPersonalSpots } from "@/api";
import { queryKeys, useServerQuery } from "@/query";

/** The user's own spots. They are read once, and again when something has changed them. */
export const usePersonalSpotsQuery = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useServerQuery({
    key: queryKeys.personalSpots,
    queryFn: requestFetchPersonalSpots,
    enabled,
    staleTime: Infinity,
  });
