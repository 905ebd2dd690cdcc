import type { NotificationTarget, NotificationType } from "@/constants";
import { SERVICE_NAME } from "@/constants/service";
import { appPlatform } from "@/platform/app";

import type { MediaRow } from "./media";
import { DEFAULT_PAGE_SIZE, lastPage, type ListBody, orWhenMissing, type Page, pageOf } from "./page";
import { requestBody, requestList } from "./request";

/** A title may begin with "$[수원]": then it is for people of that region only. */
export type EventRow = {
  id: number;
  title: string;
  createdAt: string;
  body: string | undefined;
  appPopUpViewable: boolean;
  eventBannerMedia: MediaRow | undefined;
  eventPopUpMedia: MediaRow | undefined;
};

type EventFilters = { viewable?: boolean; bannerViewable?: boolean; presentActivated?: boolean };

export const requestFetchEvents = (filters: EventFilters): Promise<ListBody<EventRow>> =>
  requestList<EventRow>("/events", { service: SERVICE_NAME, ...filters });

export const requestFetchEvent = (id: number): Promise<{ row: EventRow }> =>
  requestBody({ method: "get", url: `/events/${id}` });

/** The events that may pop up when the app opens are among these, marked. */
export const requestFetchPopUpEvents = (): Promise<ListBody<EventRow>> =>
  orWhenMissing(requestList<EventRow>("/events", { viewable: true, presentActivated: true }), { rows: [] });

/** Titles carry region tags like those of events. */
export type NoticeRow = {
  id: number;
  title: string;
  createdAt: string;
  body: string | undefined;
  popUpMedia: MediaRow | undefined;
};

type NoticeFilters = { bannerViewable?: boolean; popUpViewable?: boolean; pageParam?: number; pageSize?: number };

export const requestFetchNoticeList = async ({
  bannerViewable,
  popUpViewable,
  pageParam = 1,
  pageSize = DEFAULT_PAGE_SIZE,
}: NoticeFilters): Promise<Page<NoticeRow>> => {
  const readPage = async () => {
    const body = await requestList<NoticeRow>("/notices", {
      viewable: true,
      service: SERVICE_NAME,
      popUpViewable,
      bannerViewable,
      page: pageParam,
      pageSize,
    });
    return pageOf(body, pageParam, pageSize);
  };
  return orWhenMissing(readPage(), lastPage(pageParam));
};

/** The notices that pop up when the app opens. */
export const requestFetchPopUpNotices = (): Promise<ListBody<NoticeRow>> =>
  orWhenMissing(requestList<NoticeRow>("/notices", { popUpViewable: true }), { rows: [] });

export const requestFetchNotice = (id: number): Promise<{ row: NoticeRow }> =>
  requestBody({ method: "get", url: `/notices/${id}`, queryParams: { service: SERVICE_NAME } });

/** One entry of the inbox; a press on it is led by `payload`. */
export type PushAlarmRow = {
  id: number;
  pushAlarmTitle: string;
  pushAlarmBody: string;
  payload: { type: NotificationType; linkTo?: NotificationTarget; key?: string } & Record<string, unknown>;
  createdAt: string;
  isRead: boolean;
};

export const requestFetchPushAlarms = ({
  page = 1,
  pageSize = DEFAULT_PAGE_SIZE,
  readable = true,
}: {
  page?: number;
  pageSize?: number;
  readable?: boolean;
}): Promise<ListBody<PushAlarmRow>> =>
  orWhenMissing(requestList<PushAlarmRow>("/push-alarms", { page, pageSize, readable }), { rows: [] });

/** Marks everything in the inbox as read. In place, since the inbox does so whenever it has been read. */
export const requestUpdatePushAlarms = (): Promise<object> =>
  requestBody({ method: "put", url: "/push-alarms", isInPlace: true });

/** The newest version of the app in this phone's store. */
export const requestFetchVersion = (): Promise<{ row: { version: string } }> =>
  requestBody({ method: "get", url: "/app-versions", queryParams: { service: SERVICE_NAME, type: appPlatform } });

/** What a check-in is worth. */
export type PointConfigurationRow = { personalSpotCheckInPoint: number; spotGroupCheckInPoint: number };

export const requestFetchGlobalConfigurationPoint = (): Promise<{ row: PointConfigurationRow }> =>
  requestBody({ method: "get", url: "/global-configurations/point" });
