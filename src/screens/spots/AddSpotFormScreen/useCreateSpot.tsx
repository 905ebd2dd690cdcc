import type { ChosenPhoto } from "@/components";
import { CheckInMissionFilter, MOST_PERSONAL_SPOTS, OnBoardingStatus, Tab } from "@/constants";
import { useCreatePersonalSpot, useDialog, usePersonalSpotsQuery, useSending, useShowOnMap } from "@/hooks";
import { SpotType } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { changeCustomerJson, watchSession } from "@/stores";
import type { Location } from "@/utils";

import { uploadSpotPhoto } from "../shared/uploadSpotPhoto";
import { PersonalSpotCreated, SharedSpotCreated } from "./components/Created";
import { useCreateSharedSpot } from "./useCreateSharedSpot";

type CreatedSpot = { id: number; location: Location };

/** Makes the spot of the form, and leads to where it can be seen. After a failure the form stays as it is. */
export const useCreateSpot = () => {
  const navigation = useScreenNavigation();
  const { type, address, fromMap, location } = useScreenRoute<"AddSpotForm">().params;
  const isPersonal = type === SpotType.PERSONAL;
  const { data: personalSpots } = usePersonalSpotsQuery();
  const showOnMap = useShowOnMap();
  const { isSending, send } = useSending();
  const { tell } = useDialog();
  const createPersonalSpot = useCreatePersonalSpot();
  const createSharedSpot = useCreateSharedSpot();

  const backToMap = () => navigation.navigate("AddSpotSearchOnMap", { type, fromMap });
  const tellPersonal = (spot: CreatedSpot, hasRoom: boolean) =>
    tell({
      dismissable: false,
      contents: PersonalSpotCreated,
      actions: [
        {
          label: "확인",
          onPress: () => {
            if (fromMap) showOnMap({ type: "personalSpot", id: spot.id, location: spot.location });
            else navigation.navigate("MainTab", { screen: "Home" });
          },
        },
        ...(hasRoom ? [{ label: "내 스팟 추가", onPress: backToMap }] : []),
      ],
    });
  const tellShared = (spot: CreatedSpot) =>
    tell({
      dismissable: false,
      contents: SharedSpotCreated,
      actions: [
        {
          label: "확인",
          onPress: () =>
            navigation.navigate("MainTab", {
              screen: "Mission",
              params: {
                tab: Tab.CHECK_IN_MISSION,
                filter: CheckInMissionFilter.SHARED_SPOT,
                locateTo: spot.location,
              },
            }),
        },
      ],
    });

  const createSpot = ({ name, photo }: { name: string; photo?: ChosenPhoto }) =>
    send(async () => {
      const isOver = watchSession();
      const media = await uploadSpotPhoto(photo, "spot-media");
      const spot = isPersonal
        ? await createPersonalSpot({ name, address, location, media })
        : await createSharedSpot({ address, location, media });
      if (isOver()) return;
      void changeCustomerJson({ onboarding: OnBoardingStatus.COMPLETE }).catch(() => {});
      const others = personalSpots?.filter(({ id }) => id !== spot.id);
      const hasRoom = others !== undefined && others.length + 1 < MOST_PERSONAL_SPOTS;
      if (isPersonal) tellPersonal(spot, hasRoom);
      else tellShared(spot);
    });
  return { isCreating: isSending, createSpot };
};
