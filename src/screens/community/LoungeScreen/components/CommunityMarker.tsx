import type { NeighborhoodRow } from "@/api";
import { markers } from "@/assets";
import { Marker } from "@/platform/map";

type Props = { element: NeighborhoodRow; isActive: boolean; onPress: () => void };

export const CommunityMarker = ({ element: { type, lat, lng, title, description }, isActive, onPress }: Props) => {
  const kind = type === "Review" ? "REVIEW" : "STORY";
  return (
    <Marker
      latitude={lat}
      longitude={lng}
      image={markers[`COMMUNITY_${kind}_${isActive ? "ACTIVE" : "INACTIVE"}`]}
      width={68}
      height={95}
      zIndex={isActive ? 2 : 1}
      label={title || description}
      onPress={onPress}
    />
  );
};
