import { requestFetchGlobalConfigurationPoint } from "@/api/content";
import { queryKeys, useServerQuery } from "@/query";

/** What a check-in earns, as the service says; nothing until it has. */
export const useGlobalConfigurationStore = () => {
  const { data } = useServerQuery({
    key: queryKeys.pointConfiguration,
    queryFn: async () => (await requestFetchGlobalConfigurationPoint()).row,
    staleTime: Infinity,
    gcTime: Infinity,
  });
  return {
    personalSpotCheckInPoint: data?.personalSpotCheckInPoint,
    spotGroupCheckInPoint: data?.spotGroupCheckInPoint,
  };
};
