import { isAxiosError, isCancel } from "axios";

import { type ErrorBody, NETWORK_LOSS_CODE, TIME_OUT_CODE } from "./client";

const NETWORK_LOSS_MESSAGE = "통신 상태가 불안정합니다\n인터넷 연결 상태를 확인해 주세요";
const TIME_OUT_MESSAGE = "앗! 잠시 문제가 발생했어요. 잠시 후에 다시 시도해 주세요.";
/** For an answer without a word to the user, or one that can't be read. */
const NO_ANSWER_MESSAGE = "일시적인 오류가 발생했어요. 잠시 후 다시 시도해 주세요.";

const messageOf = (failure: unknown, body: ErrorBody | undefined): string => {
  const message = body?.message;
  if (typeof message === "string") return message;
  if (Array.isArray(message)) return message.join(",");
  if (typeof message === "object" && message !== null) return JSON.stringify(message);
  if (isAxiosError(failure)) {
    if (failure.code === NETWORK_LOSS_CODE) return NETWORK_LOSS_MESSAGE;
    return failure.code === TIME_OUT_CODE ? TIME_OUT_MESSAGE : NO_ANSWER_MESSAGE;
  }
  // An answer that lacks what was expected.
  if (failure instanceof TypeError) return NO_ANSWER_MESSAGE;
  return String(failure);
};

/** The one failure that request functions raise. `statusCode` and `errorCode` come from the answer's body. */
export class AppError extends Error {
  readonly statusCode?: number;
  readonly errorCode?: string;
  readonly subMessage?: string;
  readonly error?: unknown;
  /** Asking again at once may help: the connection broke, or the service stumbled. Not so after a refusal or a time-out. */
  readonly isPassing: boolean;
  /** Nobody knows whether the service has carried the request out. */
  readonly isUncertain: boolean;
  /** The answer hasn't come in time: the service may still be at work on the request. */
  readonly isLate: boolean;
  /** The app has taken the call back: whoever wanted that needn't be told. */
  readonly isGivenUp: boolean;

  constructor(failure: unknown) {
    const data: unknown = isAxiosError(failure) ? failure.response?.data : undefined;
    const body = typeof data === "object" && data !== null ? (data as ErrorBody) : undefined;
    super(messageOf(failure, body));
    this.statusCode = body?.statusCode;
    this.errorCode = body?.errorCode;
    this.error = body?.error;
    this.isPassing =
      isAxiosError(failure) && (failure.code === NETWORK_LOSS_CODE || (failure.response?.status ?? 0) >= 500);
    this.isUncertain = isAxiosError(failure) && !isCancel(failure) && (failure.response?.status ?? 500) >= 500;
    this.isLate = isAxiosError(failure) && (failure.code === TIME_OUT_CODE || failure.response?.status === 504);
    this.isGivenUp = isCancel(failure);
    if (typeof body?.subMessage === "string") this.subMessage = body.subMessage;
  }

  /** A failure that the app itself finds in an answer. */
  static of(fields: { statusCode?: number; message: string }): AppError {
    return Object.assign(new AppError(undefined), fields);
  }

  /** A failure as `AppError`; one that already is keeps its own codes. */
  static from(failure: unknown): AppError {
    return failure instanceof AppError ? failure : new AppError(failure);
  }
}

/** Whether a failure is an answer of the service that says why. */
export const isServerAppError = (error: unknown): error is { response: { data: ErrorBody } } =>
  isAxiosError(error) && Boolean(error.response?.data);
