import { requestFetchGlobalConfigurationPoint } from "@/api/content";
import { useServerQuery } from "@/query";

/** What a check-in earns, as the service says; nothing until it has. */
export const useGlobalConfigurationStore = () => {
  const { data } = useServerQuery({
    key: "/global-configurations/point",
    queryFn: async () => (await requestFetchGlobalConfigurationPoint()).row,
    staleTime: Infinity,
    gcTime: Infinity,
  });
  return {
    personalSpotCheckInPoint: data?.personalSpotCheckInPoint,
    spotGroupCheckInPoint: data?.spotGroupCheckInPoint,
  };
};
