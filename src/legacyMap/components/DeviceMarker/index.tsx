/*
 * Draws one kickboard as a map marker: the device gives the position and, together with active,
 * the picture. The component is memoised, so a device object changed in place would keep its old
 * picture; pass a new object instead.
 */
import { memo } from "react";

import { Marker } from "@/platform/map";
import { getLocationFromDevice } from "@/utils";

import type { MapElementDevice } from "../../elements/types";
import { getMarkerImage } from "./getMarkerImage";

type Props = { device: MapElementDevice; active?: boolean; onPress?: (device: MapElementDevice) => void };

/** A partner kickboard on the map. */
export const DeviceMarker = memo(function DeviceMarker({ device, active = false, onPress }: Props) {
  return (
    <Marker
      {...getLocationFromDevice(device)}
      image={getMarkerImage(device, active)}
      width={48}
      height={52}
      label={[device.pmCompany?.name, "킥보드"].filter(Boolean).join(" ")}
      onPress={onPress && (() => onPress(device))}
    />
  );
});
