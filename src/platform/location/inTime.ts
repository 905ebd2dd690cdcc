/**
 * Indoors a phone may look for its position without end, and tell nobody. iPhones take ten seconds before they are
 * content with a less exact one.
 */
const LIMIT = 20_000;

/** The reading, or a failure when it doesn't come in time. */
export const inTime = <Reading>(reading: Promise<Reading>): Promise<Reading> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("No position in time")), LIMIT);
    reading.then(resolve, reject).finally(() => clearTimeout(timer));
  });
