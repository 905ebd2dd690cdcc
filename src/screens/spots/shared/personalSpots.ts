import { AppError, requestDeletePersonalSpot, requestFetchPersonalSpots } from "@/api";
import { invalidate, queryKeys } from "@/query";
import { usePersonalSpotSheetStore } from "@/stores";

/** Reads the user's own spots anew, wherever they are shown. */
export const refreshPersonalSpots = async (): Promise<void> => {
  void invalidate(queryKeys.checkInMapElements);
  void invalidate(queryKeys.checkInMapClusters);
  void invalidate(queryKeys.simpleMapElements);
  await invalidate(queryKeys.personalSpots);
};

const isGone = async (id: number) => {
  const spots = await requestFetchPersonalSpots().catch(() => undefined);
  return !!spots && spots.every((spot) => spot.id !== id);
};

/** Deletes one of the user's own spots; when the answer is lost, their list tells whether it has gone. */
export const deletePersonalSpot = async (id: number): Promise<void> => {
  try {
    await requestDeletePersonalSpot(id);
  } catch (failure) {
    if (!AppError.from(failure).isUncertain || !(await isGone(id))) {
      void refreshPersonalSpots();
      throw failure;
    }
  }
  const { spotId, sheetRef, setSpotId } = usePersonalSpotSheetStore.getState();
  if (spotId === id) {
    sheetRef?.close();
    setSpotId(undefined);
  }
  await refreshPersonalSpots();
};
