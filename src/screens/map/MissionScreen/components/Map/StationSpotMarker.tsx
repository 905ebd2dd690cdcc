/*
 * Draws a station with, on request, the number of kickboards standing there. Unlike the markers of
 * spots it handles its press itself: it counts the click, opens the station's place and moves the
 * map to it. Memoization holds as long as locateTo and the array of selected brands keep their
 * identity.
 */
import { memo } from "react";

import { customMapEventCategories, sendClick } from "@/analytics";
import { markers } from "@/assets";
import { colors, type PmCompany } from "@/constants";
import type { MapElements } from "@/models";
import { Marker } from "@/platform/map";
import { openPlace, useStationSpotSheetStore } from "@/stores";
import type { Location } from "@/utils";

import { PIN } from "./pins";

type Props = {
  spot: MapElements.StationSpot;
  locateTo: (point: Location) => void;
  /** Shows how many kickboards of the selected operators stand there. */
  showCount: boolean;
  selectedBrands: PmCompany[];
};

const pictureOf = (spot: MapElements.StationSpot, showCount: boolean, isSelected: boolean) => {
  const active = isSelected ? "ACTIVE" : "INACTIVE";
  // Tested first, so a closed station never gets the COUNTER picture; the caption below asks for
  // the same two conditions, which keeps number and picture together.
  if (!spot.isOperating) return markers[`STATION_SPOT_DISABLED_${active}` as const];
  return markers[showCount ? (`STATION_SPOT_COUNTER_${active}` as const) : (`STATION_SPOT_${active}` as const)];
};

/** A charging station. A press opens its sheet. */
export const StationSpotMarker = memo(function StationSpotMarker({ spot, locateTo, showCount, selectedBrands }: Props) {
  const isSelected = useStationSpotSheetStore(({ spotId }) => spotId === spot.id);
  // The map is moved without a delta, so how much it then shows is left to locateTo.
  const press = () => {
    sendClick(customMapEventCategories.MAP_KICK_PIN_STATION_BTN);
    openPlace({ type: "station", id: spot.id });
    locateTo(spot.location);
  };
  return (
    <Marker
      {...spot.location}
      {...PIN}
      image={pictureOf(spot, showCount, isSelected)}
      caption={
        showCount && spot.isOperating
          ? {
              text: `킥보드 ${spot.getCountOfKickboardByBrand(selectedBrands)}`,
              color: colors.WHITE,
              haloColor: "transparent",
              textSize: 11,
              offset: isSelected ? -82.5 : -70.5,
            }
          : undefined
      }
      label={spot.isOperating ? "스테이션" : "운영하지 않는 스테이션"}
      onPress={press}
    />
  );
});
