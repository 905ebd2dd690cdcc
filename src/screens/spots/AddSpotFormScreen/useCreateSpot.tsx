import {
  type Deed,
  positionOfNewSpot,
  requestCreatePersonalSpot,
  requestCreateSharedSpot,
  requestFetchOwnedSharedSpots,
  requestFetchPersonalSpots,
  requestModifyPersonalSpot,
} from "@/api";
import type { ChosenPhoto } from "@/components";
import { CheckInMissionFilter, MOST_PERSONAL_SPOTS, OnBoardingStatus, Tab } from "@/constants";
import { useCreateOnce, useDialog, usePersonalSpotsQuery, useSending, useShowOnMap } from "@/hooks";
import { SpotType } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useWhenInFront } from "@/navigation/useWhenInFront";
import { changeCustomerJson, showAlertInTurn, watchSession } from "@/stores";
import type { Location } from "@/utils";

import { uploadSpotPhoto } from "../shared/uploadSpotPhoto";
import { PersonalSpotCreated, SharedSpotCreated } from "./components/Created";

/** More than anybody owns. */
const ALL_OWNED = 100;

/** Degrees; a few centimetres, which rounding may cost. */
const SAME_PLACE = 1e-6;
const isAt = (place: Location, wanted: Location | undefined) =>
  wanted !== undefined &&
  Math.abs(place.latitude - wanted.latitude) < SAME_PLACE &&
  Math.abs(place.longitude - wanted.longitude) < SAME_PLACE;

type CreatedSpot = { id: number; location: Location };

/** Makes the spot of the form, and leads to where it can be seen. After a failure the form stays as it is. */
export const useCreateSpot = () => {
  const navigation = useScreenNavigation();
  const { type, address, fromMap, location } = useScreenRoute<"AddSpotForm">().params;
  const isPersonal = type === SpotType.PERSONAL;
  const { data: personalSpots } = usePersonalSpotsQuery();
  const showOnMap = useShowOnMap();
  const { isSending, send } = useSending();

  const whenInFront = useWhenInFront();
  const { alert } = useDialog();
  const createOnce = useCreateOnce<CreatedSpot>();

  const create = async (name: string, mediaId: number | undefined, deed: Deed): Promise<CreatedSpot> => {
    if (isPersonal) return requestCreatePersonalSpot({ address, name, location, personalSpotMediaId: mediaId }, deed);
    const { id, lat, lng } = await requestCreateSharedSpot({ address, location, spotGroupMediaId: mediaId }, deed);
    return { id, location: { latitude: lat, longitude: lng } };
  };
  /** Shared spots don't say since when they are there, but nobody has two at one place. */
  const findShared = async () =>
    (await requestFetchOwnedSharedSpots({ pageSize: ALL_OWNED })).find((spot) => isAt(spot.location, location));
  const correct = async (spot: CreatedSpot, name: string, mediaId: number | undefined): Promise<CreatedSpot> => {
    if (!isPersonal) {
      await alert("앞서 고른 내용으로\n스팟이 이미 만들어졌어요");
      return spot;
    }
    const { lat, lng } = await positionOfNewSpot(location, address);
    await requestModifyPersonalSpot({ id: spot.id, name, mediaId: mediaId ?? null, address, lat, lng });
    return { id: spot.id, location: { latitude: lat, longitude: lng } };
  };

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
      const { id, location: place } = await createOnce({
        contents: [name, mediaId, address, location],
        create: (deed) => create(name, mediaId, deed),
        find: async (isNew) => (isPersonal ? (await requestFetchPersonalSpots()).find(isNew) : findShared()),
        correct: (spot) => correct(spot, name, mediaId),
      });
      if (isOver()) return;
      void changeCustomerJson({ onboarding: OnBoardingStatus.COMPLETE }).catch(() => {});
      const spot = { id, location: place };
      whenInFront(() => (isPersonal ? tellPersonal(spot, hasRoom) : tellShared(spot)));
    });
  return { isCreating: isSending, createSpot };
};
