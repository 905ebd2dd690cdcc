import { requestFetchSpotBanners } from "@/api/banners";
import { filterSpotBanners } from "@/data";
import { useServerQuery } from "@/query";

/** The banners that a shared spot or a station shows. All places share one list from the service. */
export const useSpotBanners = (spotGroupId: number) => {
  const { data } = useServerQuery({ key: "/customers/spot-banners", queryFn: requestFetchSpotBanners });
  return filterSpotBanners(data?.rows ?? [], spotGroupId);
};
