/**
 * A record as it is sent, by the service or by the app: null stands for what isn't there. The client makes undefined of what
 * it receives, which is why the rows' own types know no null.
 */
export type Sent<Row> = Row extends readonly (infer Item)[]
  ? Sent<Item>[]
  : Row extends object
    ? { [Name in keyof Row]: Sent<Exclude<Row[Name], undefined>> | (undefined extends Row[Name] ? null : never) }
    : Row;
