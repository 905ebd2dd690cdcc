import type { Ref } from "react";

import { LoadFailure } from "@/components";
import { stationQuery, useServerQuery } from "@/query";

import type { ScrollHandle, ScrollHandler } from "../SpotSheet/SpotScrollView";
import { Contents } from "./Contents";
import { Skeleton } from "./Skeleton";

type Props = { ref?: Ref<ScrollHandle>; spotId?: number; onScroll: ScrollHandler };

/** Loads a station and shows it. How it stood the last time tells nothing, so that isn't kept. */
export const StationSpotContents = ({ ref, spotId, onScroll }: Props) => {
  const {
    data: spot,
    isError,
    error,
    refetch,
  } = useServerQuery({
    ...stationQuery(spotId),
    gcTime: 0,
  });
  if (spot) return <Contents key={spot.id} ref={ref} spot={spot} onScroll={onScroll} />;
  return isError ? <LoadFailure failure={error} onRetry={refetch} /> : <Skeleton />;
};
