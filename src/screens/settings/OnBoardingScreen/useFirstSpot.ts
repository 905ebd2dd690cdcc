import { useState } from "react";

import { type AddressRow, requestFetchCoordinateRegion } from "@/api";
import { OnBoardingStatus } from "@/constants";
import { useCreatePersonalSpot, useEvent, useSending } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";
import { changeCustomerJson, useUserStore } from "@/stores";

const lineOf = ({ street, zibun, regionDepth1, regionDepth2, regionDepth3 }: AddressRow) =>
  street || zibun || [regionDepth1, regionDepth2, regionDepth3].filter(Boolean).join(" ");

/** The user's first own spot, made where they are: one, however often it is asked for. */
export const useFirstSpot = () => {
  const navigation = useScreenNavigation();
  const [address, setAddress] = useState<string>();
  const [spotId, setSpotId] = useState<number>();
  const { isSending: isMaking, send } = useSending();
  const createSpot = useCreatePersonalSpot();

  const make = useEvent(() => {
    if (spotId !== undefined) return;
    return send(async () => {
      const location = await getCurrentPosition();
      const { row } = await requestFetchCoordinateRegion(String(location.latitude), String(location.longitude));
      // Whoever has left meanwhile wants no spot any more.
      if (!navigation.isFocused()) return;
      setAddress(lineOf(row));
      const name = `${useUserStore.getState().user?.nick ?? "-"}님의 스팟`;
      const { id } = await createSpot({ name, address: row, location });
      setSpotId(id);
      // There is a spot, whether or not it is noted down.
      changeCustomerJson({ onboarding: OnBoardingStatus.COMPLETE }).catch(() => {});
    });
  });
  return { address, spotId, isMaking, make };
};
