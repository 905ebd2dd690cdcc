import { icons } from "@/assets";
import { Circle, Marker } from "@/platform/map";
import type { Location } from "@/utils";

type Props = {
  location: Location;
  /** Metres around the user that are shaded. */
  radius?: number;
};

/** Where the user stands, on the map that it is placed in. */
export const MyLocationMarker = ({ location, radius }: Props) => (
  <>
    <Marker
      {...location}
      image={icons.MARKER_CURRENT_LOCATION}
      width={24}
      height={24}
      anchor={{ x: 0.5, y: 0.5 }}
      zIndex={9999}
      isForceShown
      label="내 위치"
    />
    {radius !== undefined && <Circle {...location} radius={radius} color="rgba(144, 93, 246, 0.2)" />}
  </>
);
