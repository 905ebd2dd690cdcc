import { type CustomerJson, requestModifyUser } from "@/api/account";

import { changeUser, fetchUserOfSession } from "./userStore";

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Changes keys of what the app keeps with the customer. The service replaces it whole, so the others go along, and one
 * change waits for the other. Whoever waits for it tells of a failure.
 */
export const changeCustomerJson = (changes: CustomerJson): Promise<void> => {
  const change = lastChange.then(async () => {
    const { json } = await fetchUserOfSession({ isBackground: true });
    await changeUser(() => requestModifyUser({ json: { ...json, ...changes } }));
  });
  lastChange = change.catch(() => {});
  return change;
};
