import { requestDeletePersonalSpot } from "@/api";
import { changePersonalSpot } from "@/query";
import { usePersonalSpotSheetStore } from "@/stores";

/** Deletes one of the user's own spots, and closes its sheet. */
export const deletePersonalSpot = async (id: number): Promise<void> => {
  await requestDeletePersonalSpot(id);
  changePersonalSpot(id);
  const { spotId, sheetRef, setSpotId } = usePersonalSpotSheetStore.getState();
  if (spotId === id) {
    sheetRef?.close();
    setSpotId(undefined);
  }
};
