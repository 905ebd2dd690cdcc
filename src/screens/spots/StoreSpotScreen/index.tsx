/*
 * Puts a store's contents inside the page that carries the check-in button. The contents hand the
 * spot up through onShow, and from this state it goes to the button and to the title. Fetching is
 * reported apart from that, as a view for analytics.
 */
import { useState } from "react";

import { customStoreSpotEventCategories as events, sendView } from "@/analytics";
import { usePlaceTitle } from "@/components";
import type { StoreSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { type SpotOnShow, StoreSpotContents } from "@/places";

import { CheckInPage } from "../shared/CheckInPage";

/** A partner store. */
export default function StoreSpotScreen() {
  const { id } = useScreenRoute<"StoreSpot">().params;
  // Undefined until the contents first call onShow, so the page and the title both have to cope
  // without a spot.
  const [spot, setSpot] = useState<SpotOnShow<StoreSpot>>();
  const followScroll = usePlaceTitle({ text: spot?.name });
  return (
    <CheckInPage spot={spot} type="store" clickEvent={events.STORESPOT_DETAIL_CHECKIN_BTN}>
      <StoreSpotContents
        spotId={id}
        isScreen
        onFetched={({ name }) => sendView(events.STORESPOT_DETAIL, { label: name })}
        onShow={setSpot}
        onScroll={followScroll}
      />
    </CheckInPage>
  );
}
