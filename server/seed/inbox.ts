/*
 * Fills a customer's inbox by passing each alarm to notify, from the oldest to the newest, with
 * its age turned into a time against the clock. The ids that alarms link to, 110 and 206, are
 * those of a notice and an event in the seeded content, written as strings; change them together.
 */
import { ago, HOUR } from "../clock";
import { type Notice, notify } from "../rules/customers";
import type { Customer } from "../world/customers";

/**
 * The age in hours stands in for the time, which is worked out only when the inbox is filled: 9 *
 * 24 becomes a moment 216 hours back.
 */
type Alarm = Omit<Notice, "at"> & { hoursAgo: number };

/** Oldest first: one of each kind that leads somewhere else, and one that leads nowhere. */
const alarms: Alarm[] = [
  {
    title: "회원가입",
    body: "오르베스타에 오신 걸 환영해요! 가까운 스팟부터 들러보세요.",
    payload: { type: "setting" },
    hoursAgo: 30 * 24,
  },
  {
    title: "퍼즐",
    body: "새 퍼즐이 열렸어요. 매일 한 조각씩 모아보세요.",
    payload: { type: "puzzle", linkTo: "AttendancePuzzle" },
    hoursAgo: 26 * 24,
  },
  {
    title: "공지사항",
    body: "포인트 유효기간 안내를 확인해 주세요.",
    payload: { type: "setting", linkTo: "Notice", linkToId: "110" },
    hoursAgo: 9 * 24,
  },
  {
    title: "포인트",
    body: "친구초대 포인트 500P를 받았어요.",
    payload: { type: "point", linkTo: "PointHistory", pointAmount: "500" },
    hoursAgo: 8 * 24,
  },
  {
    title: "커뮤니티",
    body: "동네 소식에 새 글이 올라왔어요.",
    payload: { type: "community", linkTo: "Community" },
    hoursAgo: 4 * 24,
  },
  {
    title: "이벤트",
    body: "주말엔 동네 한 바퀴가 시작됐어요.",
    payload: { type: "setting", linkTo: "Event", linkToId: "206" },
    hoursAgo: 2 * 24,
  },
  {
    title: "스탬프",
    body: "스탬프 한 개만 더 모으면 동네 스팟을 만들 수 있어요!",
    payload: { type: "stamp", linkTo: "Reward" },
    hoursAgo: 20,
  },
  {
    title: "황금 킥보드",
    body: "황금 킥보드 기회가 생겼어요. 최대 3,000P에 도전하세요!",
    payload: { type: "goldenChance", linkTo: "GoldenChanceRandomPoint" },
    hoursAgo: 2,
  },
];

/** Everything but the newest has been read. */
export const seedInbox = (customer: Customer) =>
  alarms.forEach(({ hoursAgo, ...notice }, index) =>
    notify(customer, { ...notice, isRead: index < alarms.length - 1, at: ago(hoursAgo * HOUR) }),
  );
