import dayjs, { type Dayjs } from "dayjs";

import { now } from "@/utils/clock";

/**
 * What every model class has: its table of fields, a static `fields` that names each field and says
 * what of a row fills it. The class' objects get exactly these fields, by
 * `export interface Thing extends FieldsOf<typeof Thing> {}` beside the class.
 */
type ModelClass<Row, Model> = { new (): Model; fields(row: Row): object };

/** The fields of a table, read-only. */
export type FieldsOf<Class extends { fields(row: never): object }> = Readonly<ReturnType<Class["fields"]>>;

/** Makes a model of one row, or a list of models of a list of rows; no row gives no model. */
export function build<Row, Model extends object>(Class: ModelClass<Row, Model>, rows: readonly NoInfer<Row>[]): Model[];
export function build<Row, Model extends object>(Class: ModelClass<Row, Model>, row: NoInfer<Row>): Model;
export function build<Row, Model extends object>(
  Class: ModelClass<Row, Model>,
  row: NoInfer<Row> | undefined,
): Model | undefined;
export function build<Row, Model extends object>(
  Class: ModelClass<Row, Model>,
  source: Row | readonly Row[] | undefined,
): Model | Model[] | undefined {
  const buildOne = (row: Row) => Object.assign(new Class(), Class.fields(row) as Model);
  if (Array.isArray(source)) return source.map(buildOne);
  return source ? buildOne(source as Row) : undefined;
}

/** A copy of the model, of the same class, with some fields changed. */
export const changed = <Model extends object>(model: Model, changes: Partial<Model>): Model =>
  Object.assign(Object.create(Object.getPrototypeOf(model)), model, changes);

export function toDate(text: string): Dayjs;
export function toDate(text: string | undefined): Dayjs | undefined;
export function toDate(text: string | undefined) {
  return text ? dayjs(text) : undefined;
}

/** The whole days from now until a moment; a begun day doesn't count. Of a moment that isn't known nothing is. */
export function daysUntil(date: Dayjs): number;
export function daysUntil(date: Dayjs | undefined): number | undefined;
export function daysUntil(date: Dayjs | undefined) {
  return date?.diff(now(), "day");
}
