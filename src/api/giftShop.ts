import { requestBody } from "./request";

/** A code for one visit to the gift shop, which knows the customer by it. */
export const requestCreateAuthCode = (): Promise<{ row: { authorizationCode: string } }> =>
  requestBody({ method: "post", url: "/gifting/authorization-codes", requestBody: {} });
