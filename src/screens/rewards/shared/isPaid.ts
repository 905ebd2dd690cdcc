import { type PointHistoryRow, requestPointHistories } from "@/api";

/** Whether this many points were spent at once lately: the trace of a purchase whose answer was lost. */
export const isPaid = async (price: number, isNew: (payment: PointHistoryRow) => boolean): Promise<boolean> => {
  const { rows } = await requestPointHistories({ isValuePositive: false });
  return rows.some((payment) => payment.value === -price && isNew(payment));
};
