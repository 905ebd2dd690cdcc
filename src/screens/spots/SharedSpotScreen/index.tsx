/*
 * Shows one shared spot inside the frame that offers the check-in. The contents fetch the spot by
 * the route's id and hand it up through `onShow`; from that state come the frame's spot and the
 * title with the owner's nick and picture.
 */
import { useState } from "react";

import { customSharedSpotEventCategories as events, sendView } from "@/analytics";
import { usePlaceTitle } from "@/components";
import type { SharedSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { SharedSpotContents, type SpotOnShow } from "@/places";

import { CheckInPage } from "../shared/CheckInPage";

/** One of the neighbourhood's places. */
export default function SharedSpotScreen() {
  const { id } = useScreenRoute<"SharedSpot">().params;
  // Undefined until the contents report a spot, so the title has no text before then.
  const [spot, setSpot] = useState<SpotOnShow<SharedSpot>>();
  const owner = spot?.owner;
  const followScroll = usePlaceTitle({
    text: owner && `${owner.nick}님의 스팟`,
    avatarUrl: owner?.profileMedia?.bufferFullUrl ?? null,
  });
  return (
    <CheckInPage spot={spot} type="spotGroup" clickEvent={events.TOWNSPOT_DETAIL_CHECKIN_BTN}>
      <SharedSpotContents
        spotId={id}
        isScreen
        onFetched={({ name }) => sendView(events.TOWNSPOT_DETAIL, { label: name })}
        onShow={setSpot}
        onScroll={followScroll}
      />
    </CheckInPage>
  );
}
