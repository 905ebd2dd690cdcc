/*
 * Fills the shared spot sheet with the loading contents and the check-in button. The contents
 * report their spot up through setSpot, and this one state feeds the footer, the check-in and the
 * map following, so all of them deal with the same place.
 */
import { useState } from "react";

import { customPersonalSpotEventCategories as events } from "@/analytics";
import type { PersonalSpot } from "@/models";
import { usePersonalSpotSheetStore } from "@/stores";

import { CheckInButton } from "../checkIn/CheckInButton";
import { usePressCheckIn } from "../checkIn/usePressCheckIn";
import { SpotSheet } from "../SpotSheet";
import type { SpotOnShow } from "../SpotSheet/useTellOnShow";
import { PersonalSpotContents } from "./PersonalSpotContents";
import { useMapFollowing } from "./useMapFollowing";

/** The user's own place that was chosen on the map. */
const PersonalSpotSheet = () => {
  // Undefined until a spot is loaded and null after a failure, so whatever takes it must cope with
  // both.
  const [spot, setSpot] = useState<SpotOnShow<PersonalSpot>>();
  useMapFollowing(spot);

  const { checkIn, isCheckingIn } = usePressCheckIn({
    spot,
    type: "personalSpot",
    clickEvent: events.MAP_CHECKIN_MYSPOT_DETAIL_CHECKIN_BTN,
    tooFarEvents: { view: events.CHECKIN_MYSPOT_TOOFAR_POPUP, click: events.CHECKIN_MYSPOT_TOOFAR_POPUP_BTN },
  });

  return (
    <SpotSheet
      store={usePersonalSpotSheetStore}
      footer={<CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />}
    >
      {(spotId) => <PersonalSpotContents spotId={spotId} onShow={setSpot} />}
    </SpotSheet>
  );
};

export default PersonalSpotSheet;
