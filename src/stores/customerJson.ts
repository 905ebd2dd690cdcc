import { type CustomerJson, requestModifyUser } from "@/api/account";

import { changeUser, fetchUserOfSession } from "./userStore";

/** Changes keys of what the app keeps with the customer. The service replaces it whole, so the others go along. */
export const changeCustomerJson = async (changes: CustomerJson): Promise<void> => {
  const { json } = await fetchUserOfSession();
  await changeUser(() => requestModifyUser({ json: { ...json, ...changes } }));
};
