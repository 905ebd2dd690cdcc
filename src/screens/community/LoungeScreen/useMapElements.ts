import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";

import { type NeighborhoodRow, requestFetchNeighborhoodCommunities } from "@/api";
import { useDialog } from "@/hooks";
import type { MapCamera } from "@/platform/map";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { type CommunityType, markerRows } from "./markerRows";

type Options = {
  communityType: CommunityType;
  camera: MapCamera;
  /** What is open. Whoever opens or closes something sees the latest. */
  review?: NeighborhoodRow;
  story?: NeighborhoodRow;
};

/** The stories and reviews around the middle of the map. */
export const useMapElements = ({ communityType, camera: { latitude, longitude, zoom }, review, story }: Options) => {
  const isFocused = useIsFocused();
  const { tellFailure } = useDialog();
  const userId = useUserStore(({ user }) => user?.id);
  const selected = { review: review?.id, story: story?.id };
  /** Those of the last answer stay on the map while the next is on its way, and when it doesn't come. */
  const [rows, setRows] = useState<NeighborhoodRow[]>([]);
  const { data, isFetching, error, refetch } = useServerQuery({
    key: [queryKeys.neighborhoodMap, userId, { isFocused, communityType, latitude, longitude, zoom, ...selected }],
    queryFn: () => {
      const type = communityType === "All" ? undefined : communityType;
      return requestFetchNeighborhoodCommunities({ type, latitude, longitude, zoomLevel: zoom });
    },
    enabled: userId !== undefined,
    // Nobody returns to the very same view.
    gcTime: 0,
    onFailed: (failure) => {
      if (isFocused) tellFailure(failure);
    },
  });
  if (data && data.rows !== rows) setRows(data.rows);
  const mapElements = userId === undefined ? [] : rows;
  return { mapElements, mapElementMarkers: markerRows(mapElements, communityType), isFetching, error, refetch };
};
