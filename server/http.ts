import type { Context } from "hono";

import type { World } from "./world";
import type { Customer } from "./world/customers";
import { Refusal } from "./world/refusals";

export { notFound, Refusal } from "./world/refusals";

export type ServiceEnv = { Variables: { world: World; customer?: Customer } };
export type Call = Context<ServiceEnv>;

/** One record; `more` stands beside `row`. */
export const answerRow = (call: Call, row: unknown, more: object = {}) => call.json({ row, ...more });

export const answerRows = (call: Call, rows: unknown[], more: object = {}) =>
  call.json({ rows, count: rows.length, ...more });

/** The part of a list that `page` and `pageSize` of the query ask for; `count` is that of the whole list. */
export const answerPage = <Row>(call: Call, all: Row[], toWire: (row: Row) => unknown = (row) => row) => {
  const page = numberOf(call, "page") ?? 1;
  const pageSize = numberOf(call, "pageSize") ?? 10;
  const rows = all.slice((page - 1) * pageSize, page * pageSize);
  return call.json({ rows: rows.map((row) => toWire(row)), count: all.length });
};

/** For writes whose answer nobody reads. */
export const answerDone = (call: Call) => call.json({});

/** The signed-in customer, or nobody: for what guests may read too. */
export const customerOf = (call: Call): Customer | undefined => call.get("customer");

/** The signed-in customer; a guest's call is refused. */
export const requireCustomer = (call: Call): Customer => {
  const customer = customerOf(call);
  if (!customer) throw new Refusal(401, "로그인이 필요합니다", { error: "Unauthorized" });
  return customer;
};

export const idOf = (call: Call, name = "id"): number => {
  const id = Number(call.req.param(name));
  // The text may be the end of a fixed path, which then stands too late.
  if (Number.isNaN(id)) throw new Refusal(400, `No id in ${call.req.path}`);
  return id;
};

/** A number in the query, or nothing where there is none. */
export const numberOf = (call: Call, key: string): number | undefined => {
  const value = Number(call.req.query(key) || NaN);
  return Number.isNaN(value) ? undefined : value;
};

/** "true" or "false" in the query. */
export const flagOf = (call: Call, key: string): boolean | undefined => {
  const text = call.req.query(key);
  return text ? text === "true" : undefined;
};

/** A list in the query, written as `key[]=a&key[]=b`. */
export const listOf = (call: Call, key: string): string[] => call.req.queries(`${key}[]`) ?? [];
