/*
 * Serves events, notices, the customer's inbox, the app version and the point settings from the
 * world's content. Lists send rows with an empty body, and the detail routes take the same row and
 * put the body back. Age decides what is shown in two places: notices leave the ticker and the
 * pop-up after a while, and old alarms leave the inbox answer without being deleted.
 */
import { Hono } from "hono";

import type { EventRow, NoticeRow } from "@/api/content";
import type { Sent } from "@/api/sent";

import { ago, DAY, isPast } from "../clock";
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

/** For so many days a notice is news, which rolls through the ticker and pops up; then it stands in its list alone. */
const NEWS_DAYS = 30;

const isNews = ({ createdAt }: PublishedNotice) => new Date(createdAt) > ago(NEWS_DAYS * DAY);

/** The inbox says so below its last line. */
const DAYS_IN_INBOX = 90;

/** Lists leave the text out. */
const eventRow = ({ isInTicker: _isInTicker, endsAt: _endsAt, ...row }: PublishedEvent): Sent<EventRow> => ({
  ...row,
  body: null,
});

const noticeRow = ({ id, title, createdAt, popUpMedia }: PublishedNotice): Sent<NoticeRow> => ({
  id,
  title,
  createdAt,
  body: null,
  popUpMedia,
});

export const content = new Hono<ServiceEnv>()
  .get("/events", (call) => {
    const isRunning = flagOf(call, "presentActivated");
    // With the flag absent, running and ended events both pass. True keeps those not yet past,
    // false keeps those that are.
    const rows = call
      .get("world")
      .content.events.filter(({ endsAt }) => isRunning === undefined || isPast(endsAt) !== isRunning)
      .filter(({ isInTicker }) => !flagOf(call, "bannerViewable") || isInTicker);
    return answerRows(call, rows.map(eventRow));
  })
  .get("/events/:id", (call) => {
    const event = call.get("world").content.events.find(({ id }) => id === idOf(call));
    if (!event) throw notFound("없는 이벤트입니다");
    return answerRow(call, { ...eventRow(event), body: event.body });
  })
  .get("/notices", (call) => {
    // The two flags narrow the list independently: without them old notices are listed too, and
    // with both a notice must be in the ticker, in the pop-up and recent.
    const rows = call
      .get("world")
      .content.notices.filter((notice) => !flagOf(call, "bannerViewable") || (notice.isInTicker && isNews(notice)))
      .filter((notice) => !flagOf(call, "popUpViewable") || (notice.isInPopUp && isNews(notice)));
    return answerPage(call, rows, noticeRow);
  })
  .get("/notices/:id", (call) => {
    const notice = call.get("world").content.notices.find(({ id }) => id === idOf(call));
    if (!notice) throw notFound("없는 공지사항입니다");
    return answerRow(call, { ...noticeRow(notice), body: notice.body });
  })
  .get("/push-alarms", (call) => {
    // Put into ISO text so that it compares correctly with `createdAt` as a string.
    const oldest = ago(DAYS_IN_INBOX * DAY).toISOString();
    const kept = requireCustomer(call).pushAlarms.filter(({ createdAt }) => createdAt > oldest);
    if (!kept.length) throw notFound();
    return answerPage(call, kept);
  })
  .put("/push-alarms", (call) => {
    // Marks every alarm of the customer, including those too old to be listed.
    for (const alarm of requireCustomer(call).pushAlarms) alarm.isRead = true;
    return answerDone(call);
  })
  .get("/app-versions", (call) => {
    const { appVersion } = call.get("world").content;
    if (!appVersion) throw notFound();
    return answerRow(call, { version: appVersion });
  })
  .get("/global-configurations/point", (call) => answerRow(call, call.get("world").content.points));
