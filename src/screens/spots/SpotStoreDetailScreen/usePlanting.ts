/*
 * Gives a screen the handler that plants grapes at a store. The request comes first and is
 * awaited: only when it succeeds are the row added, the activities fetched again, the snackbar
 * shown and the page left. A failure anywhere in that sequence goes to tellFailure instead.
 */
import { requestPlantGrapes } from "@/api";
import { strings } from "@/constants";
import { useDialog } from "@/hooks";
import { useGrapeActivitiesStore } from "@/missions/harvest/useGrapeActivitiesStore";
import type { Planting } from "@/missions/harvest/planting";
import { useScreenNavigation } from "@/navigation";
import { addRow, provisionalId, queryKeys } from "@/query";
import { isMember, useSnackBarStore } from "@/stores";
import { now } from "@/utils";

type Planted = { spotGroupId: number; storeId: number; /** Of the store. */ name: string };

/** Plants grapes at the store and leaves its page; a refusal keeps it open. */
export const usePlanting = ({ spotGroupId, storeId, name }: Planted) => {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  return async () => {
    // A press by someone who isn't a member ends here, before anything is sent.
    if (!isMember()) return;
    try {
      await requestPlantGrapes({ spotGroupId, storeId });
      // The row is made up on the phone, not taken from the answer: it starts now, and its outcome
      // and end are still open. That is why it gets a provisional id below.
      const planting: Planting = {
        isSuccess: undefined,
        activityStartAt: now().toISOString(),
        activityEndAt: undefined,
      };
      addRow([queryKeys.spotActivities, storeId], { id: provisionalId(), ...planting });
      useGrapeActivitiesStore.getState().refetch();
      useSnackBarStore.getState().show({ label: strings.TEMPLATE_PLANT_TO(name), position: "top" });
      navigation.goBack();
    } catch (failure) {
      tellFailure(failure);
    }
  };
};
