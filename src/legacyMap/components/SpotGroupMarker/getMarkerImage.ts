import type { ImageRequireSource } from "react-native";

import { slotStatus } from "@/constants";
import { getSpotSlotList, type MissionDto } from "@/models";

import type { MapElementSpotGroup } from "../../elements/types";
import { isAnyOn, type KickboardFilter, kickboardFilters, type MapFilterKey } from "../../filters";
import * as pictures from "./markers";

/** Keyed by what a place has to tell, as in STATION_GRAPE_APPLE_2_COUNTER_ACTIVE. */
export const spotGroupMarkerImages: Record<string, ImageRequireSource | undefined> = pictures;

type MarkerOptions = {
  /** The number of its kickboards stands above it. */
  showCounterContainer?: boolean;
  /** Takes the fruit's place. */
  showBenefitIcon?: boolean;
  hasPlantedGrapes?: boolean;
  fruit?: string;
  /** How many of them. */
  fruits?: number;
  active?: boolean;
  disabled?: boolean;
};

const isVirtual = ({ spotGroupType }: MapElementSpotGroup) => spotGroupType === "virtualSpotOnly";

const getKey = (spotGroup: MapElementSpotGroup, options: MarkerOptions): string => {
  const { fruit, fruits, disabled } = options;
  const sign = options.showBenefitIcon ? ["KICKBOARD"] : fruit && !disabled ? [fruit.toUpperCase(), fruits || 1] : [];
  return [
    isVirtual(spotGroup) ? "VIRTUAL" : "STATION",
    options.hasPlantedGrapes ? "GRAPE" : "NORMAL",
    ...sign,
    ...(options.showCounterContainer ? ["COUNTER"] : []),
    ...(options.active ? ["ACTIVE"] : []),
    ...(disabled ? ["DISABLED"] : []),
  ].join("_");
};

/** A combination without a picture of its own has its kind's plain one. */
export const getMarkerImage = (spotGroup: MapElementSpotGroup, options: MarkerOptions = {}): ImageRequireSource =>
  spotGroupMarkerImages[getKey(spotGroup, options)] ??
  (isVirtual(spotGroup) ? pictures.VIRTUAL_NORMAL : pictures.STATION_NORMAL);

/** Whether taking a charged kickboard out of the station would be rewarded. */
const hasBenefitDevice = (spotGroup: MapElementSpotGroup): boolean =>
  getSpotSlotList(spotGroup).some((slot) => slot.shouldDockOut && slot.slotStatus === slotStatus.ENABLE);

export type MarkerSituation = {
  spotGroup: MapElementSpotGroup;
  mapFilter: MapFilterKey;
  kickboardFilter: KickboardFilter;
  /** How the user stands in the walk around town. */
  stats?: MissionDto;
  active?: boolean;
  hasPlantedGrapes?: boolean;
};

const showsCounter = ({ spotGroup, kickboardFilter }: MarkerSituation) =>
  !isVirtual(spotGroup) && isAnyOn(kickboardFilter);

const showsBenefit = ({ spotGroup, mapFilter }: MarkerSituation) =>
  ["ALL", "KICK_PLANT", "KICK_HARVEST"].includes(mapFilter) && hasBenefitDevice(spotGroup);

/** What the marker of a place shows under a filter. */
export const getMarkerOptions = (situation: MarkerSituation): MarkerOptions => {
  const { spotGroup, mapFilter, stats, active, hasPlantedGrapes } = situation;
  const { fruit, fruitCount, requires, clear } = mapFilter === "GO_AROUND_TOWN" ? spotGroup : {};
  const isWanted = stats?.goAroundMissionLeftFruits?.find(({ goods }) => goods === fruit)?.leftCount;
  return {
    showCounterContainer: showsCounter(situation),
    showBenefitIcon: showsBenefit(situation),
    hasPlantedGrapes,
    fruit: !clear && isWanted && !stats?.isGoAroundMissionSuccess ? fruit : undefined,
    fruits: fruitCount,
    active,
    disabled: !!clear && !!fruit && !!requires?.includes(fruit),
  };
};

/** How many kickboards of the chosen operators can be taken out of the station. */
export const countKickboards = ({ spotGroup, kickboardFilter }: MarkerSituation): number => {
  const chosen = kickboardFilters.filter((operator) => kickboardFilter[operator]);
  return getSpotSlotList(spotGroup).filter(
    ({ pmDevice, shouldDockOut }) =>
      pmDevice && chosen.includes(pmDevice.pmCompany?.pmCompanyEnum) && (shouldDockOut || pmDevice.activated),
  ).length;
};

/** Where on the picture its plate lies: higher on a chosen marker, and above a badge. */
export const getCaptionOffset = (situation: MarkerSituation): number => {
  const hasBadge = showsBenefit(situation) || (situation.mapFilter === "GO_AROUND_TOWN" && !!situation.spotGroup.fruit);
  return (situation.active ? -83 : -67) - (hasBadge ? 10 : 0);
};
