import { type AxiosError, type AxiosResponse, create, isAxiosError } from "axios";

import { config } from "@/platform/config";
import { uuid } from "@/platform/uuid";
import { setClock } from "@/utils/clock";

import { serializeQuery } from "./queryString";

declare module "axios" {
  interface AxiosRequestConfig {
    /** The app asks on its own account; nobody waits for the answer. */
    isBackground?: boolean;
    /** Given where the same may have to be sent again; any other call is a deed of its own. */
    deed?: Deed;
    /** Its screen shows by itself what it changes: nothing has to be read anew after it. */
    isInPlace?: boolean;
    /** Signs somebody in, whoever was here before; says whether that is still wanted when the answer comes. */
    startsSession?: () => boolean;
    /** By the phone's clock. */
    sentAt?: number;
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
 * Something that the user does. When an answer gets lost it may take several calls: those that say the same get the same id,
 * by which the service can tell that it is one deed.
 */
export type Deed = (contents: string) => string;

export const newDeed = (): Deed => {
  let sent: string | undefined;
  let id = "";
  return (contents) => {
    if (contents !== sent) id = uuid();
    sent = contents;
    return id;
  };
};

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

/**
 * Of several calls with the same key the service carries out the first, and answers the others as it did that one. Not only
 * the app sends a call again: a phone's system does so by itself when the connection breaks.
 */
client.interceptors.request.use((call) => {
  const { method, url, data, deed } = call;
  call.sentAt = Date.now();
  if (method !== "get") call.headers.set("Idempotency-Key", deed ? deed(JSON.stringify([url, data])) : uuid());
  return call;
});

/**
 * The service sends null for what isn't there. The app knows only undefined, so that a default value serves for a field that
 * is null as for one that was left out. Lists lose their nulls.
 */
const withoutNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls);
  if (typeof value !== "object") return value;
  if (value === null) return undefined;
  const record = value as Record<string, unknown>;
  for (const name of Object.keys(record)) record[name] = withoutNulls(record[name]);
  return record;
};

/** Any answer, a refusal as well, says what time it is for the service. */
const hearTime = ({ headers, config: { sentAt = 0 } }: AxiosResponse) => setClock(headers.date, sentAt);
client.interceptors.response.use(
  (answer) => {
    hearTime(answer);
    const body: unknown = answer.data;
    // `row: null` itself stays: it is the answer that there is no such row.
    if (typeof body === "object" && body !== null) {
      answer.data = Object.fromEntries(Object.entries(body).map(([name, part]) => [name, part && withoutNulls(part)]));
    }
    return answer;
  },
  (failure: unknown) => {
    if (isAxiosError(failure) && failure.response) hearTime(failure.response);
    return Promise.reject(failure);
  },
);
