import { type ComponentType, Suspense, useEffect, useState } from "react";

import { ErrorBoundary } from "@/components";
import { useCurrentRouteName } from "@/navigation/navigationRef";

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
  const routeName = useCurrentRouteName();
  const [isWanted, setIsWanted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsWanted(true), MOUNT_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    isWanted && (
      <Suspense fallback={null}>
        {placeSheets.map((PlaceSheet, index) => (
          // One that can't be drawn is missing until the user has been elsewhere.
          <ErrorBoundary key={index} fallback={null} subject={routeName}>
            <PlaceSheet />
          </ErrorBoundary>
        ))}
      </Suspense>
    )
  );
};
