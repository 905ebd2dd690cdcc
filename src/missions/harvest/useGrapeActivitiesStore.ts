import { create } from "zustand";

import { requestSpotActivities, type SpotActivityRow } from "@/api";
import { onBeforeSignOut, watchSession } from "@/stores";

import { isGrowing } from "./planting";

const MOST_ACTIVITIES = 512;

type GrapeActivitiesState = {
  activities: SpotActivityRow[];
  /** Those whose grapes still grow. */
  proceeding: SpotActivityRow[];
  /** Those that were harvested. */
  completed: SpotActivityRow[];
  /** Starts another read; when it fails, the lists stay as they are. */
  refetch: () => void;
  /** Whether something was planted for this spot, or only whether it still grows. */
  hasPlantedFromSpotGroup: (spotGroupId: number, isStillGrowing?: boolean) => boolean;
};

const nothing = { activities: [], proceeding: [], completed: [] };

/** What the user has planted at stores, as last read: empty until a first planting. */
export const useGrapeActivitiesStore = create<GrapeActivitiesState>()((set, get) => ({
  ...nothing,
  refetch: () => {
    const isOver = watchSession();
    requestSpotActivities({ spotActivityType: "StoreHarvesting", pageSize: MOST_ACTIVITIES })
      .then(({ rows: activities }) => {
        // Somebody else may have signed in meanwhile.
        if (isOver()) return;
        set({
          activities,
          proceeding: activities.filter(isGrowing),
          completed: activities.filter(({ isSuccess }) => isSuccess === true),
        });
      })
      .catch(() => {});
  },
  hasPlantedFromSpotGroup: (spotGroupId, isStillGrowing = false) =>
    get()[isStillGrowing ? "proceeding" : "activities"].some(
      ({ requestSpotGroup }) => requestSpotGroup?.id === spotGroupId,
    ),
}));

onBeforeSignOut(() => useGrapeActivitiesStore.setState(nothing));
