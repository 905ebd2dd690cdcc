import { AppError } from "@/api";
import { tellFailure } from "@/stores";

/** Who presses on two phones at once is asked for patience in the app's own words. */
export const tellCheckInFailure = (failure: unknown): void => {
  const isTooQuick = AppError.from(failure).errorCode === "CONCURRENCY_CHECK_IN";
  tellFailure(isTooQuick ? AppError.of({ message: "잠시 후 다시 체크인 해주세요!" }) : failure);
};
