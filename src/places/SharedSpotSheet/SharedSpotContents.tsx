import type { SharedSpot } from "@/models";
import { sharedSpotQuery, useServerQuery } from "@/query";

import type { ScrollHandler } from "../SpotSheet/SpotScrollView";
import { type SpotOnShow, useTellOnShow } from "../SpotSheet/useTellOnShow";
import { PlaceFailure } from "../sections/PlaceFailure";
import { Contents } from "./Contents";
import { Skeleton } from "./Skeleton";

type Props = {
  spotId?: number;
  /** On a page of its own; else in the sheet over the map. */
  isScreen?: boolean;
  /** After every successful load. */
  onFetched: (spot: SharedSpot) => void;
  onShow: (spot: SpotOnShow<SharedSpot>) => void;
  onScroll?: ScrollHandler;
};

/** Loads one of the neighbourhood's places and shows it. The last one stays until the next is there. */
export const SharedSpotContents = ({ spotId, isScreen = false, onFetched, onShow, onScroll }: Props) => {
  const {
    data: spot,
    isError,
    isPlaceholderData,
    isFetching,
    error,
    refetch,
  } = useServerQuery({
    ...sharedSpotQuery(spotId, isScreen ? "page" : "sheet"),
    keepPrevious: true,
    onFetched,
  });
  const isFailed = isError && !isFetching;
  useTellOnShow(isPlaceholderData ? undefined : (spot ?? (isFailed ? null : undefined)), onShow);
  // Each place begins at its top.
  if (spot) return <Contents key={spot.id} spot={spot} isScreen={isScreen} onScroll={onScroll} />;
  return isFailed ? (
    <PlaceFailure isScreen={isScreen} failure={error} onRetry={refetch} />
  ) : (
    <Skeleton isScreen={isScreen} />
  );
};
