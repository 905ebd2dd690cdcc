import { type AddressRow, requestFetchCoordinate } from "@/api";
import { useServerQuery } from "@/query";
import type { Location } from "@/utils";

const toLocation = ({ lat, lng }: Pick<AddressRow, "lat" | "lng"> = {}): Location | undefined =>
  Number(lat) && Number(lng) ? { latitude: Number(lat), longitude: Number(lng) } : undefined;

/** Where an address lies. What an address search finds doesn't say it, and is looked up by its lot number. */
export const useSetCoordinate = ({ lat, lng, zibun }: AddressRow) => {
  const known = toLocation({ lat, lng });
  const { data, isError, refetch } = useServerQuery({
    key: ["/coordinate", zibun],
    queryFn: () => requestFetchCoordinate(zibun ?? ""),
    enabled: !known && !!zibun,
    retry: false,
  });
  const coordinate = known ?? toLocation(data?.row);
  // An answer may hold no place, too.
  return { coordinate, hasFailed: isError || (!!data && !coordinate), retry: refetch };
};
