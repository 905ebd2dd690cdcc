import dayjs from "dayjs";
import { create } from "zustand";

import { requestSpotActivities, type SpotActivityRow } from "@/api";
import { onBeforeSignOut } from "@/stores";
import { now } from "@/utils";

/** How long a place takes no other check-in of the same person. */
export const PAUSE_MINUTES = 10;

type CheckInActivitiesState = {
  /** The user's latest check-ins at spots and stations, as last read. */
  activities: SpotActivityRow[];
  /** Of those at a place that ended less than so many minutes ago, the last one. */
  getLatestActivityWithin: (spotGroupId: number, minutes?: number) => SpotActivityRow | undefined;
  hasCheckInWithin: (spotGroupId: number, minutes?: number) => boolean;
  /** Starts another read; when it fails, the list stays as it is. */
  refetch: () => void;
};

export const useCheckInActivitiesStore = create<CheckInActivitiesState>()((set, get) => ({
  activities: [],
  getLatestActivityWithin: (spotGroupId, minutes = PAUSE_MINUTES) =>
    get()
      .activities.filter(
        ({ spotGroup, activityEndAt }) =>
          spotGroup?.id === spotGroupId && activityEndAt && now().diff(activityEndAt, "minute") < minutes,
      )
      .sort((one, other) => dayjs(other.activityEndAt).diff(one.activityEndAt))
      .at(0),
  hasCheckInWithin: (...place) => get().getLatestActivityWithin(...place) !== undefined,
  refetch: () => {
    requestSpotActivities({ spotActivityTypes: ["VirtualCheckIn", "DockCheckIn"] })
      .then(({ rows: activities }) => set({ activities }))
      .catch(() => {});
  },
}));

onBeforeSignOut(() => useCheckInActivitiesStore.setState({ activities: [] }));
