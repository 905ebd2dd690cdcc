import type { Call } from "./http";
import { Refusal } from "./world/refusals";

/** Tells whether a field of a body holds what it should. */
type Check<Value> = (value: unknown) => value is Value;

export const text = (value: unknown): value is string => typeof value === "string";
export const flag = (value: unknown): value is boolean => typeof value === "boolean";
export const number = (value: unknown): value is number => Number.isFinite(value);
/** Ids and points. */
export const whole = (value: unknown): value is number => Number.isSafeInteger(value);
export const moment = (value: unknown): value is string => text(value) && !Number.isNaN(Date.parse(value));
export const record = (value: unknown): value is object =>
  typeof value === "object" && value !== null && !Array.isArray(value);

export const oneOf =
  <const Choice extends string>(choices: readonly Choice[]): Check<Choice> =>
  (value): value is Choice =>
    choices.some((choice) => choice === value);

export const many =
  <Value>(isRight: Check<Value>): Check<Value[]> =>
  (value): value is Value[] =>
    Array.isArray(value) && value.every(isRight);

/** For a field in which null takes something away; elsewhere null counts as missing. */
export const orNull =
  <Value>(isRight: Check<Value>): Check<Value | null> =>
  (value): value is Value | null =>
    value === null || isRight(value);

const unreadable = () => new Refusal(400, "요청을 읽을 수 없습니다", { error: "Bad Request" });

/** The JSON body as it came. */
export const rawBodyOf = async (call: Call): Promise<Record<string, unknown>> => {
  const sent = await call.req.text();
  if (!sent) return {};
  try {
    const body: unknown = JSON.parse(sent);
    if (record(body)) return { ...body };
  } catch {
    // Told below.
  }
  throw unreadable();
};

type Fields = Record<string, Check<unknown>>;
type Body<Known extends Fields> = { [Name in keyof Known]?: Known[Name] extends Check<infer Value> ? Value : never };

/** The known fields of the JSON body. Any may be missing; one that holds something else has the call refused. */
export const bodyOf = async <Known extends Fields>(call: Call, known: Known): Promise<Body<Known>> => {
  const sent = await rawBodyOf(call);
  const fields = Object.entries(known).flatMap(([name, isRight]) => {
    const value = sent[name];
    if (isRight(value)) return [[name, value]];
    if (value === undefined || value === null) return [];
    throw new Refusal(400, `${name}: 값을 읽을 수 없습니다`, { error: "Bad Request" });
  });
  return Object.fromEntries(fields) as Body<Known>;
};

/** The parts of an upload, each as a list. */
export const partsOf = async (call: Call): Promise<Record<string, (string | File)[]>> => {
  const parts = await call.req.parseBody({ all: true }).catch(() => {
    throw unreadable();
  });
  return Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, [part].flat()]));
};
