/** Those below are the seed's. */
let last = 10_000;

/** An id for anything new. */
export const newId = (): number => ++last;
