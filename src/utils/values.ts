import { isAxiosError } from "axios";

import type { ErrorBody } from "@/api/client";
import { icons } from "@/assets/icons";

/** Whether an object has a value under each of the names. */
export const checkPropsIsValid = <Name extends string>(
  record: { [Key in Name]?: unknown },
  names: Name[],
): boolean => names.every((name) => record[name] !== undefined && record[name] !== null);

/** Whether a failure is an answer of the service that says why. */
export const isServerAppError = (error: unknown): error is { response: { data: ErrorBody } } =>
  isAxiosError(error) && Boolean(error.response?.data);

/** A value as text; no value stays none. */
export const toString = (value: unknown): string | undefined =>
  value === undefined || value === null ? undefined : String(value);

export const sleep = (milliseconds: number): Promise<true> =>
  new Promise((resolve) => setTimeout(() => resolve(true), milliseconds));

/** The picture of a person, or the one that stands for those who have none. */
export const getProfileImage = (media?: { largeFullUrl: string } | null) =>
  media ? { uri: media.largeFullUrl } : icons.AVATAR;
