import { useState } from "react";

import {
  type AddressRow,
  requestCreatePersonalSpot,
  requestFetchCoordinateRegion,
  requestFetchPersonalSpots,
} from "@/api";
import { OnBoardingStatus } from "@/constants";
import { useCreateOnce, useEvent, useSending } from "@/hooks";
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
  const createOnce = useCreateOnce<number>();

  const make = useEvent(() => {
    if (spotId !== undefined) return;
    return send(async () => {
      const location = await getCurrentPosition();
      const { row } = await requestFetchCoordinateRegion(String(location.latitude), String(location.longitude));
      // Whoever has left meanwhile wants no spot any more.
      if (!navigation.isFocused()) return;
      setAddress(lineOf(row));
      const name = `${useUserStore.getState().user?.nick ?? "-"}님의 스팟`;
      const id = await createOnce({
        // Wherever the user has gone meanwhile: it is still the first one.
        contents: "first",
        create: async (deed) => (await requestCreatePersonalSpot({ name, address: row, location }, deed)).id,
        find: async (isNew) => (await requestFetchPersonalSpots()).find(isNew)?.id,
      });
      setSpotId(id);
      // There is a spot, whether or not it is noted down.
      changeCustomerJson({ onboarding: OnBoardingStatus.COMPLETE }).catch(() => {});
    });
  });
  return { address, spotId, isMaking, make };
};
