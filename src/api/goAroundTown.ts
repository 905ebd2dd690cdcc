import type { MissionRow } from "@/models";

import { DEFAULT_PAGE_SIZE, type ListBody, orWhenMissing } from "./page";
import { requestBody } from "./request";
import type { SpotActivityRow } from "./spotActivities";

/** Joins the walk around town. */
export const requestCreateGoAroundTown = (missionId: number): Promise<{ row: SpotActivityRow }> =>
  requestBody({
    method: "post",
    url: "/customers/me/go-around-town-spot-activities",
    requestBody: { missionId },
  });

export const requestFetchGoAroundMissionStat = (id: number): Promise<{ row: MissionRow }> =>
  requestBody({ method: "get", url: `/customers/me/go-around-missions-with-stats/${id}` });

export const requestFetchGoAroundMissionStats = ({
  isOnGoing = true,
  direction = "DESC",
  page = 1,
  pageSize = DEFAULT_PAGE_SIZE,
}: {
  isOnGoing?: boolean;
  direction?: "ASC" | "DESC";
  page?: number;
  pageSize?: number;
} = {}): Promise<ListBody<MissionRow>> =>
  orWhenMissing(
    requestBody<ListBody<MissionRow>>({
      method: "get",
      url: "/customers/me/go-around-missions-with-simple-stats",
      queryParams: { isOnGoing, direction, page, pageSize },
    }),
    { rows: [] },
  );

/** The running missions, each with how often the customer has completed it. */
export const requestFetchMissionWithCount = (): Promise<ListBody<MissionRow>> =>
  requestBody({
    method: "get",
    url: "/customers/me/missions-with-cnt",
    queryParams: { pageSize: 999, isOnGoing: true },
  });
