import type { Context } from "hono";
import type { ContentfulStatusCode } from "hono/utils/http-status";

import type { Customer } from "./world/customers";
import type { World } from "./world";

export type ServiceEnv = { Variables: { world: World } };
export type Call = Context<ServiceEnv>;

/** A refused call: answered with the service's error body, whose `statusCode` repeats the status. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    message: string | object,
    readonly details: { errorCode?: string; subMessage?: string; error?: string } = {},
  ) {
    super(typeof message === "string" ? message : JSON.stringify(message));
    this.body = { statusCode: status, message, ...details };
  }
  readonly body: object;
}

export const notFound = (message = "찾을 수 없습니다") => new Refusal(404, message, { error: "Not Found" });

export const answerRow = (call: Call, row: unknown, more: object = {}) => call.json({ row, ...more });

export const answerRows = (call: Call, rows: unknown[], more: object = {}) =>
  call.json({ rows, count: rows.length, ...more });

/** The part of a list that `page` and `pageSize` of the query ask for; `count` is that of the whole list. */
export const answerPage = <Row>(call: Call, all: Row[], toWire: (row: Row) => unknown = (row) => row) => {
  const page = Number(call.req.query("page") ?? 1);
  const pageSize = Number(call.req.query("pageSize") ?? 10);
  const rows = all.slice((page - 1) * pageSize, page * pageSize);
  return call.json({ rows: rows.map(toWire), count: all.length });
};

/** The signed-in customer, or nobody. */
export const customerOf = (call: Call): Customer | undefined => {
  const token = call.req.header("authorization");
  return token ? call.get("world").customers.bySession(token) : undefined;
};

/** The signed-in customer; a call without a valid session is refused. */
export const requireCustomer = (call: Call): Customer => {
  const customer = customerOf(call);
  if (!customer) throw new Refusal(401, "로그인이 필요합니다", { error: "Unauthorized" });
  return customer;
};

export const idOf = (call: Call, name = "id"): number => Number(call.req.param(name));

/** A list in the query, written as `key[]=a&key[]=b`. */
export const listOf = (call: Call, key: string): string[] => call.req.queries(`${key}[]`) ?? [];

export const bodyOf = async <Body extends object>(call: Call): Promise<Partial<Body>> => {
  const text = await call.req.text();
  return text ? (JSON.parse(text) as Partial<Body>) : {};
};
