import type { AxiosResponse } from "axios";

import { AppError } from "./AppError";
import { client } from "./client";

export type RequestSettings = {
  method: "get" | "post" | "put" | "delete";
  url: string;
  queryParams?: object;
  requestBody?: object | FormData;
  isMultipart?: boolean;
  /** Replaces the client's 8000 ms for this call. */
  timeout?: number;
};

/** Sends one request to the service and gives its whole answer; `Body` is the shape of its body. */
export const request = async <Body = unknown>({
  method,
  url,
  queryParams,
  requestBody,
  isMultipart,
  timeout,
}: RequestSettings): Promise<AxiosResponse<Body>> => {
  const settings = {
    params: queryParams,
    ...(isMultipart && { headers: { "Content-Type": "multipart/form-data" } }),
    ...(timeout !== undefined && { timeout }),
  };
  switch (method) {
    case "get":
      return client.get<Body>(url, settings);
    case "post":
      return client.post<Body>(url, requestBody, settings);
    case "put":
      return client.put<Body>(url, requestBody, settings);
    case "delete":
      return client.delete<Body>(url);
    default:
      throw new Error("Invalid HttpMethod");
  }
};

/** The body of an answer; any failure is raised as `AppError`. Most request functions are one call of this. */
export const requestBody = async <Body>(settings: RequestSettings): Promise<Body> => {
  try {
    return (await request<Body>(settings)).data;
  } catch (failure) {
    throw AppError.from(failure);
  }
};
