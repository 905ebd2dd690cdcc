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
  /** Fails when that can't be told. */
  const readAgain = async (): Promise<HederaEventStatus | undefined> => (await refetch({ throwOnError: true })).data;
  return {
    eventStatus: data,
    readAgain,
    /** The same, but nothing after a failure. */
    refetch: () => readAgain().catch(() => undefined),
  };
};
