import { requestCreateSpotActivity } from "@/api";
import { spotActivityType } from "@/constants";

/** Lets a station release a kickboard; gives what the timer of that minute is opened with. */
export const startDockOff = async (pmDeviceId: number) => {
  const { row } = await requestCreateSpotActivity({ pmDeviceId, spotActivityType: spotActivityType.DOCK_OUT });
  return { id: row.id, pmDeviceId };
};
