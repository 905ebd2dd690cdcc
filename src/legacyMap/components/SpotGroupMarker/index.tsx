/*
 * Draws a place as a map marker. The situation is first turned into options, which choose the
 * picture and decide whether a kickboard count is shown. That count then serves both as the
 * caption and as part of the spoken label.
 */
import { memo } from "react";

import { colors, strings } from "@/constants";
import { Marker } from "@/platform/map";
import { getLocationFromSpotGroup } from "@/utils";

import type { MapElementSpotGroup } from "../../elements/types";
import {
  countKickboards,
  getCaptionOffset,
  getMarkerImage,
  getMarkerOptions,
  type MarkerSituation,
} from "./getMarkerImage";

/**
 * The memo compares these props one by one, so a caller that builds a new kickboardFilter, stats
 * or onPress on each render makes it useless.
 */
type Props = MarkerSituation & { onPress?: (spotGroup: MapElementSpotGroup) => void };

/** A station or a shared spot on the map. */
export const SpotGroupMarker = memo(function SpotGroupMarker({ onPress, ...situation }: Props) {
  const { spotGroup } = situation;
  const options = getMarkerOptions(situation);
  // Undefined means no caption at all, while a count of 0 is still written out.
  const count = options.showCounterContainer ? `${strings.KICKBOARD} ${countKickboards(situation)}` : undefined;
  return (
    <Marker
      {...getLocationFromSpotGroup(spotGroup)}
      image={getMarkerImage(spotGroup, options)}
      width={68}
      height={95}
      zIndex={1250}
      caption={
        count === undefined
          ? undefined
          : {
              text: count,
              color: colors.WHITE,
              haloColor: "transparent",
              textSize: 11,
              offset: getCaptionOffset(situation),
            }
      }
      label={[spotGroup.name, count].filter(Boolean).join(", ")}
      onPress={onPress && (() => onPress(spotGroup))}
    />
  );
});
