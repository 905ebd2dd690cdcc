import type { MissionRow } from "@/models";

import type { ListBody } from "./page";
import { requestBody } from "./request";

/** The missions that are running. */
export const requestFetchMission = (): Promise<ListBody<MissionRow>> =>
  requestBody({ method: "get", url: "/missions", queryParams: { pageSize: 999, isOnGoing: true } });

export type MissionTemplateRow = { id: number; key: string; title: string };

export const requestMissionTemplates = (): Promise<ListBody<MissionTemplateRow>> =>
  requestBody({ method: "get", url: "/missions-template" });
