import { type AxiosError, type AxiosResponse, create, isAxiosError } from "axios";

import { config } from "@/platform/config";
import { uuid } from "@/platform/uuid";
import { setClock } from "@/utils/clock";

import { serializeQuery } from "./queryString";

declare module "axios" {
  interface AxiosRequestConfig {
    /** The app asks on its own account; nobody waits for the answer. */
    isBackground?: boolean;
    /** What the call does; without it, something that is done once. */
    deed?: Deed;
    /** Changes at most the row it stands on, which its screen changes in place: nothing that was read is outdated by it. */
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
 * Something that the user does, which may take more than one call when an answer gets lost: gives a call its id, the
 * same one for as long as it says the same.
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
 * Whoever sends a call again names the same deed, and the service answers as it did the first time. That is as well the
 * system itself, which repeats a call when the connection breaks.
 */
client.interceptors.request.use((call) => {
  const { method, url, data, deed } = call;
  call.sentAt = Date.now();
  if (method !== "get") call.headers.set("Idempotency-Key", deed ? deed(JSON.stringify([url, data])) : uuid());
  return call;
});

/**
 * The service says null for what isn't there. For the app that has no value, so that whatever stands in for a field which
 * was left out stands in for that one, too; the row still has the field. A list holds only what is there.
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
    // That there is no such row at all is an answer, which the body gives by `row: null`.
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
