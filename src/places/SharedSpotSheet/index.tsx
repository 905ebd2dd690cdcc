/*
 * Joins the spot sheet of the map to the shared spot's contents and the check-in button. SpotSheet
 * hands a spot id to its child, which loads the spot and reports it back through onShow; a view
 * event goes out on each successful load.
 */
import { useState } from "react";

import { customSharedSpotEventCategories as events, sendView } from "@/analytics";
import { useLocationPermission } from "@/hooks";
import type { SharedSpot } from "@/models";
import { useSharedSpotSheetStore } from "@/stores";

import { CheckInButton } from "../checkIn/CheckInButton";
import { usePressCheckIn } from "../checkIn/usePressCheckIn";
import { SpotSheet } from "../SpotSheet";
import type { SpotOnShow } from "../SpotSheet/useTellOnShow";
import { SharedSpotContents } from "./SharedSpotContents";

/** The neighbourhood's place that was chosen on the map. */
const SharedSpotSheet = () => {
  // Lifted up to here because the footer's button and the check-in hook sit outside the contents
  // that load the spot. It is undefined until they first report.
  const [spot, setSpot] = useState<SpotOnShow<SharedSpot>>();
  useLocationPermission({ autoWatch: false });

  const { checkIn, isCheckingIn } = usePressCheckIn({
    spot,
    type: "spotGroup",
    clickEvent: events.MAP_CHECKIN_TOWNSPOT_DETAIL_CHECKIN_BTN,
  });

  return (
    <SpotSheet
      store={useSharedSpotSheetStore}
      footer={<CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />}
    >
      {(spotId) => (
        <SharedSpotContents
          spotId={spotId}
          onFetched={({ name }) => sendView(events.MAP_CHECKIN_TOWNSPOT_DETAIL, { label: name })}
          onShow={setSpot}
        />
      )}
    </SpotSheet>
  );
};

export default SharedSpotSheet;
