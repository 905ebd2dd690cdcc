import type { Dayjs } from "dayjs";

import type { Post } from "@/models";
import { endOfDay, formatDate, now } from "@/utils";

/** Points, in steps of ten; 0 promises nothing. */
export const MIN_POINT = 10;
const MAX_POINT = 3000;
export const BUTTON_POINTS = [10, 50, 100, 500];

/** `days` are added to today for the last day. */
export const BUTTON_PERIODS = [
  { key: "TODAY", days: 0, name: "오늘 하루 진행" },
  { key: "THREE_DAYS", days: 2, name: "오늘부터 3일간 진행" },
  { key: "FIVE_DAYS", days: 4, name: "오늘부터 5일간 진행" },
  { key: "TEN_DAYS", days: 9, name: "오늘부터 10일간 진행" },
] as const;

export type Period = (typeof BUTTON_PERIODS)[number];

/** What the writer promises for the best comment; only requests have a time in which to earn it. */
export type Bounty = { point: number; period?: Period; startedAt?: Dayjs; endedAt?: Dayjs };

const REQUEST = "해주세요";
const QUESTION = "궁금해요";

export const isRequest = (subject: string | undefined) => subject === REQUEST;
export const takesBounty = (subject: string | undefined) => subject === REQUEST || subject === QUESTION;

export const bountyOf = ({ postPoint }: Post): Bounty | undefined =>
  postPoint && { point: postPoint.point, startedAt: postPoint.updatedAt, endedAt: postPoint.pointEndedAt };

/** Until the end of the period's last day. */
export const bountyFor = (point: number, period: Period): Bounty => ({
  point,
  period,
  startedAt: now(),
  endedAt: endOfDay(now().add(period.days, "day")),
});

/** A period that was chosen here begins with the day on which the post is sent. */
export const endOf = ({ point, period, endedAt }: Bounty): Dayjs | undefined =>
  period ? bountyFor(point, period).endedAt : endedAt;

/** What is wrong with a number that was typed. */
export const faultOf = (typed: string): string | undefined => {
  const point = Number(typed);
  if (point !== 0 && (point < MIN_POINT || point > MAX_POINT)) {
    return `최소 ${MIN_POINT}포인트에서 최대 ${MAX_POINT}포인트까지 입력할 수 있어요.`;
  }
  return typed && point % 10 === 0 ? undefined : "10단위로 입력해주세요.";
};

export const dayOf = (date: Dayjs): string => formatDate(date, "M/D dd");
