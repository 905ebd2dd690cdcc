import { type AddressRow, requestModifyPersonalSpot } from "@/api";
import { useSending } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { tellFailure, useSnackBarStore } from "@/stores";
import type { Location } from "@/utils";

import { refreshPersonalSpots } from "../shared/personalSpots";

type Move = { spotId: number; address: AddressRow; location: Location };

/** Moves one of the user's own spots, and closes the map and the editor below it. */
export const useMoveSpot = () => {
  const navigation = useScreenNavigation();
  const { isSending, send } = useSending();
  const moveSpot = ({ spotId, address, location: { latitude, longitude } }: Move) =>
    send(async () => {
      try {
        await requestModifyPersonalSpot({ id: spotId, lat: latitude, lng: longitude, address });
        useSnackBarStore.getState().show({ label: "주소가 변경되었어요", position: "top" });
      } catch (failure) {
        tellFailure(failure);
      }
      // Also after a failure: the spot may have moved, and only the answer been lost.
      await refreshPersonalSpots();
      if (navigation.isFocused()) navigation.pop(2);
    });
  return { isMoving: isSending, moveSpot };
};
