/*
 * Draws a store and reports a press on it. Reward status, coupon and selection make up the
 * picture's name, and a store with a check-in stands in front of other stores. The press is
 * counted under the store's name before the caller gets the spot.
 */
import { memo } from "react";

import { customStoreSpotEventCategories, sendClick } from "@/analytics";
import { type MarkerName, markers } from "@/assets";
import { MapElements } from "@/models";
import { Marker } from "@/platform/map";
import { useStoreSpotSheetStore } from "@/stores";

import { markerIndex, PIN } from "./pins";

type Props = { spot: MapElements.StoreSpot; onPress: (spot: MapElements.StoreSpot) => void };

const { NONE, GRAY, YELLOW_WITH_POINT, GRAY_WITH_POINT } = MapElements.Spot.RewardStatus;

export const pictureOf = ({ rewardStatus, hasCoupon }: MapElements.StoreSpot, isSelected: boolean): MarkerName => {
  // Carries its own underscore, so that without a coupon the name closes up:
  // STORE_SPOT_BASIC_COUPON_INACTIVE against STORE_SPOT_BASIC_INACTIVE.
  const coupon = hasCoupon ? "_COUPON" : "";
  const active = isSelected ? "ACTIVE" : "INACTIVE";
  switch (rewardStatus) {
    case NONE:
      return `STORE_SPOT_BASIC${coupon}_${active}`;
    case GRAY:
      return `STORE_SPOT${coupon}_STAMP_RECEIVED_${active}`;
    case YELLOW_WITH_POINT:
      return `STORE_SPOT${coupon}_RECEIVABLE_${active}`;
    case GRAY_WITH_POINT:
      return `STORE_SPOT${coupon}_RECEIVED_${active}`;
    // Statuses not listed above, NONE_GRAY among them, share the plain picture.
    default:
      return `STORE_SPOT${coupon}_${active}`;
  }
};

export const StoreSpotMarker = memo(function StoreSpotMarker({ spot, onPress }: Props) {
  // Reduces the selected id to a yes or no for this store, so the value changes just for the store
  // that is picked and the one that is left.
  const isSelected = useStoreSpotSheetStore(({ spotId }) => spotId === spot.id);
  return (
    <Marker
      {...spot.location}
      {...PIN}
      image={markers[pictureOf(spot, isSelected)]}
      label={`매장 스팟 ${spot.name}`}
      zIndex={markerIndex[spot.isCheckInSpot ? "storeWithOngoingCheckInAd" : "store"]}
      onPress={() => {
        const key = customStoreSpotEventCategories.MAP_CHECKIN_STORESPOTPIN_BTN;
        sendClick(key, { label: spot.name });
        onPress(spot);
      }}
    />
  );
});
