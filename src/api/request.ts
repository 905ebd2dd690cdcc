import { AxiosError, type AxiosInstance, type AxiosProgressEvent, type AxiosResponse } from "axios";

import { AppError } from "./AppError";
import { client, type Deed, NETWORK_LOSS_CODE, newDeed } from "./client";
import type { ListBody } from "./page";

export type RequestSettings = {
  method: "get" | "post" | "put" | "delete";
  url: string;
  queryParams?: object;
  requestBody?: object | FormData;
  isMultipart?: boolean;
  /** Replaces the client's 8000 ms for this call. */
  timeout?: number;
  /** Nobody waits for the answer: when it comes too late, the user isn't told. */
  isBackground?: boolean;
  /** Given by whoever may have to send the same again. */
  deed?: Deed;
  /** Its screen shows by itself what it changes: nothing has to be read anew after it. */
  isInPlace?: boolean;
  /** Signs somebody in, whoever was here before; says whether that is still wanted when the answer comes. */
  startsSession?: () => boolean;
  /** Gives the call up when nobody needs its answer any more. */
  signal?: AbortSignal;
  onUploadProgress?: (event: AxiosProgressEvent) => void;
};

let isAskingByItself = false;
export const isInBackground = () => isAskingByItself;

/** The app asks on its own account: when an answer comes too late, the user isn't told. */
export const inBackground = <Result>(ask: () => Result): Result => {
  const isWithinAnother = isAskingByItself;
  isAskingByItself = true;
  try {
    return ask();
  } finally {
    isAskingByItself = isWithinAnother;
  }
};

/** The blanks around what people write aren't sent: in lists, which show its beginning, an empty line would hide it. */
const withoutOuterBlanks = (body: object): object =>
  Object.fromEntries(
    Object.entries(body).map(([field, value]: [string, unknown]) => [
      field,
      typeof value === "string" ? value.trim() : value,
    ]),
  );

const METHODS: string[] = ["get", "post", "put", "delete"] satisfies RequestSettings["method"][];

/** Sends one request through a client and gives its whole answer; `Body` is the shape of its body. */
export const requestBy =
  (sender: AxiosInstance, headers?: Record<string, string>) =>
  async <Body = unknown>({
    queryParams,
    requestBody,
    isMultipart,
    isBackground = isAskingByItself,
    ...settings
  }: RequestSettings): Promise<AxiosResponse<Body>> => {
    if (!METHODS.includes(settings.method)) throw new Error("Invalid HttpMethod");
    return sender.request<Body>({
      ...settings,
      params: queryParams,
      data: requestBody && !isMultipart ? withoutOuterBlanks(requestBody) : requestBody,
      headers: { ...headers, ...(isMultipart && { "Content-Type": "multipart/form-data" }) },
      isBackground,
    });
  };

export const request = requestBy(client);

/** The body of an answer; any failure is raised as `AppError`. Most request functions are one call of this. */
export const requestBody = async <Body>(settings: RequestSettings): Promise<Body> => {
  try {
    const { data } = await request<Body>(settings);
    // A public network may answer with a page of its own in the service's place.
    if (settings.method === "get" && (!data || typeof data !== "object")) {
      throw new AxiosError("No answer of the service", NETWORK_LOSS_CODE);
    }
    return data;
  } catch (failure) {
    throw AppError.from(failure);
  }
};

/** A list of the service. An answer without any list is a failure, not an empty list. */
export const requestList = async <Row>(url: string, queryParams?: object): Promise<ListBody<Row>> => {
  const body = await requestBody<ListBody<Row>>({ method: "get", url, queryParams });
  if (!Array.isArray(body.rows)) throw new TypeError("The answer holds no list");
  return body;
};

const NOT_FOUND = 404;

/**
 * Takes something away. Without an answer it is asked for once more, and what isn't there any more has gone: an earlier
 * call may have done it.
 */
export const requestRemoval = async (
  url: string,
  { isInPlace }: Pick<RequestSettings, "isInPlace"> = {},
): Promise<void> => {
  const settings: RequestSettings = { method: "delete", url, deed: newDeed(), isInPlace };
  const insist = (failure: AppError) => (failure.isUncertain ? requestBody(settings) : Promise.reject(failure));
  try {
    await requestBody(settings).catch(insist);
  } catch (failure) {
    if (AppError.from(failure).statusCode !== NOT_FOUND) throw failure;
  }
};
