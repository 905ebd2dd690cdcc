/*
 * Loads a store by its id and picks one of three views: the contents once there is data, a failure
 * with a retry, or the skeleton until then. Data is checked first, so a store at hand stays on
 * show even if an error is set. What is on show is also reported to the parent.
 */
import { AppError } from "@/api";
import { useDialog } from "@/hooks";
import type { StoreSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { storeQuery, useServerQuery } from "@/query";
import { useStoreSpotSheetStore } from "@/stores";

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
  onFetched: (spot: StoreSpot) => void;
  onShow: (spot: SpotOnShow<StoreSpot>) => void;
  onScroll?: ScrollHandler;
};

/** Loads a partner store and shows it. */
export const StoreSpotContents = ({ spotId, isScreen = false, onFetched, onShow, onScroll }: Props) => {
  const { goBack } = useScreenNavigation();
  const { alert } = useDialog();
  const tellGone = async () => {
    await alert("운영이 중지된 매장 스팟이에요.");
    if (isScreen) goBack();
    else useStoreSpotSheetStore.getState().sheetRef?.close();
  };

  const {
    data: spot,
    isError,
    error,
    refetch,
  } = useServerQuery({
    ...storeQuery(spotId, isScreen ? "page" : "sheet"),
    retry: false,
    onFetched,
    // Only a 404 means that the store is gone, and leads away once the message is answered. Other
    // failures leave the user here with the retry.
    onFailed: (failure) => {
      if (AppError.from(failure).statusCode === 404) void tellGone();
    },
  });
  // Undefined means still loading, null that nothing could be loaded. CheckInButton draws a
  // spinner for the first and nothing for the second.
  useTellOnShow(spot ?? (isError ? null : undefined), onShow);

  // The key remounts the contents for another store, so no state of the one before is carried
  // over.
  if (spot) return <Contents key={spot.id} spot={spot} isScreen={isScreen} onScroll={onScroll} />;
  return isError ? (
    <PlaceFailure isScreen={isScreen} failure={error} onRetry={refetch} />
  ) : (
    <Skeleton isScreen={isScreen} />
  );
};
