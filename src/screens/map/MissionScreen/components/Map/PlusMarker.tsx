/*
 * Draws a kickboard that can be chosen for a mission, in one of three states that decide picture,
 * caption and label together. The highest reward is shown while the kickboard is neither reserved
 * nor active; after that the label says that it is the user's choice.
 */
import { memo } from "react";

import { plusPicturesOf } from "@/components";
import { colors } from "@/constants";
import type { MapElements } from "@/models";
import { Marker } from "@/platform/map";

type Props = { device: MapElements.PlusDevice; onPress: (device: MapElements.PlusDevice) => void };

/** A kickboard of the dock-on plus mission. */
export const PlusMarker = memo(function PlusMarker({ device, onPress }: Props) {
  // A reservation wins over activity when both are set.
  const state = device.isReservation ? "PLUS_RESERVED" : device.onActivity ? "PLUS_ACTIVATED" : "PLUS_COUNTER";
  return (
    <Marker
      {...device.location}
      image={plusPicturesOf(device.companyEnum)[`${state}_INACTIVE`]}
      width={60}
      height={60}
      caption={
        state === "PLUS_COUNTER"
          ? {
              text: `${device.maxRewardValue}P`,
              textSize: 12,
              color: colors.GRAY11,
              haloColor: colors.WHITE,
              offset: -53,
            }
          : undefined
      }
      label={state === "PLUS_COUNTER" ? `킥보드 최대 ${device.maxRewardValue}포인트` : "내가 고른 킥보드"}
      onPress={() => onPress(device)}
    />
  );
});
