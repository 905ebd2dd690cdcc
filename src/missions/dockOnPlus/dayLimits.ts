import { AppError } from "@/api";
import type { RootParams } from "@/navigation";

const limitsIn = (message: string) => {
  try {
    const limits = JSON.parse(message) as { failLimitCount?: unknown; successLimitCount?: unknown } | null;
    return { failLimit: Number(limits?.failLimitCount), successLimit: Number(limits?.successLimitCount) };
  } catch {
    return { failLimit: NaN, successLimit: NaN };
  }
};

/**
 * What "DockOnPlusDisable" is opened with when a refusal says that the user has had all of today's attempts; nothing
 * for any other failure. A limit that can't be read is left to the screen.
 */
export const dayLimitOf = (failure: unknown): RootParams["DockOnPlusDisable"] => {
  const { errorCode, message } = AppError.from(failure);
  const isOverFailCount = errorCode === "ERROR_OVER_FAIL_COUNT";
  if (!isOverFailCount && errorCode !== "ERROR_OVER_SUCCESS_COUNT") return undefined;
  const { failLimit, successLimit } = limitsIn(message);
  return { isOverFailCount, failLimit: failLimit || undefined, successLimit: successLimit || undefined };
};
