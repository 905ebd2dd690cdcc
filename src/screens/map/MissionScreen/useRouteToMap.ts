import { type NavigationProp, type RouteProp, useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";

import { DEFAULT_LOCATION, type Tab } from "@/constants";
import type { TabParams } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";
import { useUserRegionStore } from "@/stores";
import { getBBoxFromBounds, isInMultiPolygon, type Location } from "@/utils";

/** How much of the map a neighbourhood takes, in degrees on every side of its middle. */
const REGION_DELTA = 0.005;

type Target = { point: Location; delta?: number };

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
    navigation.setParams({ tab: undefined, filter: undefined });
  });
  const { tab, filter } = params ?? {};
  useEffect(() => {
    if (tab !== undefined && filter !== undefined) takeMode(tab, filter);
  }, [tab, filter]);

  const findMe = async (): Promise<Target> => ({
    point: await getCurrentPosition()
      .catch(getCurrentPosition)
      .catch(() => DEFAULT_LOCATION),
  });

  /** None when the map shows the neighbourhood, and the user is there. */
  const findRegion = async (): Promise<Target | undefined> => {
    const position = await getCurrentPosition().catch(() => undefined);
    const polygons = useUserRegionStore.getState().region?.geoPolygon.coordinates;
    if (!position) return { point: DEFAULT_LOCATION };
    if (!polygons) return { point: position };
    if (isInMultiPolygon(position, polygons)) {
      return isInMultiPolygon(centre, polygons) ? undefined : { point: position };
    }
    navigation.setParams({ locateToRegion: false });
    const corners = polygons.flat(2).map(([longitude, latitude]) => ({ latitude, longitude }));
    const [west, south, east, north] = getBBoxFromBounds(corners);
    return { point: { latitude: (south + north) / 2, longitude: (west + east) / 2 }, delta: REGION_DELTA };
  };

  const findTarget = async (): Promise<Target | undefined> => {
    if (params?.locateTo) return { point: params.locateTo };
    return params?.locateToRegion ? findRegion() : findMe();
  };

  /** A position may be slow to come, and somebody may have asked for another place since. */
  const lastSearch = useRef<Promise<Target | undefined>>(undefined);
  const locate = useEffectEvent(async () => {
    if (!params?.locateTo && !params?.locateToRegion && !params?.locateToMe) return;
    const search = findTarget();
    lastSearch.current = search;
    const target = await search;
    if (target && lastSearch.current === search) locateTo(target.point, target.delta);
  });
  /** Also what was asked for while the map was in front: whoever comes back finds it as it was left. */
  const forget = useEffectEvent(() => {
    if (params?.locateToMe || params?.locateTo) navigation.setParams({ locateToMe: false, locateTo: undefined });
  });
  useEffect(() => {
    if (isFocused) void locate();
    else forget();
  }, [isFocused]);
};
