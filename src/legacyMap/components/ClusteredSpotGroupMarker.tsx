import { icons } from "@/assets";
import { colors } from "@/constants";
import { Marker } from "@/platform/map";
import type { Location } from "@/utils";

import { getCountText, type SpotGroupClusterRow } from "../clustering";
import * as pictures from "./SpotGroupMarker/markers";

const looks = {
  stationOnly: {
    name: "스테이션",
    single: pictures.STATION_NORMAL,
    small: icons.STATION_SPOT_GROUP_CLUSTER_SMALL,
    big: icons.STATION_SPOT_GROUP_CLUSTER_BIG,
  },
  virtualOnly: {
    name: "동네 스팟",
    single: pictures.VIRTUAL_NORMAL,
    small: icons.VIRTUAL_SPOT_GROUP_CLUSTER_SMALL,
    big: icons.VIRTUAL_SPOT_GROUP_CLUSTER_BIG,
  },
};

export const getClusterImage = ({ type, count }: Pick<SpotGroupClusterRow, "type" | "count">) => {
  const { single, small, big } = looks[type];
  if (count === 1) return single;
  return count > 9 ? big : small;
};

type Props = { spotGroup: SpotGroupClusterRow; onPress: (location: Location) => void };

/** Stations or shared spots that stand together. */
export const ClusteredSpotGroupMarker = ({ spotGroup, onPress }: Props) => {
  const location = { latitude: spotGroup.lat, longitude: spotGroup.lng };
  return (
    <Marker
      {...location}
      image={getClusterImage(spotGroup)}
      width={68}
      height={95}
      zIndex={2}
      caption={{ text: getCountText(spotGroup.count), color: colors.WHITE, haloColor: "transparent", offset: -59 }}
      label={`${looks[spotGroup.type].name} ${spotGroup.count}곳`}
      onPress={() => onPress(location)}
    />
  );
};
