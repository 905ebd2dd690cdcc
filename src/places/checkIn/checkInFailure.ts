import { AppError } from "@/api";

/** Who presses on two phones at once is asked for patience in the app's own words. */
export const checkInFailure = (failure: unknown): unknown => {
  const isTooQuick = AppError.from(failure).errorCode === "CONCURRENCY_CHECK_IN";
  return isTooQuick ? AppError.of({ message: "잠시 후 다시 체크인 해주세요!" }) : failure;
};
