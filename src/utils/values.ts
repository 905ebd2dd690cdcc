/** A value as text; no value stays none. */
export const toString = (value: unknown): string | undefined =>
  value === undefined || value === null ? undefined : String(value);

export const sleep = (milliseconds: number): Promise<true> =>
  new Promise((resolve) => setTimeout(() => resolve(true), milliseconds));
