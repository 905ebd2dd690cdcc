import { type RouteProp, useIsFocused, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";

import { AppError } from "@/api";
import { CheckInMissionFilter, DEFAULT_LOCATION, KickboardMissionFilter, Tab } from "@/constants";
import { useEvent } from "@/hooks";
import { type TabParams, useScreenNavigation } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";
import type { MapCamera } from "@/platform/map";
import { placeOnShow, useSnackBarStore, useUserRegionStore } from "@/stores";
import { getBBoxFromBounds, isInMultiPolygon, type Location } from "@/utils";

import { isElsewhere } from "./useMapCamera";

/** How much of the map a neighbourhood takes, in degrees on every side of its middle. */
const REGION_DELTA = 0.005;

type Target = { point: Location; delta?: number };

type Options = {
  /** What the map shows. */
  camera: MapCamera;
  /** Absent until it is known. */
  isPermitted?: boolean;
  locateTo: (point: Location, delta?: number) => void;
  onCheckInMode: (filter?: CheckInMissionFilter) => void;
  onKickboardMode: (filter?: KickboardMissionFilter) => void;
};

const memberOf = <Member extends number>(members: Record<string, Member>, value: unknown): Member | undefined =>
  Object.values(members).find((member) => member === value);

/** A link can name a place that is none. */
const isPlace = (value: unknown): value is Location => {
  const { latitude, longitude } = (value ?? {}) as Partial<Location>;
  return Number.isFinite(latitude) && Number.isFinite(longitude);
};

/** Shows what the route asks for: a mode with its filter at once, a place whenever the screen comes to the front. */
export const useRouteToMap = ({ camera, isPermitted, locateTo, onCheckInMode, onKickboardMode }: Options) => {
  const navigation = useScreenNavigation();
  const { params } = useRoute<RouteProp<TabParams, "Mission">>();
  const isFocused = useIsFocused();
  const place = isPlace(params?.locateTo) ? params.locateTo : undefined;

  /** A filter that doesn't exist leaves the mode's last one. */
  const takeMode = useEffectEvent((mode: unknown, filter: unknown) => {
    if (mode === Tab.CHECK_IN_MISSION) onCheckInMode(memberOf(CheckInMissionFilter, filter));
    if (mode === Tab.KICKBOARD_MISSION) onKickboardMode(memberOf(KickboardMissionFilter, filter));
    navigation.setParams({ tab: undefined, filter: undefined });
  });
  const { tab, filter } = params ?? {};
  useEffect(() => {
    if (tab !== undefined && filter !== undefined) takeMode(tab, filter);
  }, [tab, filter]);

  const findMe = async (): Promise<Target> => ({ point: await getCurrentPosition().catch(getCurrentPosition) });
  const findStart = () => findMe().catch(() => ({ point: DEFAULT_LOCATION }));

  /** None when the map shows the neighbourhood, and the user is there. */
  const findRegion = async (): Promise<Target | undefined> => {
    const position = await getCurrentPosition().catch(() => undefined);
    const polygons = useUserRegionStore.getState().region?.geoPolygon?.coordinates;
    if (!position) return { point: DEFAULT_LOCATION };
    if (!polygons) return { point: position };
    if (isInMultiPolygon(position, polygons)) {
      return isInMultiPolygon(camera, polygons) ? undefined : { point: position };
    }
    navigation.setParams({ locateToRegion: false });
    const corners = polygons.flat(2).map(([longitude, latitude]) => ({ latitude, longitude }));
    const [west, south, east, north] = getBBoxFromBounds(corners);
    return { point: { latitude: (south + north) / 2, longitude: (west + east) / 2 }, delta: REGION_DELTA };
  };

  /** Whether the user has moved the map or opened a place since it looked like that. */
  const isInUse = useEvent((before: { camera: MapCamera; place?: string }) => {
    const opened = placeOnShow();
    return isElsewhere(before.camera, camera) || (opened !== undefined && opened !== before.place);
  });
  /** A position may be slow to come; then it takes nobody away from what they have turned to meanwhile. */
  const lastSearch = useRef<Promise<Target | undefined>>(undefined);
  const follow = async (search: Promise<Target | undefined>) => {
    lastSearch.current = search;
    const before = { camera, place: placeOnShow() };
    const target = await search;
    if (target && lastSearch.current === search && !isInUse(before)) locateTo(target.point, target.delta);
  };

  const locate = useEffectEvent(() => {
    if (place) return;
    if (params?.locateToRegion) void follow(findRegion());
    else if (params?.locateToMe) void follow(findStart());
  });
  /** Also what was asked for while the map was in front: whoever comes back finds it as it was left. */
  const forget = useEffectEvent(() => {
    if (params?.locateToMe || params?.locateTo) navigation.setParams({ locateToMe: false, locateTo: undefined });
  });
  useEffect(() => {
    if (isFocused) locate();
    else forget();
  }, [isFocused]);
  const showPlace = useEffectEvent(() => {
    if (!isFocused || !place) return;
    lastSearch.current = undefined;
    locateTo(place);
  });
  // Also one that is told while the map is in front: the place on show may have been moved.
  useEffect(() => showPlace(), [isFocused, place?.latitude, place?.longitude]);

  /** The map begins with the user, whatever led to it, and though they allow that late; unless they have found something. */
  const wasRefused = useRef(false);
  const comeToMe = useEffectEvent(() => {
    // What is under way was in vain if it was refused.
    const isOnTheWay = !wasRefused.current && (params?.locateToMe || params?.locateToRegion);
    const isAtStart = !isElsewhere({ ...DEFAULT_LOCATION, zoom: camera.zoom }, camera);
    if (isFocused && !place && !isOnTheWay && isAtStart && !placeOnShow()) void follow(findStart());
  });
  useEffect(() => {
    if (isPermitted) comeToMe();
    wasRefused.current = isPermitted === false;
  }, [isPermitted]);

  /** Whoever asks for it learns why the map stays. */
  const tell = useEvent((failure: unknown) => {
    if (isFocused) useSnackBarStore.getState().show({ label: AppError.from(failure).message, position: "top" });
  });
  return { locateMe: useEvent(() => follow(findMe()).catch(tell)) };
};
