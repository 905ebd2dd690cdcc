import { type AddressRow, requestFetchSimpleMapElements, type SimpleSpotRow } from "@/api";
import type { AddedSpotType } from "@/navigation/params/spots";
import type { MapCamera } from "@/platform/map";
import { addressAtQuery, queryKeys, useServerQuery } from "@/query";
import { getCoordDistanceMeter } from "@/utils";

import { addedSpotKinds } from "../shared/addedSpotKinds";

export type PlaceAt = {
  /** Spots of the same kind around the centre; the last ones until those of a new centre are known. */
  spots: SimpleSpotRow[];
  /** Of the centre itself, once it is known. */
  address?: AddressRow;
  /** A spot around leaves no room for another. */
  isBlocked: boolean;
  /** Everything is known, and nothing speaks against the place. */
  isFree: boolean;
  hasFailed: boolean;
  retry: () => void;
};

type Options = {
  camera: MapCamera;
  type: AddedSpotType;
  /** The spot that is being moved. It is never in its own way. */
  spotId?: number;
};

/** What is known of the place in the middle of the map. */
export const usePlaceAt = ({ camera, type, spotId }: Options): PlaceAt => {
  const { latitude, longitude, zoom } = camera;
  const { boundary, filterType } = addedSpotKinds[type];
  const around = useServerQuery({
    key: [queryKeys.simpleMapElements, latitude, longitude, zoom, type],
    queryFn: () =>
      requestFetchSimpleMapElements({ lat: latitude, lng: longitude, zoomLevel: Math.floor(zoom), filterType }),
    keepPrevious: true,
  });
  const here = useServerQuery(addressAtQuery({ latitude, longitude }));

  const spots = (around.data?.rows ?? []).filter(({ id }) => id !== spotId);
  const row = here.data?.row;
  const address = row?.street || row?.zibun ? row : undefined;
  const isBlocked = spots.some(
    ({ lat, lng }) => getCoordDistanceMeter(camera, { latitude: lat, longitude: lng }) <= boundary,
  );
  return {
    spots,
    address,
    isBlocked,
    isFree: !!address && !isBlocked && around.isSuccess && !around.isPlaceholderData,
    hasFailed: around.isError || here.isError,
    retry: () => {
      if (around.isError) void around.refetch();
      if (here.isError) void here.refetch();
    },
  };
};
