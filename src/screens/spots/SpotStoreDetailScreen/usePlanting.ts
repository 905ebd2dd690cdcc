import { requestPlantGrapes } from "@/api";
import { strings } from "@/constants";
import { useGrapeActivitiesStore } from "@/missions/harvest/useGrapeActivitiesStore";
import { useScreenNavigation } from "@/navigation";
import { invalidate, queryKeys } from "@/query";
import { isMember, tellFailure, useSnackBarStore } from "@/stores";

type Planted = { spotGroupId: number; storeId: number; /** Of the store. */ name: string };

/** Plants grapes at the store and leaves its page; a refusal keeps it open. */
export const usePlanting = ({ spotGroupId, storeId, name }: Planted) => {
  const navigation = useScreenNavigation();
  return async () => {
    if (!isMember()) return;
    try {
      await requestPlantGrapes({ spotGroupId, storeId });
      useGrapeActivitiesStore.getState().refetch();
      useSnackBarStore.getState().show({ label: strings.TEMPLATE_PLANT_TO(name), position: "top" });
      if (navigation.isFocused()) navigation.goBack();
    } catch (failure) {
      tellFailure(failure);
    }
    // Also after a failure, since its answer may have been lost alone.
    void invalidate(queryKeys.spotActivities);
    void invalidate(queryKeys.growingGrapes);
  };
};
