import { type ComponentType, lazy, Suspense, useEffect, useState } from "react";

/**
 * The sheets of places and kickboards, the topmost last. Each is mounted once, over the tabs, and opens
 * through its own store.
 */
const placeSheets: ComponentType[] = [
  lazy(() => import("@/sheets/PersonalSpotSheet")),
  lazy(() => import("@/sheets/SharedSpotSheet")),
  lazy(() => import("@/sheets/StoreSpotSheet")),
  lazy(() => import("@/sheets/StationSpotSheet")),
  lazy(() => import("@/sheets/DeviceSheet")),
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
