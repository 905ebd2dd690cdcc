import { useState } from "react";

import { AppError } from "@/api/AppError";
import { type Deed, newDeed } from "@/api/client";
import { inBackground } from "@/api/request";
import { noteDeed } from "@/query/deeds";
import { now, sleep } from "@/utils";

/** A row's or model's own date; whatever dayjs and `Date` understand. */
type Dated = { createdAt?: string | { valueOf(): number } | null };
/** Whether something has come to be since the first try. */
type IsNew = (found: Dated) => boolean;

type Creation<Result> = {
  /** All that is asked for now, as far as it may be something else at the next press: the words, the place, the day. */
  contents: unknown;
  /** What one form makes for several places, such as replies to several comments: contents for another one are no correction. */
  place?: unknown;
  create: (deed: Deed) => Promise<Result>;
  /** What this has created, if anything. */
  find: (isNew: IsNew) => Promise<Result | undefined>;
  /**
   * Makes of what an earlier try has created what is asked for now, or tells the user that it can't be changed. Without
   * this, other contents are something new.
   */
  correct?: (standing: Result) => Promise<Result>;
};

/** A try of which nobody knows whether it was carried out. */
type Doubt<Result> = { place: unknown; deed: Deed; isNew: IsNew; find: () => Promise<Result | undefined> };

/** The service may date by the second, and its clock is known to a second or two. */
const LEEWAY = 3000;

const isNewFromNow = (): IsNew => {
  const start = now().valueOf() - LEEWAY;
  return ({ createdAt }) => !!createdAt && new Date(createdAt.valueOf()).getTime() >= start;
};

/** Before each look after a failure: a service that is slow may get there yet. */
const PAUSES = { once: [0], late: [0, 3000, 4000, 6000] };

/** Whoever can't look knows nothing, and needn't wait either. */
const lookAfter = async <Result>(failure: unknown, { find }: Doubt<Result>): Promise<Result | undefined> => {
  try {
    for (const pause of AppError.from(failure).isLate ? PAUSES.late : PAUSES.once) {
      if (pause) await sleep(pause);
      const standing = await inBackground(find);
      if (standing !== undefined) return standing;
    }
  } catch {
    // The failure itself is what is told.
  }
  return undefined;
};

/**
 * For what must not be there twice.
 *
 * - It is sent at once. Nothing is read before, and no read that fails keeps it from being sent.
 * - After a failure a look tells whether it is there all the same: an answer may have been lost, and where a connection
 *   breaks the system itself sends a call again, whose copy is then refused. An answer that is late is looked for longer.
 * - When neither tells, the try stays in doubt, and so does every other one, until something stands. Whoever then asks for
 *   the same sends the same deed, which the service carries out once; as not every service can tell, there is another look
 *   before.
 * - Whoever asks for something else meanwhile gets that: what a doubtful try has left behind is corrected. While nobody can
 *   look, nothing else is sent, or both would stand.
 */
export const newCreateOnce = <Result>() => {
  /** By what was asked for. */
  const doubts = new Map<string, Doubt<Result>>();

  return async ({ contents, place, create, find, correct }: Creation<Result>): Promise<Result> => {
    const asked = JSON.stringify([place, contents]);
    const concerns = (tried: string, doubt: Doubt<Result>) => tried === asked || (!!correct && doubt.place === place);
    const settle = (result: Result): Result => {
      for (const [tried, doubt] of doubts) if (concerns(tried, doubt)) doubts.delete(tried);
      return result;
    };

    for (const [tried, doubt] of doubts) {
      if (!concerns(tried, doubt)) continue;
      const isSame = tried === asked;
      const standing = await inBackground(doubt.find).catch((failure: unknown) => {
        if (!isSame) throw failure;
        return undefined;
      });
      if (standing === undefined) continue;
      // What was read meanwhile may not have known of it.
      noteDeed();
      if (isSame || !correct) return settle(standing);
      // Should the answer to this be lost, too, it is found by what it says now.
      doubts.set(asked, { place, deed: newDeed(), isNew: doubt.isNew, find: () => find(doubt.isNew) });
      return settle(await correct(standing));
    }

    const isNew = isNewFromNow();
    const attempt = doubts.get(asked) ?? { place, deed: newDeed(), isNew, find: () => find(isNew) };
    try {
      return settle(await create(attempt.deed));
    } catch (failure) {
      const standing = await lookAfter(failure, attempt);
      if (standing !== undefined) {
        noteDeed();
        return settle(standing);
      }
      if (AppError.from(failure).isUncertain) doubts.set(asked, attempt);
      else doubts.delete(asked);
      throw failure;
    }
  };
};

/** The same for a form, whose doubts end with it. */
export const useCreateOnce = <Result>() => useState(() => newCreateOnce<Result>())[0];
