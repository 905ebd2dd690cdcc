import { requestSpotGroupWithCustomerInfo } from "@/api";

/** The place on show; its body and its footer share the one answer. */
export const spotGroupQuery = (id?: number) => ({
  key: ["requestSpotGroupWithCustomerInfo", id],
  queryFn: () => requestSpotGroupWithCustomerInfo(id as number),
  enabled: typeof id === "number",
});
