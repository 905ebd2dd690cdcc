import { requestFetchHederaEventStatus } from "@/api";
import type { HederaEventStatus } from "@/constants";
import { queryClient, useServerQuery } from "@/query";

const KEY = ["hederaEventStatus"];

/** After a step that the service has accepted, before the status is read anew. */
export const showHederaEventStatus = (status: HederaEventStatus): void => {
  queryClient.setQueryData(KEY, status);
};

/** How far the user has come in the coin event. Only with `enabled` it is read by itself. */
export const useHederaEventStatus = (enabled = false) => {
  const { data, refetch } = useServerQuery({
    key: KEY,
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
