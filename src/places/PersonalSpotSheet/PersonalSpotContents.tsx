/*
 * Loads a personal spot, draws it or its failure or a skeleton, and reports the same state to the
 * parent. Loaded data goes before an error, so a spot stays on show when a later reload fails.
 */
import { useEffect, useEffectEvent } from "react";

import { customPersonalSpotEventCategories as events, sendView } from "@/analytics";
import type { PersonalSpot } from "@/models";
import { personalSpotQuery, useServerQuery } from "@/query";

import type { ScrollHandler } from "../SpotSheet/SpotScrollView";
import { type SpotOnShow, useTellOnShow } from "../SpotSheet/useTellOnShow";
import { PlaceFailure } from "../sections/PlaceFailure";
import { Contents } from "./Contents";
import { Skeleton } from "./Skeleton";

type Props = {
  spotId?: number;
  /** On a page of its own; else in the sheet over the map. */
  isScreen?: boolean;
  onShow: (spot: SpotOnShow<PersonalSpot>) => void;
  onScroll?: ScrollHandler;
};

/** Loads one of the user's own places and shows it. */
export const PersonalSpotContents = ({ spotId, isScreen = false, onShow, onScroll }: Props) => {
  const { data: spot, isError, error, refetch } = useServerQuery(personalSpotQuery(spotId));
  // The parent can tell three states apart: the spot, null after a failure and undefined while
  // loading.
  useTellOnShow(spot ?? (isError ? null : undefined), onShow);

  const tellOpening = useEffectEvent(() => {
    if (isScreen) sendView(events.MYSPOT_DETAIL);
  });
  // Runs on mounting alone, so another spotId later sends no second view.
  useEffect(() => tellOpening(), []);

  // Another spot mounts the contents afresh, with the list back at its top.
  if (spot) return <Contents key={spot.id} spot={spot} isScreen={isScreen} onScroll={onScroll} />;
  return isError ? (
    <PlaceFailure isScreen={isScreen} failure={error} onRetry={refetch} />
  ) : (
    <Skeleton isScreen={isScreen} />
  );
};
