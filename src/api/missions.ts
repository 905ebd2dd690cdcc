import { MissionDto, type MissionRow } from "@/models";

import { type ListBody, orWhenMissing } from "./page";
import { requestBody } from "./request";

/** The missions that are running. */
export const requestFetchMission = (): Promise<ListBody<MissionRow>> =>
  requestBody({ method: "get", url: "/missions", queryParams: { pageSize: 999, isOnGoing: true } });

/** The check-in mission that is running: its end closes the ranking of the shared spots. */
export const requestFetchCheckInMissions = (): Promise<ListBody<MissionRow>> =>
  orWhenMissing(
    requestBody<ListBody<MissionRow>>({
      method: "get",
      url: "/missions",
      queryParams: { isOnGoing: true, missionType: MissionDto.Type.CHECK_IN, visible: false },
    }),
    { rows: [] },
  );

/** The kickboard missions, each with how often the customer has completed it. */
export const requestFetchBuiltInMissionsWithCount = (): Promise<ListBody<MissionRow>> =>
  requestBody({ method: "get", url: "/customers/me/missions-with-cnt", queryParams: { missionType: "BuiltIn" } });

export type MissionTemplateRow = { id: number; key: string; title: string };

export const requestMissionTemplates = (): Promise<ListBody<MissionTemplateRow>> =>
  requestBody({ method: "get", url: "/missions-template" });
