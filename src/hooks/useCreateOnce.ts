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
  /** Whatever may differ at the next press: the words, the place, the day. The same contents are the same wish. */
  contents: unknown;
  /** For a form that writes replies to several comments, or the like: only what is at the same place is corrected. */
  place?: unknown;
  create: (deed: Deed) => Promise<Result>;
  /** What this has created, if anything. */
  find: (isNew: IsNew) => Promise<Result | undefined>;
  /**
   * Changes what an earlier try has created into what is asked for now, or tells the user that it can't be changed. Without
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
  // Whoever has signed out meanwhile: the next user's things are no answer.
  if (AppError.from(failure).isGivenUp) return undefined;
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
 * Creates something that must not be there twice, such as a post or an order.
 *
 * - The first try is sent at once; nothing has to be read before.
 * - If it fails, a look at the service tells whether the thing is there all the same: the answer may have been lost, or the
 *   phone's system has sent the call twice and the copy was refused. After a time-out there are several looks.
 * - If nobody can tell, the try is in doubt. The next press for the same looks again, and sends the same deed if nothing is
 *   there: the service carries that out only once.
 * - If the next press is for something else, such as a better text, what the doubtful try has created is changed into that.
 *   While no look succeeds nothing else is sent, or both might be there in the end.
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
