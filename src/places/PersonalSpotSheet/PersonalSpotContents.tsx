import { useEffect, useEffectEvent } from "react";

import { customPersonalSpotEventCategories as events, sendCustomDetailEvent } from "@/analytics";
import { LoadFailure } from "@/components";
import type { PersonalSpot } from "@/models";
import { personalSpotQuery, useServerQuery } from "@/query";

import type { ScrollHandler } from "../SpotSheet/SpotScrollView";
import { Contents } from "./Contents";
import { Skeleton } from "./Skeleton";

type Props = {
  spotId?: number;
  /** On a page of its own; else in the sheet over the map. */
  isScreen?: boolean;
  /** After every successful load. */
  onFetched: (spot: PersonalSpot) => void;
  /** There is nothing to show. */
  onFailed?: () => void;
  onScroll?: ScrollHandler;
};

/** Loads one of the user's own places and shows it. Every load begins with an empty page. */
export const PersonalSpotContents = ({ spotId, isScreen = false, onFetched, onFailed, onScroll }: Props) => {
  const {
    data: spot,
    isFetching,
    isError,
    error,
    refetch,
  } = useServerQuery({
    ...personalSpotQuery(spotId),
    onFetched,
    onFailed: () => {
      if (!spot) onFailed?.();
    },
  });

  const sendView = useEffectEvent(() => {
    if (isScreen) sendCustomDetailEvent({ key: events.MYSPOT_DETAIL, action: "view" });
  });
  useEffect(() => sendView(), []);

  if (isFetching) return <Skeleton />;
  if (spot) return <Contents spot={spot} isScreen={isScreen} onScroll={onScroll} />;
  return isError ? <LoadFailure failure={error} onRetry={refetch} /> : <Skeleton />;
};
