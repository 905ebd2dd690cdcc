import { MissionDto, type MissionRow } from "@/models";

import { DEFAULT_PAGE_SIZE, type ListBody, orWhenMissing } from "./page";
import { requestBody, requestList } from "./request";
import type { SpotActivityRow } from "./spotActivities";

/** The missions that are running. */
export const requestFetchMission = (): Promise<ListBody<MissionRow>> =>
  requestList<MissionRow>("/missions", { pageSize: 999, isOnGoing: true });

/** The check-in mission that is running: its end closes the ranking of the shared spots. */
export const requestFetchCheckInMissions = (): Promise<ListBody<MissionRow>> =>
  orWhenMissing(
    requestList<MissionRow>("/missions", { isOnGoing: true, missionType: MissionDto.Type.CHECK_IN, visible: false }),
    { rows: [] },
  );

/** The kickboard missions, each with how often the customer has completed it. */
export const requestFetchBuiltInMissionsWithCount = (): Promise<ListBody<MissionRow>> =>
  requestList<MissionRow>("/customers/me/missions-with-cnt", { missionType: "BuiltIn" });

/** The running missions of every kind, each with how often the customer has completed it. */
export const requestFetchMissionWithCount = (): Promise<ListBody<MissionRow>> =>
  requestList<MissionRow>("/customers/me/missions-with-cnt", { pageSize: 999, isOnGoing: true });

/** The newest mission of a kind, whether or not it is running. */
export type MissionTemplateRow = Pick<MissionRow, "id" | "key"> & { title: string };

export const requestMissionTemplates = (): Promise<ListBody<MissionTemplateRow>> =>
  requestList<MissionTemplateRow>("/missions-template");

// The walk around town

/** Joins the walk. */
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
    requestList<MissionRow>("/customers/me/go-around-missions-with-simple-stats", {
      isOnGoing,
      direction,
      page,
      pageSize,
    }),
    { rows: [] },
  );
