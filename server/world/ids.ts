/** Those below are the seed's: whatever is made while the service runs has a higher id than all that was there. */
let last = 50_000;

/** An id for anything new. */
export const newId = (): number => ++last;
