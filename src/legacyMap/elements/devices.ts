import { getBBoxFromBounds } from "@/utils";

import { type KickboardFilter, kickboardFilters } from "../filters";
import type { Bounds, MapElementDevice, MapElementDeviceInfo } from "./types";

type DeviceConditions = {
  /** Every kickboard with a docking module, whatever the switches say. */
  rxDeviceOnly?: boolean;
  kickboardFilter: KickboardFilter;
  /** Without them no kickboard is out of view. */
  bounds?: Bounds;
};

/** The edge itself is out of view. */
const inside = (bounds: Bounds) => {
  const [west, south, east, north] = getBBoxFromBounds(bounds);
  return ({ latitude, longitude }: MapElementDevice) =>
    latitude > south && latitude < north && longitude > west && longitude < east;
};

/** The kickboards that the switches let through, by operator. Of one that is being ridden nobody knows the place. */
export const filterDevices = (
  deviceInfos: MapElementDeviceInfo[],
  { rxDeviceOnly, kickboardFilter, bounds }: DeviceConditions,
): MapElementDevice[] => {
  const placed = deviceInfos.flatMap(({ pmCompany, devices }) =>
    devices.flatMap(({ pmServerDevice, ...device }): MapElementDevice[] =>
      pmServerDevice
        ? [{ ...device, pmServerDevice, pmCompany, latitude: pmServerDevice.lat, longitude: pmServerDevice.lng }]
        : [],
    ),
  );
  const inView = bounds ? placed.filter(inside(bounds)) : placed;
  if (rxDeviceOnly) return inView.filter(({ rxId }) => rxId);
  return kickboardFilters
    .filter((operator) => kickboardFilter[operator])
    .flatMap((operator) => inView.filter(({ pmCompany }) => pmCompany?.pmCompanyEnum === operator));
};
