/*
 * Draws one of the user's own spots and reports a press on it. The picture's name is put together
 * from the reward status, the gold event and whether the spot's sheet is the selected one; the
 * press is counted first and then handed to the caller. Since the component is memoized, onPress
 * has to keep its identity between renders.
 */
import { memo } from "react";

import { customPersonalSpotEventCategories, sendClick } from "@/analytics";
import { type MarkerName, markers } from "@/assets";
import { MapElements } from "@/models";
import { Marker } from "@/platform/map";
import { usePersonalSpotSheetStore } from "@/stores";

import { markerIndex, PIN } from "./pins";

type Props = { spot: MapElements.PersonalSpot; onPress: (spot: MapElements.PersonalSpot) => void };

const { YELLOW, GRAY, NONE_GRAY } = MapElements.Spot.RewardStatus;

export const pictureOf = ({ goldSpot, rewardStatus }: MapElements.PersonalSpot, isSelected: boolean): MarkerName => {
  const active = isSelected ? "ACTIVE" : "INACTIVE";
  const isGold = goldSpot?.isGoldSpotEventOn;
  // Has to precede the plain GRAY case below, which would otherwise take gold spots too.
  if (isGold && rewardStatus === GRAY) return `PERSONAL_SPOT_GOLD_POINT_CHECKIN_${active}`;
  if (rewardStatus === YELLOW) return `PERSONAL_SPOT_POINT_${active}`;
  if (rewardStatus === GRAY) return `PERSONAL_SPOT_POINT_CHECKIN_${active}`;
  // During a gold event NONE_GRAY falls through to the last line and loses the CHECKIN part of the
  // name.
  if (!isGold && rewardStatus === NONE_GRAY) return `PERSONAL_SPOT_WITHOUT_POINT_CHECKIN_${active}`;
  return `PERSONAL_SPOT_WITHOUT_POINT_${active}`;
};

export const PersonalSpotMarker = memo(function PersonalSpotMarker({ spot, onPress }: Props) {
  const isSelected = usePersonalSpotSheetStore(({ spotId }) => spotId === spot.id);
  return (
    <Marker
      {...spot.location}
      {...PIN}
      image={markers[pictureOf(spot, isSelected)]}
      label={`내 스팟 ${spot.name}`}
      zIndex={markerIndex[spot.type]}
      onPress={() => {
        sendClick(customPersonalSpotEventCategories.MAP_CHECKIN_MYSPOTPIN_BTN);
        onPress(spot);
      }}
    />
  );
});
