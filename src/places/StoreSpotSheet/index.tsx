import { customStoreSpotEventCategories as events, sendView } from "@/analytics";
import type { StoreSpot } from "@/models";
import { useStoreSpotSheetStore } from "@/stores";

import { SpotSheet } from "../SpotSheet";
import { CheckInButton } from "../SpotSheet/CheckInButton";
import { useLoadedSpot } from "../SpotSheet/sheetStore";
import { StoreSpotContents } from "./StoreSpotContents";
import { useStoreSpotCheckIn } from "./useStoreSpotCheckIn";

/** The partner store that was chosen on the map. */
const StoreSpotSheet = () => {
  const [spot, setSpot] = useLoadedSpot<StoreSpot>(useStoreSpotSheetStore);
  const { checkIn, isCheckingIn } = useStoreSpotCheckIn({
    spot,
    clickEvent: events.MAP_CHECKIN_STORESPOT_DETAIL_BTN,
  });

  const handleFetched = (fetched: StoreSpot) => {
    setSpot(fetched);
    sendView(events.MAP_CHECKIN_STORESPOT_DETAIL, { label: fetched.name });
  };

  return (
    <SpotSheet
      store={useStoreSpotSheetStore}
      onClose={() => setSpot(undefined)}
      footer={spot?.isCheckInSpot && <CheckInButton spot={spot} onPress={checkIn} isDisabled={isCheckingIn} />}
    >
      {(spotId) => <StoreSpotContents spotId={spotId} onFetched={handleFetched} />}
    </SpotSheet>
  );
};

export default StoreSpotSheet;
