import { useState } from "react";

import { AppError } from "@/api/AppError";
import { type Deed, newDeed } from "@/api/client";
import { now, sleep } from "@/utils";

/** A row's or model's own date; whatever dayjs and `Date` understand. */
type Dated = { createdAt?: string | { valueOf(): number } | null };
/** Whether something has come to be since the first try. */
type IsNew = (found: Dated) => boolean;

type Creation<Result, Standing> = {
  /** All that is asked for now, as far as it may be something else at the next press: the words, the place, the day. */
  contents: unknown;
  create: (deed: Deed) => Promise<Result>;
  /** What this has created, if anything. */
  find: (isNew: IsNew) => Promise<Standing | undefined>;
  /**
   * Makes of what an earlier try has created what is asked for now, or tells the user that it can't be changed. Without
   * this, other contents are something new.
   */
  correct?: (standing: Standing) => Promise<Result>;
};

/** A try that may still be carried out. */
type Doubt<Standing> = { contents: string; deed: Deed; find: () => Promise<Standing | undefined> };

/** The service may date by the second, and its clock is known to a second or two. */
const LEEWAY = 3000;

const isNewFromNow = (): IsNew => {
  const start = now().valueOf() - LEEWAY;
  return ({ createdAt }) => !!createdAt && new Date(createdAt.valueOf()).getTime() >= start;
};

/** Before each look after a failure: a service that is slow may get there yet. */
const PAUSES = { once: [0], late: [0, 3000, 4000, 6000] };

/** Whoever can't look knows nothing, and needn't wait either. */
const lookAfter = async <Standing>(failure: unknown, { find }: Doubt<Standing>): Promise<Standing | undefined> => {
  try {
    for (const pause of AppError.from(failure).isLate ? PAUSES.late : PAUSES.once) {
      if (pause) await sleep(pause);
      const standing = await find();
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
 * - When neither tells, the try stays in doubt. Whoever then asks for the same sends the same deed, which the service
 *   carries out once; as not every service can tell, there is another look before.
 * - Whoever asks for something else meanwhile gets that: what the doubtful try has left behind is corrected.
 */
export const newCreateOnce = <Result, Standing extends Result = Result>() => {
  let doubt: Doubt<Standing> | undefined;

  return async ({ contents, create, find, correct }: Creation<Result, Standing>): Promise<Result> => {
    const asked = JSON.stringify(contents);
    const isSame = doubt?.contents === asked;
    if (doubt && (isSame || correct)) {
      const standing = await doubt.find().catch(() => undefined);
      if (standing !== undefined) {
        const result = isSame || !correct ? standing : await correct(standing);
        doubt = undefined;
        return result;
      }
    }
    const isNew = isNewFromNow();
    const attempt = doubt && isSame ? doubt : { contents: asked, deed: newDeed(), find: () => find(isNew) };
    doubt = undefined;
    try {
      return await create(attempt.deed);
    } catch (failure) {
      const standing = await lookAfter(failure, attempt);
      if (standing !== undefined) return standing;
      if (AppError.from(failure).isUncertain) doubt = attempt;
      throw failure;
    }
  };
};

/** The same for a form, whose doubts end with it. */
export const useCreateOnce = <Result, Standing extends Result = Result>() =>
  useState(() => newCreateOnce<Result, Standing>())[0];
