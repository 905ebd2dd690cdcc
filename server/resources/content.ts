import { Hono } from "hono";

import type { EventRow, NoticeRow } from "@/api/content";

import { ago, DAY } from "../clock";
import {
  answerDone,
  answerPage,
  answerRow,
  answerRows,
  flagOf,
  idOf,
  notFound,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import type { PublishedEvent, PublishedNotice } from "../world/content";

/** The inbox says so below its last line. */
const DAYS_IN_INBOX = 90;

/** Lists leave the text out. */
const eventRow = ({ isInTicker: _isInTicker, hasEnded: _hasEnded, ...row }: PublishedEvent): EventRow => ({
  ...row,
  body: null,
});

const noticeRow = ({ id, title, createdAt, popUpMedia }: PublishedNotice): NoticeRow => ({
  id,
  title,
  createdAt,
  body: null,
  popUpMedia,
});

export const content = new Hono<ServiceEnv>()
  .get("/events", (call) => {
    const isRunning = flagOf(call, "presentActivated");
    const rows = call
      .get("world")
      .content.events.filter(({ hasEnded }) => isRunning === undefined || hasEnded !== isRunning)
      .filter(({ isInTicker }) => !flagOf(call, "bannerViewable") || isInTicker);
    return answerRows(call, rows.map(eventRow));
  })
  .get("/events/:id", (call) => {
    const event = call.get("world").content.events.find(({ id }) => id === idOf(call));
    if (!event) throw notFound("없는 이벤트입니다");
    return answerRow(call, { ...eventRow(event), body: event.body });
  })
  .get("/notices", (call) => {
    const rows = call
      .get("world")
      .content.notices.filter(({ isInTicker }) => !flagOf(call, "bannerViewable") || isInTicker)
      .filter(({ isInPopUp }) => !flagOf(call, "popUpViewable") || isInPopUp);
    return answerPage(call, rows, noticeRow);
  })
  .get("/notices/:id", (call) => {
    const notice = call.get("world").content.notices.find(({ id }) => id === idOf(call));
    if (!notice) throw notFound("없는 공지사항입니다");
    return answerRow(call, { ...noticeRow(notice), body: notice.body });
  })
  .get("/push-alarms", (call) => {
    const oldest = ago(DAYS_IN_INBOX * DAY).toISOString();
    const kept = requireCustomer(call).pushAlarms.filter(({ createdAt }) => createdAt > oldest);
    if (!kept.length) throw notFound();
    return answerPage(call, kept);
  })
  .put("/push-alarms", (call) => {
    for (const alarm of requireCustomer(call).pushAlarms) alarm.isRead = true;
    return answerDone(call);
  })
  .get("/app-versions", (call) => {
    const { appVersion } = call.get("world").content;
    if (!appVersion) throw notFound();
    return answerRow(call, { version: appVersion });
  })
  .get("/global-configurations/point", (call) => answerRow(call, call.get("world").content.points));
