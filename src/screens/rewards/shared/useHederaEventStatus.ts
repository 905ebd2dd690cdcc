import { requestFetchHederaEventStatus } from "@/api";
import type { HederaEventStatus } from "@/constants";
import { useServerQuery } from "@/query";

/** How far the user has come in the coin event. Only with `enabled` it is read by itself. */
export const useHederaEventStatus = (enabled = false) => {
  const { data, refetch } = useServerQuery({
    key: "hederaEventStatus",
    queryFn: async () => (await requestFetchHederaEventStatus()).row.status,
    enabled,
  });
  return {
    eventStatus: data,
    /** Reads it again; nothing when that fails. */
    refetch: async (): Promise<HederaEventStatus | undefined> => {
      const answer = await refetch();
      return answer.isError ? undefined : answer.data;
    },
  };
};
