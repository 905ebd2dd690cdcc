import type { SpotActivityRow } from "@/api";
import { noticeSessionEnd } from "@/stores";
import { now, sleep } from "@/utils";

import { fetchActivity } from "../activity";

const ASK_EVERY = 3000;
const ASK_LATE_EVERY = 2000;
/** So often the service may say after the time limit that it doesn't know yet. */
const LATE_PATIENCE = 10;

/** "tooLate" when the time limit passed without a station having noticed the kickboard. */
export type Verdict = { outcome: "success"; activity: SpotActivityRow } | { outcome: "failure" | "tooLate" | "left" };

/** Asks whether the kickboard has been docked, until there is an answer. */
export const waitForVerdict = async (id: number, end: Date, isLeft: () => boolean): Promise<Verdict> => {
  let lateAnswers = 0;
  while (!isLeft()) {
    // Without a connection the walk goes on, and so do the questions.
    const activity = await fetchActivity(id).catch(noticeSessionEnd);
    if (isLeft()) break;
    const isLate = !now().isBefore(end);
    if (activity?.isSuccess) return { outcome: "success", activity };
    if (activity?.isSuccess === false) return { outcome: isLate ? "tooLate" : "failure" };
    if (activity && isLate) lateAnswers += 1;
    if (lateAnswers === LATE_PATIENCE) return { outcome: "tooLate" };
    await sleep(isLate ? ASK_LATE_EVERY : ASK_EVERY);
  }
  return { outcome: "left" };
};
