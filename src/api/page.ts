import { AppError } from "./AppError";

/** One page of a list that is read in pages, counted from 1. */
export type Page<Row> = { rows: Row[]; nextPage: number; isLast: boolean; count?: number };

export type ListBody<Row> = { rows: Row[]; count?: number };

export const DEFAULT_PAGE_SIZE = 10;

export const pageOf = <Row>(
  { rows, count }: ListBody<Row>,
  page: number,
  pageSize: number = DEFAULT_PAGE_SIZE,
): Page<Row> => {
  // A short page is the last one, unless the service counts more rows: one of its own may have been left out.
  const isLast = !rows.length || (rows.length < pageSize && (count ?? 0) <= page * pageSize);
  return { rows, nextPage: page + 1, isLast, count };
};

export const lastPage = (page: number): Page<never> => ({ rows: [], nextPage: page + 1, isLast: true });

/** For lists whose "nothing there" is a 404: `empty` takes its place, every other failure is raised. */
export const orWhenMissing = async <Result, Empty>(answer: Promise<Result>, empty: Empty): Promise<Result | Empty> => {
  try {
    return await answer;
  } catch (failure) {
    const error = AppError.from(failure);
    if (error.statusCode === 404) return empty;
    throw error;
  }
};

/** For lists that nobody has counted: a page without rows ends them, or a 404. */
export const pageUntilEmpty = async <Row>(answer: Promise<ListBody<Row>>, page: number): Promise<Page<Row>> => {
  const { rows } = await orWhenMissing(answer, { rows: [] });
  return { rows, nextPage: page + 1, isLast: !rows.length };
};
