import { type CustomerJson, requestModifyUser } from "@/api/account";

import { fetchUserOfSession, useUserStore } from "./userStore";

/** Changes keys of what the app keeps with the customer. The service replaces it whole, so the others go along. */
export const changeCustomerJson = async (changes: CustomerJson): Promise<void> => {
  const { json } = await fetchUserOfSession();
  const { session } = useUserStore.getState();
  const { row } = await requestModifyUser({ json: { ...json, ...changes } });
  if (useUserStore.getState().session === session) useUserStore.getState().saveUser(row);
};
