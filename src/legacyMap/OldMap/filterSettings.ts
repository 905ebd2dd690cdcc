import type { SpotGroupConditions } from "../elements/spotGroups";
import { type KickboardFilter, kickboardFilters, type MapFilterKey } from "../filters";

type Settings = SpotGroupConditions & { rxDeviceOnly?: boolean; kickboardFilter: KickboardFilter };

const allOn: KickboardFilter = Object.fromEntries(kickboardFilters.map((operator) => [operator, true]));
const allOff: KickboardFilter = {};

/** What is loaded and shown under each filter. */
export const filterSettings: Record<MapFilterKey, Settings> = {
  ALL: { kickboardFilter: allOn },
  // Kickboards that a station notices, and stations with room for them.
  KICK_PLANT: { kickboardFilter: allOn, rxDeviceOnly: true, mountableSpot: true },
  KICK_HARVEST: { kickboardFilter: allOn, benefitSpot: true },
  GRAPE: { kickboardFilter: allOff, premiumSpot: true },
  GO_AROUND_TOWN: { kickboardFilter: allOff, aroundSpot: true },
};
