import { type AddressRow, requestModifyPersonalSpot } from "@/api";
import { useSending } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { changePersonalSpot } from "@/query";
import { useSnackBarStore } from "@/stores";
import type { Location } from "@/utils";

type Move = { spotId: number; address: AddressRow; location: Location; isEdited?: boolean };

/** Moves one of the user's own spots, and closes the map; also the editor below it, unless that holds changes. */
export const useMoveSpot = () => {
  const navigation = useScreenNavigation();
  const { isSending, send } = useSending();
  const moveSpot = ({ spotId, address, location: { latitude, longitude }, isEdited }: Move) =>
    send(async () => {
      await requestModifyPersonalSpot({ id: spotId, lat: latitude, lng: longitude, address });
      changePersonalSpot(spotId, { place: { location: { latitude, longitude }, address } });
      useSnackBarStore.getState().show({ label: "주소가 변경되었어요", position: "top" });
      navigation.pop(isEdited ? 1 : 2);
    });
  return { isMoving: isSending, moveSpot };
};
