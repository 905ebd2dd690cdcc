import { type ComponentType, Suspense, useEffect, useState } from "react";

import { patientLazy } from "../patientLazy";

/**
 * The sheets of places and kickboards, the topmost last. Each is mounted once, over the tabs, and opens
 * through its own store.
 */
const placeSheets: ComponentType[] = [
  patientLazy(() => import("@/sheets/PersonalSpotSheet")),
  patientLazy(() => import("@/sheets/SharedSpotSheet")),
  patientLazy(() => import("@/sheets/StoreSpotSheet")),
  patientLazy(() => import("@/sheets/StationSpotSheet")),
  patientLazy(() => import("@/sheets/DeviceSheet")),
];

/** By then the first tab is on screen. */
const MOUNT_DELAY = 1000;

export const PlaceSheets = () => {
  const [isWanted, setIsWanted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsWanted(true), MOUNT_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    isWanted && (
      <Suspense fallback={null}>
        {placeSheets.map((PlaceSheet, index) => (
          <PlaceSheet key={index} />
        ))}
      </Suspense>
    )
  );
};
