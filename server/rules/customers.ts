import type { PushConsents } from "@/api/account";
import type { PushAlarmRow } from "@/api/content";
import type { MediaRow } from "@/api/media";
import type { Sent } from "@/api/sent";
import type { NotificationType } from "@/constants";
import type { CustomerRecord } from "@/models";

import { isPast, koreanDay, now } from "../clock";
import type { World } from "../world";
import type { Customer, PointHistory } from "../world/customers";
import { newId } from "../world/ids";

/** What a new customer has agreed to. */
export const CONSENTS: Sent<PushConsents> = {
  pushReceivable: true,
  marketingPushReceivable: false,
  attendancePushReceivable: true,
  checkInPushReceivable: true,
  devicePushReceivable: true,
  communityPushReceivable: true,
  additionalFeaturesPushReceivable: true,
  storePushReceivable: true,
  messageReceivable: true,
  disturbForbiddenHHMMStartAt: null,
  disturbForbiddenHHMMEndAt: null,
};

/** A customer who has nothing yet. */
export const newCustomer = (
  known: Pick<Customer, "id" | "nick" | "pId" | "providers"> & { resSeq?: string; consents?: Partial<PushConsents> },
): Customer => ({
  aId: `orvesta-${known.id}`,
  profileMedia: null,
  resSeq: `REQ_${known.id}`,
  inviteCode: `ORV${String(known.id).padStart(5, "0")}`,
  totalPoint: 0,
  checkInCnt: 0,
  paidCheckIns: { day: "", count: 0 },
  badgeCnt: 0,
  goldenChanceExpireAt: null,
  isAuthorizedCustomer: true,
  penaltyEndAt: null,
  json: {},
  isSuspended: false,
  regionIds: [],
  agreedTermsIds: [],
  pendingTerms: { toAgree: [], toChoose: [], toRead: [] },
  pointHistories: [],
  pushAlarms: [],
  ...known,
  consents: { ...CONSENTS, ...known.consents },
});

/** How others see a customer; nothing of one who has left. */
export const customerRecord = ({ customers }: World, id: number | null): Sent<CustomerRecord> | null => {
  const customer = id === null ? undefined : customers.byId(id);
  return customer ? { id: customer.id, nick: customer.nick, profileMedia: customer.profileMedia } : null;
};

export type Earning = {
  /** Below zero when points are spent; whether there are enough is the caller's to check. */
  amount: number;
  description: string;
  subDescription?: string;
  /** The check-in, walk or ride that is paid for. */
  spotActivityId?: number;
  picture?: MediaRow;
  at?: Date;
};

/** Enters a line where its date belongs, as the service may notice late what has happened, and gives the newer lines. */
const enter = <Line extends { createdAt: string }>(lines: Line[], line: Line): Line[] => {
  const newer = lines.filter(({ createdAt }) => createdAt > line.createdAt);
  lines.splice(newer.length, 0, line);
  return newer;
};

/** Changes the balance and writes it into the point history. */
export const earnPoints = (customer: Customer, earning: Earning): PointHistory => {
  customer.totalPoint += earning.amount;
  const entry: PointHistory = {
    id: newId(),
    value: earning.amount,
    totalPoint: customer.totalPoint,
    description: earning.description,
    subDescription: earning.subDescription ?? null,
    createdAt: (earning.at ?? now()).toISOString(),
    spotActivityId: earning.spotActivityId ?? null,
    pointTemplate: { pointTemplateMedia: earning.picture ?? null },
  };
  for (const later of enter(customer.pointHistories, entry)) {
    entry.totalPoint -= later.value;
    later.totalPoint += entry.value;
  }
  return entry;
};

/** The next kickboard that the customer docks on is golden. */
export const hasGoldenChance = ({ goldenChanceExpireAt }: Customer): boolean =>
  goldenChanceExpireAt !== null && !isPast(goldenChanceExpireAt);

/** So many check-ins of a day bring points; those after them bring a stamp alone. */
const PAID_CHECK_INS_A_DAY = 5;

const countPaidToday = ({ paidCheckIns: { day, count } }: Customer) => (day === koreanDay() ? count : 0);

/** Whether the next check-in may bring points. */
export const isPaidForCheckIns = (customer: Customer | undefined): boolean =>
  !customer || countPaidToday(customer) < PAID_CHECK_INS_A_DAY;

export const notePaidCheckIn = (customer: Customer) => {
  customer.paidCheckIns = { day: koreanDay(), count: countPaidToday(customer) + 1 };
};

export type Notice = { title: string; body: string; payload: PushAlarmRow["payload"]; isRead?: boolean; at?: Date };

/** The setting that each kind of notice goes by; all others are what the service has to tell besides. */
const consentTo: Partial<Record<NotificationType, keyof PushConsents>> = {
  puzzle: "attendancePushReceivable",
  stamp: "checkInPushReceivable",
  spotRegistration: "checkInPushReceivable",
  spotNoti: "checkInPushReceivable",
  deadSpot: "checkInPushReceivable",
  owner: "checkInPushReceivable",
  changeOwner: "checkInPushReceivable",
  device: "devicePushReceivable",
  goldenChance: "devicePushReceivable",
  community: "communityPushReceivable",
  communityCheck: "communityPushReceivable",
  like: "communityPushReceivable",
};

/** Puts a notification into the customer's inbox, if they want its kind. The hours of silence keep only the phone quiet. */
export const notify = (customer: Customer, { title, body, payload, isRead, at }: Notice): PushAlarmRow | undefined => {
  if (!customer.consents[consentTo[payload.type] ?? "additionalFeaturesPushReceivable"]) return undefined;
  const alarm: PushAlarmRow = {
    id: newId(),
    pushAlarmTitle: title,
    pushAlarmBody: body,
    payload,
    createdAt: (at ?? now()).toISOString(),
    isRead: isRead ?? false,
  };
  enter(customer.pushAlarms, alarm);
  return alarm;
};
