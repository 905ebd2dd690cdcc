import { type ComponentType, Suspense, useEffect, useState } from "react";

import { patientLazy } from "../patientLazy";

/**
 * The sheets of places and kickboards, the topmost last. Each is mounted once, over the tabs, and opens
 * through its own store.
 */
const placeSheets: ComponentType[] = [
  patientLazy(() => import("@/places/PersonalSpotSheet")),
  patientLazy(() => import("@/places/SharedSpotSheet")),
  patientLazy(() => import("@/places/StoreSpotSheet")),
  patientLazy(() => import("@/places/StationSpotSheet")),
  patientLazy(() => import("@/places/DeviceSheet")),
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
