import { type AxiosError, create } from "axios";

import { config } from "@/platform/config";

import { serializeQuery } from "./queryString";

declare module "axios" {
  interface AxiosRequestConfig {
    /** The app asks on its own account; nobody waits for the answer. */
    isBackground?: boolean;
  }
}

/** The body of every failed answer of the service. */
export type ErrorBody = {
  statusCode?: number;
  errorCode?: string;
  message?: unknown;
  subMessage?: unknown;
  error?: unknown;
};

export type HttpClientError = AxiosError<ErrorBody>;

/** No answer, because the connection failed. */
export const NETWORK_LOSS_CODE = "ERR_NETWORK";
/** No answer within the time-out. A request that the app itself gives up has another code. */
export const TIME_OUT_CODE = "ECONNABORTED";

/**
 * The one client of the service. It knows no store and no screen: what happens before a request,
 * after an answer and after a failure is registered at start-up, in `src/shell/serverSteps.ts`.
 */
export const client = create({
  baseURL: config.BASE_URL,
  timeout: 8000,
  withCredentials: true,
  paramsSerializer: { serialize: serializeQuery },
});
