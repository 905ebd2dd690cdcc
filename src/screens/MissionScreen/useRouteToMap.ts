/*
 * Turns the parameters of the Mission route into actions on the map and clears those it has
 * handled. One effect reacts to a mode and its filter as soon as both are set; the other runs when
 * the screen gains focus and handles the places. Both call effect events, so they use the latest
 * callbacks, parameters and map centre without running again when these change.
 */
import { type NavigationProp, type RouteProp, useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { DEFAULT_LOCATION, type Tab } from "@/constants";
import type { TabParams } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";
import { useUserRegionStore } from "@/stores";
import { isInMultiPolygon, type Location } from "@/utils";

import { getBBoxFromBounds } from "./clustering";

/** How much of the map a neighbourhood takes, in degrees on every side of its middle. */
const REGION_DELTA = 0.005;

type Options = {
  /** The middle of what the map shows. */
  centre: Location;
  locateTo: (point: Location, delta?: number) => void;
  onMode: (tab: Tab, filter: number) => void;
};

/** Shows what the route asks for: a mode with its filter at once, a place whenever the screen comes to the front. */
export const useRouteToMap = ({ centre, locateTo, onMode }: Options) => {
  const navigation = useNavigation<NavigationProp<TabParams, "Mission">>();
  const { params } = useRoute<RouteProp<TabParams, "Mission">>();
  const isFocused = useIsFocused();

  const takeMode = useEffectEvent((tab: Tab, filter: number) => {
    onMode(tab, filter);
    // Clearing the parameters makes the same request count as a change the next time it is made.
    // The effect does run once more after this, but finds both undefined and does nothing.
    navigation.setParams({ tab: undefined, filter: undefined });
  });
  const { tab, filter } = params ?? {};
  useEffect(() => {
    if (tab !== undefined && filter !== undefined) takeMode(tab, filter);
  }, [tab, filter]);

  const locateToMe = async () => {
    // A failed reading is tried once more before the default location is used, so there is always
    // a point to move to.
    const position = await getCurrentPosition()
      .catch(getCurrentPosition)
      .catch(() => DEFAULT_LOCATION);
    locateTo(position);
  };

  const locateToRegion = async () => {
    const position = await getCurrentPosition().catch(() => undefined);
    const polygons = useUserRegionStore.getState().region?.geoPolygon.coordinates;
    if (!position) return locateTo(DEFAULT_LOCATION);
    if (!polygons) return locateTo(position);
    // A user who is inside the region is shown their own position, unless the middle of the map is
    // already in the region; then the map stays where the user left it.
    if (isInMultiPolygon(position, polygons)) {
      if (!isInMultiPolygon(centre, polygons)) locateTo(position);
      return;
    }
    // The coordinates are nested as polygons, rings and points, so flattening by two levels leaves
    // a plain list of points. Each has its longitude first, which is why the pair is swapped into
    // named fields.
    const corners = polygons.flat(2).map(([longitude, latitude]) => ({ latitude, longitude }));
    const [west, south, east, north] = getBBoxFromBounds(corners);
    // The middle of the bounding box: a south of 37.50 and a north of 37.54 give a latitude of
    // 37.52.
    locateTo({ latitude: (south + north) / 2, longitude: (west + east) / 2 }, REGION_DELTA);
    navigation.setParams({ locateToRegion: false });
  };

  // The requests are handled one after the other, each awaited, so when several are set the last
  // one decides where the map ends up.
  const locate = useEffectEvent(async () => {
    if (params?.locateToMe) await locateToMe();
    if (params?.locateToRegion) await locateToRegion();
    if (params?.locateTo) locateTo(params.locateTo);
    if (params?.locateToMe || params?.locateTo) navigation.setParams({ locateToMe: false, locateTo: undefined });
  });
  useEffect(() => {
    if (isFocused) void locate();
  }, [isFocused]);
};
