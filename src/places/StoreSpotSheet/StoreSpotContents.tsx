import { AppError } from "@/api";
import { LoadFailure } from "@/components";
import type { StoreSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { storeQuery, useServerQuery } from "@/query";
import { useAlertStore, useStoreSpotSheetStore } from "@/stores";

import type { ScrollHandler } from "../SpotSheet/SpotScrollView";
import { type SpotOnShow, useTellOnShow } from "../SpotSheet/useTellOnShow";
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

/** Loads a partner store and shows it. Every load begins with an empty page. */
export const StoreSpotContents = ({ spotId, isScreen = false, onFetched, onShow, onScroll }: Props) => {
  const navigation = useScreenNavigation();
  const leave = () => {
    if (!isScreen) useStoreSpotSheetStore.getState().sheetRef?.close();
    else if (navigation.canGoBack()) navigation.goBack();
  };

  const {
    data: spot,
    isFetching,
    isError,
    error,
    refetch,
  } = useServerQuery({
    ...storeQuery(spotId, isScreen ? "page" : "sheet"),
    retry: false,
    onFetched,
    onFailed: (failure) => {
      if (AppError.from(failure).statusCode !== 404) return;
      const actions = [{ label: "확인", onPress: leave }];
      useAlertStore.getState().show({ title: "운영이 중지된 매장 스팟이에요.", actions });
    },
  });
  useTellOnShow(isFetching ? undefined : (spot ?? (isError ? null : undefined)), onShow);

  if (isFetching) return <Skeleton />;
  if (spot) return <Contents spot={spot} isScreen={isScreen} onScroll={onScroll} />;
  return isError ? <LoadFailure failure={error} onRetry={refetch} /> : <Skeleton />;
};
