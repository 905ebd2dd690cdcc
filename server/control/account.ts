import { koreanDay, moveClock, now } from "../clock";
import { type Earning, earnPoints, type Notice, notify } from "../rules/customers";
import type { PendingTerms } from "../world/customers";
import { type ControlSteps, customerMeant, type Whom } from "./steps";

export const accountSteps = {
  /** The same account signs in on another phone. */
  "sign-in-elsewhere": (world, whom: Whom) => void world.customers.signIn(customerMeant(world, whom)),
  suspend: (world, whom: Whom) => void (customerMeant(world, whom).isSuspended = true),
  /** `{ isOn: false }` ends it. */
  maintenance: (world, { isOn = true }: { isOn?: boolean }) => {
    world.content.maintenance = isOn
      ? {
          errorCode: "inMaintenance",
          message: "더 나은 서비스를 위해 점검하고 있어요.",
          subMessage: "점검 시간: 오늘 02:00 ~ 06:00",
        }
      : undefined;
  },
  /** Leaves revised or new terms for the customer to answer, each a list of ids. */
  "revise-terms": (world, { customer, ...pending }: Whom & Partial<PendingTerms>) =>
    void Object.assign(customerMeant(world, { customer }).pendingTerms, pending),
  /** Without a version none has been released yet. */
  "publish-version": (world, { version }: { version?: string }) => void (world.content.appVersion = version),
  /** Moves the service's clock ahead. The page has one of its own, and learns of it by the next answer. */
  "move-clock": (_world, { minutes }: { minutes: number }) => void moveClock(minutes * 60_000),
  "set-clock": (world, { time }: { time: string }) => {
    moveClock(Date.parse(time) - now().getTime());
    // Set back, it has the next morning before it once more.
    if (koreanDay() < world.today) world.today = koreanDay();
  },
  notify: (world, { customer, ...notice }: Whom & Notice) => notify(customerMeant(world, { customer }), notice),
  "earn-points": (world, { customer, ...earning }: Whom & Earning) =>
    earnPoints(customerMeant(world, { customer }), earning),
} satisfies ControlSteps;
