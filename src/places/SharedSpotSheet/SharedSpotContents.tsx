import { LoadFailure } from "@/components";
import type { SharedSpot } from "@/models";
import { sharedSpotQuery, useServerQuery } from "@/query";

import type { ScrollHandler } from "../SpotSheet/SpotScrollView";
import { Contents } from "./Contents";
import { Skeleton } from "./Skeleton";

type Props = {
  spotId?: number;
  /** On a page of its own; else in the sheet over the map. */
  isScreen?: boolean;
  /** After every successful load. */
  onFetched: (spot: SharedSpot) => void;
  /** There is nothing to show. */
  onFailed?: () => void;
  onScroll?: ScrollHandler;
};

/** Loads one of the neighbourhood's places and shows it. The last one stays until the next is there. */
export const SharedSpotContents = ({ spotId, isScreen = false, onFetched, onFailed, onScroll }: Props) => {
  const {
    data: spot,
    isError,
    isPlaceholderData,
    isFetching,
    error,
    refetch,
  } = useServerQuery({
    ...sharedSpotQuery(spotId),
    keepPrevious: true,
    onFetched,
    onFailed: () => {
      if (!spot || isPlaceholderData) onFailed?.();
    },
  });
  if (spot) return <Contents spot={spot} isScreen={isScreen} onScroll={onScroll} />;
  return isError && !isFetching ? <LoadFailure failure={error} onRetry={refetch} /> : <Skeleton />;
};
