import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import { CheckInMissionFilter, KickboardMissionFilter, Tab } from "@/constants";
import type { Post } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { isMember, openPlace } from "@/stores";

/** The highest position of a shared spot's sheet; a station's has one only. */
const EXPANDED = 2;

type Place = Pick<Post.SpotGroup, "id" | "location">;

/** Leads to the places that a post names; guests are asked to sign in. */
export const useOpenPostPlace = () => {
  const navigation = useScreenNavigation();

  const showStation = ({ id, location }: Place) => {
    const params = {
      tab: Tab.KICKBOARD_MISSION,
      filter: KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL,
      locateTo: location,
    };
    openPlace({ type: "station", id });
    navigation.navigate("MainTab", { screen: "Mission", params });
  };

  const showSharedSpot = ({ id, location }: Place) => {
    const params = { tab: Tab.CHECK_IN_MISSION, filter: CheckInMissionFilter.ALL, locateTo: location };
    openPlace({ type: "spotGroup", id }, EXPANDED);
    navigation.navigate("MainTab", { screen: "Mission", params });
  };

  return {
    /** The place on whose board the post stands. */
    openBoard: (place: Post.SpotGroup) => {
      const isStation = place.spotGroupType === "stationOnly";
      sendClick(isStation ? events.COMM_POST_PROFILE_STATION_BTN : events.COMM_POST_PROFILE_TOWNSPOT_BTN, {
        label: place.name,
      });
      if (!isMember()) return;
      if (isStation) showStation(place);
      else if (place.spotGroupType === "virtualSpotOnly") showSharedSpot(place);
    },
    /** The place that the writer has tagged. */
    openTagged: (place: Post.RefSpotGroup) => {
      const isStation = place.spotGroupType === "stationOnly";
      sendClick(isStation ? events.COMM_POST_DETAIL_STATION_BTN : events.COMM_POST_DETAIL_SPOT_BTN, {
        label: place.name,
      });
      if (!isMember()) return;
      if (isStation) showStation(place);
      else if (place.spotGroupType === "virtualSpotOnly") navigation.navigate("SharedSpot", { id: place.id });
    },
  };
};
