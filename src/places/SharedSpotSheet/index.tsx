import { useState } from "react";

import { customSharedSpotEventCategories as events, sendView } from "@/analytics";
import { requestSharedSpotCheckIn } from "@/api";
import { useLocationPermission, useSpotCheckin } from "@/hooks";
import { MapElements, type SharedSpot } from "@/models";
import { useSharedSpotSheetStore } from "@/stores";

import { SpotSheet } from "../SpotSheet";
import { CheckInButton } from "../SpotSheet/CheckInButton";
import { useSpotCheckIn } from "../SpotSheet/useSpotCheckIn";
import { SharedSpotContents } from "./SharedSpotContents";

/** The neighbourhood's place that was chosen on the map. */
const SharedSpotSheet = () => {
  const [spot, setSpot] = useState<SharedSpot | null>();
  const { sharedSpotCheckInResult } = useSpotCheckin();
  useLocationPermission({ autoWatch: false });

  const { checkIn, isCheckingIn } = useSpotCheckIn({
    spot,
    type: MapElements.Spot.Type.SHARED,
    clickEvent: events.MAP_CHECKIN_TOWNSPOT_DETAIL_CHECKIN_BTN,
    post: async (id, location) => {
      const activity = await requestSharedSpotCheckIn({ spotId: id, location });
      return () => sharedSpotCheckInResult(activity);
    },
  });

  const handleFetched = (fetched: SharedSpot) => {
    setSpot(fetched);
    sendView(events.MAP_CHECKIN_TOWNSPOT_DETAIL, { label: fetched.name });
  };

  return (
    <SpotSheet
      store={useSharedSpotSheetStore}
      onClose={() => setSpot(undefined)}
      footer={<CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />}
    >
      {(spotId) => <SharedSpotContents spotId={spotId} onFetched={handleFetched} onFailed={() => setSpot(null)} />}
    </SpotSheet>
  );
};

export default SharedSpotSheet;
