import { isAxiosError } from "axios";

import type { ErrorBody } from "@/api/client";

/** Whether a failure is an answer of the service that says why. */
export const isServerAppError = (error: unknown): error is { response: { data: ErrorBody } } =>
  isAxiosError(error) && Boolean(error.response?.data);
