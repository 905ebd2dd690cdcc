/*
 * Creates the customers of a new world: the named people one can sign in as, then their
 * neighbours. seedPerson returns the very object it stored, so states such as a suspension are set
 * on it afterwards. The quiet seed ends with these accounts, and the others go on to give history,
 * points and an inbox.
 */
import { providerAccounts } from "@/platform/signIn/accounts";

import { ago, DAY, endOfDayIn, now } from "../clock";
import { earnPoints, newCustomer } from "../rules/customers";
import type { World } from "../world";
import type { Customer } from "../world/customers";
import { seedInbox } from "./inbox";
import { neighbours, people, type PersonName } from "./people";
import { picture } from "./pictures";
import { seedPointHistories } from "./pointHistories";
import type { Seeder } from "./seeder";

const nicks: Record<PersonName, string> = {
  rich: "여의도산책러",
  newcomer: "새봄이",
  suspended: "겨울나무",
  penalised: "바람처럼",
  poor: "이슬방울",
};

/**
 * Matched to neighbours by position, so this list must be at least as long as that one.
 */
const neighbourNicks = [
  "샛강지킴이",
  "동네한바퀴",
  "빵순이엄마",
  "킥보드정리왕",
  "한강러너",
  "커피한잔해요",
  "두부집사",
  "퇴근길산책",
  "윤중로벚꽃",
  "초록우산",
  "골목탐험가",
  "꽃집아저씨",
];

const seedPerson = (world: World, name: PersonName): Customer => {
  const customer = newCustomer({
    id: people[name],
    nick: nicks[name],
    pId: providerAccounts[name].pId,
    providers: ["kakao", "naver", "google", "apple"],
    resSeq: `REQ_${name}`,
  });
  world.customers.all.push(customer);
  return customer;
};

export const seedCustomers: Seeder = (world, seed) => {
  const rich = seedPerson(world, "rich");
  seedPerson(world, "newcomer");
  seedPerson(world, "suspended").isSuspended = true;
  seedPerson(world, "penalised").penaltyEndAt = new Date(now().getTime() + 2 * DAY).toISOString();
  const poor = seedPerson(world, "poor");
  neighbours.forEach((id, index) => {
    const neighbour = newCustomer({ id, nick: neighbourNicks[index], pId: `neighbour-${id}`, providers: ["kakao"] });
    // Every fourth neighbour, at index 3, 7 and so on, has no picture, which keeps the case
    // without one in view.
    neighbour.profileMedia = index % 4 === 3 ? null : picture(world, "person", index);
    // Whoever asks for something can pay what is promised for it.
    earnPoints(neighbour, { amount: 5000, description: "동네 산책" });
    world.customers.all.push(neighbour);
    // The same object stands in both lists, so a change made through one shows in the other.
    world.customers.neighbours.push(neighbour);
  });
  if (seed === "quiet") return;

  rich.profileMedia = picture(world, "person", 3);
  rich.json = { onboarding: "complete" };
  rich.goldenChanceExpireAt = endOfDayIn(1);
  seedPointHistories(world, rich);
  earnPoints(poor, { amount: 60, description: "퍼즐 조각 모으기", at: ago(3 * DAY) });
  seedInbox(rich);
};
