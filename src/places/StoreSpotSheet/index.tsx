/*
 * Joins the sheet with its check-in button. The sheet hands the chosen id to StoreSpotContents,
 * which reports through `onShow` what it displays. That state feeds both the button and the press,
 * so a check-in is for the store on show.
 */
import { useState } from "react";

import { customStoreSpotEventCategories as events, sendView } from "@/analytics";
import type { StoreSpot } from "@/models";
import { useStoreSpotSheetStore } from "@/stores";

import { CheckInButton } from "../checkIn/CheckInButton";
import { usePressCheckIn } from "../checkIn/usePressCheckIn";
import { SpotSheet } from "../SpotSheet";
import type { SpotOnShow } from "../SpotSheet/useTellOnShow";
import { StoreSpotContents } from "./StoreSpotContents";

/** The partner store that was chosen on the map. */
const StoreSpotSheet = () => {
  // Undefined or null while there is no store to show. The footer stays empty for both, and
  // `checkIn` returns at once.
  const [spot, setSpot] = useState<SpotOnShow<StoreSpot>>();
  const { checkIn, isCheckingIn } = usePressCheckIn({
    spot,
    type: "store",
    clickEvent: events.MAP_CHECKIN_STORESPOT_DETAIL_BTN,
  });

  return (
    <SpotSheet
      store={useStoreSpotSheetStore}
      footer={spot?.isCheckInSpot && <CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />}
    >
      {(spotId) => (
        <StoreSpotContents
          spotId={spotId}
          onFetched={({ name }) => sendView(events.MAP_CHECKIN_STORESPOT_DETAIL, { label: name })}
          onShow={setSpot}
        />
      )}
    </SpotSheet>
  );
};

export default StoreSpotSheet;
