import { type AddressRow, requestFetchCoordinate } from "@/api";
import { useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { dismissKeyboard } from "@/platform/keyboard";

/** Takes an address that was searched for back to the map, which then shows where it lies. */
export const useFoundPlace = () => {
  const navigation = useScreenNavigation();
  const { params } = useScreenRoute<"AddSpotSearchAddress">();
  const { isSending, send } = useSending();
  const showOnMap = ({ street, zibun }: AddressRow) => {
    dismissKeyboard();
    void send(async () => {
      const { row } = await requestFetchCoordinate(street || zibun || "");
      const location = { latitude: row.lat, longitude: row.lng };
      navigation.navigate("AddSpotSearchOnMap", { ...params, location });
    });
  };
  return { isLocating: isSending, showOnMap };
};
