/*
 * Draws a shared spot and reports a press on it. The picture is chosen in a fixed order: a pending
 * spot has one picture whatever else holds, then a running gold event decides, and the remaining
 * spots go by reward, ownership and visit. Selection comes from the sheet's store and switches
 * between the ACTIVE and INACTIVE pictures.
 */
import { memo } from "react";

import { customSharedSpotEventCategories, sendClick } from "@/analytics";
import { type GoldMarkerName, goldmarkers, type MarkerName, markers } from "@/assets";
import { GOLD_SPOT_MAX_LEVEL } from "@/constants";
import { MapElements } from "@/models";
import { Marker } from "@/platform/map";
import { useSharedSpotSheetStore } from "@/stores";

import { markerIndex, PIN } from "./pins";

type Props = {
  spot: MapElements.SharedSpot;
  onPress: (spot: MapElements.SharedSpot) => void;
  /** The user is its owner. */
  isMine: boolean;
};

const { YELLOW, GRAY, NONE_GRAY } = MapElements.Spot.RewardStatus;

/**
 * The literal tuple lets the picture's name be checked by its type. Its length is tied to
 * GOLD_SPOT_MAX_LEVEL, so a constant with another literal value stops compiling until the list
 * agrees.
 */
const levels = [1, 2, 3, 4, 5, 6] as const satisfies { length: typeof GOLD_SPOT_MAX_LEVEL };

const goldPictureOf = (
  { goldSpot, rewardStatus }: MapElements.SharedSpot,
  active: "ACTIVE" | "INACTIVE",
): GoldMarkerName => {
  // A missing level or one outside the list becomes 1: level 7 shows the picture of level 1.
  const level = levels.find((each) => each === goldSpot?.goldLevel) ?? 1;
  // A visited spot without points (NONE_GRAY) looks like an unvisited one here, unlike in
  // plainPictureOf.
  const reward = rewardStatus === YELLOW ? "POINT" : rewardStatus === GRAY ? "POINT_CHECKIN" : "WITHOUT_POINT";
  return `SHARED_SPOT_GOLD_LEVEL${level}_${reward}_${active}`;
};

const plainPictureOf = (
  rewardStatus: MapElements.Spot.RewardStatus,
  isMine: boolean,
  active: "ACTIVE" | "INACTIVE",
): MarkerName => {
  const reward = rewardStatus === YELLOW || rewardStatus === GRAY ? "POINT" : "WITHOUT_POINT";
  // GRAY counts twice, as a reward with points and as a visit: an owner's selected spot becomes
  // SHARED_SPOT_POINT_OWNER_CHECKIN_ACTIVE.
  const isVisited = rewardStatus === GRAY || rewardStatus === NONE_GRAY;
  const state = isVisited ? (`CHECKIN_${active}` as const) : active;
  const name = `SHARED_SPOT_${isMine ? (`${reward}_OWNER` as const) : reward}_${state}` as const;
  // The one picture whose name is misspelt.
  return name === "SHARED_SPOT_POINT_OWNER_INACTIVE" ? "SAHRED_SPOT_POINT_OWNER_INACTIVE" : name;
};

export const pictureOf = (spot: MapElements.SharedSpot, isMine: boolean, isSelected: boolean) => {
  const active = isSelected ? "ACTIVE" : "INACTIVE";
  if (spot.status === MapElements.SharedSpot.Status.PENDING) return markers.SHARED_SPOT_COMMING_SOON;
  if (spot.goldSpot?.isGoldSpotEventOn) return goldmarkers[goldPictureOf(spot, active)];
  return markers[plainPictureOf(spot.rewardStatus, isMine, active)];
};

export const SharedSpotMarker = memo(function SharedSpotMarker({ spot, onPress, isMine }: Props) {
  const isSelected = useSharedSpotSheetStore(({ spotId }) => spotId === spot.id);
  return (
    <Marker
      {...spot.location}
      {...PIN}
      image={pictureOf(spot, isMine, isSelected)}
      label={`동네 스팟 ${spot.name}`}
      zIndex={markerIndex[spot.type]}
      onPress={() => {
        const key = customSharedSpotEventCategories.MAP_CHECKIN_TOWNSPOTPIN_BTN;
        sendClick(key, { label: spot.name });
        onPress(spot);
      }}
    />
  );
});
