import { type AddressRow, requestFetchCoordinate } from "@/api";
import { useServerQuery } from "@/query";
import type { Location } from "@/utils";

/** Where an address lies. What an address search finds doesn't say it, and is looked up by its lot number. */
export const useSetCoordinate = ({ lat, lng, zibun }: AddressRow) => {
  const known = Number(lat) && Number(lng) ? { latitude: Number(lat), longitude: Number(lng) } : undefined;
  const { data, isError, refetch } = useServerQuery({
    key: ["/coordinate", zibun],
    queryFn: () => requestFetchCoordinate(zibun ?? ""),
    enabled: !known && !!zibun,
    retry: false,
  });
  const found = data && { latitude: data.row.lat, longitude: data.row.lng };
  const coordinate: Location | undefined = known ?? found;
  return { coordinate, hasFailed: isError, retry: refetch };
};
