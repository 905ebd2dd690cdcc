import type { PagedRows } from "@/query";

type WholeQuery<Row> = Pick<PagedRows<Row>, "isPending" | "isError" | "isFetching" | "error" | "refetch"> & {
  data?: Row[];
};

/** A list that comes in one piece, as the lists that grow by pages take it. */
export const wholeList = <Row>({
  data = [],
  isPending,
  isError,
  isFetching,
  error,
  refetch,
}: WholeQuery<Row>): PagedRows<Row> => ({
  rows: data,
  isPending,
  isError,
  isFetching,
  error,
  refetch,
  isFetchNextPageError: false,
  isFetchingNextPage: false,
  hasNextPage: false,
  loadMore: () => {},
});
