import { useEffect, useState } from "react";

import { ErrorBoundary } from "@/components";
import { useCurrentRouteName } from "@/navigation/navigationRef";
import DeviceSheet from "@/places/DeviceSheet";
import PersonalSpotSheet from "@/places/PersonalSpotSheet";
import SharedSpotSheet from "@/places/SharedSpotSheet";
import StationSpotSheet from "@/places/StationSpotSheet";
import StoreSpotSheet from "@/places/StoreSpotSheet";

/** By then the first tab is on screen. */
const MOUNT_DELAY = 1000;

/**
 * The sheets of places and kickboards, the topmost last. Each is mounted once, over the tabs, and opens
 * through its own store.
 */
export const PlaceSheets = () => {
  const routeName = useCurrentRouteName();
  const [isWanted, setIsWanted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsWanted(true), MOUNT_DELAY);
    return () => clearTimeout(timer);
  }, []);
  if (!isWanted) return null;
  return [PersonalSpotSheet, SharedSpotSheet, StoreSpotSheet, StationSpotSheet, DeviceSheet].map(
    (PlaceSheet, index) => (
      // One that can't be drawn is missing until the user has been elsewhere.
      <ErrorBoundary key={index} fallback={null} subject={routeName}>
        <PlaceSheet />
      </ErrorBoundary>
    ),
  );
};
