import { icons } from "@/assets";
import { Circle, Marker } from "@/platform/map";
import { isVague, type Location } from "@/utils";

type Props = {
  /** With what the phone knows of its exactness, in metres. */
  location: Location & { accuracy?: number | null };
  /** Metres around the user that are shaded. */
  radius?: number;
};

const SHADE = "rgba(144, 93, 246, 0.2)";

/** Where the user stands, on the map that it is placed in. Where the phone hardly knows, the area alone is shown. */
export const MyLocationMarker = ({ location, radius }: Props) => {
  const { latitude, longitude, accuracy } = location;
  if (accuracy && isVague(location)) {
    return <Circle latitude={latitude} longitude={longitude} radius={accuracy} color={SHADE} />;
  }
  return (
    <>
      <Marker
        latitude={latitude}
        longitude={longitude}
        image={icons.MARKER_CURRENT_LOCATION}
        width={24}
        height={24}
        anchor={{ x: 0.5, y: 0.5 }}
        zIndex={9999}
        isForceShown
        label="내 위치"
      />
      {radius !== undefined && <Circle latitude={latitude} longitude={longitude} radius={radius} color={SHADE} />}
    </>
  );
};
