import { people, type PersonName } from "../seed/people";
import type { World } from "../world";
import type { Customer } from "../world/customers";

/**
 * What happens without a call from the app, such as a scooter that unlocks. `POST /control/<name>` runs a
 * step with the body it was sent, and answers with what the step gives back.
 */
export type ControlSteps = Record<string, (world: World, body: never) => unknown>;

/** Whom a step means: the named one, else whoever signed in last. */
export type Whom = { customer?: PersonName };

export const customerMeant = ({ customers }: World, { customer }: Whom): Customer => {
  const found = customer ? customers.byId(people[customer]) : customers.latest();
  if (!found) throw new Error("Nobody has signed in yet: name a customer");
  return found;
};
