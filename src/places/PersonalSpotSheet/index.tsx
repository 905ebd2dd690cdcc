import { customPersonalSpotEventCategories as events } from "@/analytics";
import { requestPersonalSpotCheckIn } from "@/api";
import { MapElements, type PersonalSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { usePersonalSpotSheetStore } from "@/stores";

import { SpotSheet } from "../SpotSheet";
import { CheckInButton } from "../SpotSheet/CheckInButton";
import { useLoadedSpot } from "../SpotSheet/sheetStore";
import { useSpotCheckIn } from "../SpotSheet/useSpotCheckIn";
import { PersonalSpotContents } from "./PersonalSpotContents";

/** The user's own place that was chosen on the map. */
const PersonalSpotSheet = () => {
  const navigation = useScreenNavigation();
  const [spot, setSpot] = useLoadedSpot<PersonalSpot>(usePersonalSpotSheetStore);

  const { checkIn, isCheckingIn } = useSpotCheckIn({
    spot,
    type: MapElements.Spot.Type.PERSONAL,
    clickEvent: events.MAP_CHECKIN_MYSPOT_DETAIL_CHECKIN_BTN,
    tooFarEvents: { view: events.CHECKIN_MYSPOT_TOOFAR_POPUP, click: events.CHECKIN_MYSPOT_TOOFAR_POPUP_BTN },
    post: async (id, location) => {
      const activity = await requestPersonalSpotCheckIn({ spotId: id, location });
      return () => navigation.navigate("PersonalSpotCheckInComplete", { activity });
    },
  });

  return (
    <SpotSheet
      store={usePersonalSpotSheetStore}
      onClose={() => setSpot(undefined)}
      footer={<CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />}
    >
      {(spotId) => <PersonalSpotContents spotId={spotId} onFetched={setSpot} onFailed={() => setSpot(null)} />}
    </SpotSheet>
  );
};

export default PersonalSpotSheet;
