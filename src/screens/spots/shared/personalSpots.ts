import { requestDeletePersonalSpot } from "@/api";
import { invalidate, queryKeys } from "@/query";
import { usePersonalSpotSheetStore } from "@/stores";

/** Reads the user's own spots anew, wherever they are shown. */
export const refreshPersonalSpots = async (): Promise<void> => {
  void invalidate(queryKeys.checkInMapElements);
  void invalidate(queryKeys.checkInMapClusters);
  void invalidate(queryKeys.simpleMapElements);
  await invalidate(queryKeys.personalSpots);
};

/** Deletes one of the user's own spots, and closes its sheet. */
export const deletePersonalSpot = async (id: number): Promise<void> => {
  try {
    await requestDeletePersonalSpot(id);
  } catch (failure) {
    void refreshPersonalSpots();
    throw failure;
  }
  const { spotId, sheetRef, setSpotId } = usePersonalSpotSheetStore.getState();
  if (spotId === id) {
    sheetRef?.close();
    setSpotId(undefined);
  }
  await refreshPersonalSpots();
};
