import {
  type Deed,
  requestCreatePersonalSpot,
  requestCreateSharedSpot,
  requestFetchOwnedSharedSpots,
  requestFetchPersonalSpots,
} from "@/api";
import type { ChosenPhoto } from "@/components";
import { CheckInMissionFilter, MOST_PERSONAL_SPOTS, OnBoardingStatus, Tab } from "@/constants";
import { useCreateOnce, usePersonalSpotsQuery, useSending, useShowOnMap } from "@/hooks";
import { SpotType } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { checkInRewardsQuery, invalidate, queryKeys } from "@/query";
import { changeCustomerJson, showAlertInTurn, watchSession } from "@/stores";
import type { Location } from "@/utils";

import { refreshPersonalSpots } from "../shared/personalSpots";
import { uploadSpotPhoto } from "../shared/uploadSpotPhoto";
import { PersonalSpotCreated, SharedSpotCreated } from "./components/Created";

/** More than anybody owns. */
const ALL_OWNED = 100;

type CreatedSpot = { id: number; location: Location };

/** Whatever shows spots, and the tickets that they cost. */
const refresh = () => {
  void refreshPersonalSpots();
  for (const key of [queryKeys.ownedSpotGroups, queryKeys.rewards, checkInRewardsQuery.key]) void invalidate(key);
};

/** Makes the spot of the form, and leads to where it can be seen. After a failure the form stays as it is. */
export const useCreateSpot = () => {
  const navigation = useScreenNavigation();
  const { type, address, fromMap, location } = useScreenRoute<"AddSpotForm">().params;
  const isPersonal = type === SpotType.PERSONAL;
  const { data: personalSpots } = usePersonalSpotsQuery();
  const showOnMap = useShowOnMap();
  const { isSending, send } = useSending();

  const createOnce = useCreateOnce<number[], CreatedSpot>();

  const create = async (name: string, mediaId: number | undefined, deed: Deed): Promise<CreatedSpot> => {
    if (isPersonal) return requestCreatePersonalSpot({ address, name, location, personalSpotMediaId: mediaId }, deed);
    const { id, lat, lng } = await requestCreateSharedSpot({ address, location, spotGroupMediaId: mediaId }, deed);
    return { id, location: { latitude: lat, longitude: lng } };
  };
  const fetchOwnSpots = (): Promise<CreatedSpot[]> =>
    isPersonal ? requestFetchPersonalSpots() : requestFetchOwnedSharedSpots({ pageSize: ALL_OWNED });

  const backToMap = () => navigation.navigate("AddSpotSearchOnMap", { type, fromMap });
  const tellPersonal = (spot: CreatedSpot, hasRoom: boolean) =>
    showAlertInTurn({
      dismissable: false,
      contents: PersonalSpotCreated,
      actions: [
        {
          label: "확인",
          onPress: () => {
            if (fromMap) showOnMap({ type: "personalSpot", ...spot });
            else navigation.navigate("MainTab", { screen: "Home" });
          },
        },
        ...(hasRoom ? [{ label: "내 스팟 추가", onPress: backToMap }] : []),
      ],
    });
  const tellShared = (spot: CreatedSpot) =>
    showAlertInTurn({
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
      const hasRoom = personalSpots !== undefined && personalSpots.length + 1 < MOST_PERSONAL_SPOTS;
      const isOver = watchSession();
      const mediaId = await uploadSpotPhoto(photo, "spot-media");
      try {
        const { id, location: place } = await createOnce({
          before: (await fetchOwnSpots()).map((spot) => spot.id),
          create: (deed) => create(name, mediaId, deed),
          find: async (known) => (await fetchOwnSpots()).find((spot) => !known.includes(spot.id)),
        });
        if (isOver()) return;
        void changeCustomerJson({ onboarding: OnBoardingStatus.COMPLETE }).catch(() => {});
        if (isPersonal) tellPersonal({ id, location: place }, hasRoom);
        else tellShared({ id, location: place });
      } finally {
        // Also after a failure: the spot may be there, and only the answer have been lost.
        refresh();
      }
    });
  return { isCreating: isSending, createSpot };
};
