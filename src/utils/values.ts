/** Whether an object has a value under each of the names. */
export const checkPropsIsValid = <Name extends string>(
  record: { [Key in Name]?: unknown },
  names: readonly Name[],
): boolean => names.every((name) => record[name] !== undefined && record[name] !== null);

/** A value as text; no value stays none. */
export const toString = (value: unknown): string | undefined =>
  value === undefined || value === null ? undefined : String(value);

export const sleep = (milliseconds: number): Promise<true> =>
  new Promise((resolve) => setTimeout(() => resolve(true), milliseconds));
