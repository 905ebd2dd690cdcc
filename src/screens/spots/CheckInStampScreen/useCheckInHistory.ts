import dayjs from "dayjs";

import { pageOf, requestSpotActivities, type SpotActivityRow } from "@/api";
import { queryKeys, usePagedQuery } from "@/query";

export type HistorySection = {
  /** The day, as it is shown. */
  date: string;
  data: SpotActivityRow[];
  index: number;
  /** The section before is of another month. */
  monthChanged: boolean;
};

const toSections = (activities: SpotActivityRow[]): HistorySection[] => {
  const days = new Map<string, SpotActivityRow[]>();
  for (const activity of activities) {
    const date = dayjs(activity.activityEndAt).format("YYYY.MM.DD");
    days.set(date, [...(days.get(date) ?? []), activity]);
  }
  const monthOf = (date: string) => date.split(".")[1];
  return [...days].map(([date, data], index, all) => ({
    date,
    data,
    index,
    monthChanged: index > 0 && monthOf(date) !== monthOf(all[index - 1][0]),
  }));
};

/** The check-ins that paid something, by day, up to the first page without any. */
export const useCheckInHistory = () => {
  const { rows, ...query } = usePagedQuery({
    key: [queryKeys.checkInActivities, { isBenefitPaid: true }],
    queryFn: async (page) => {
      const found = await requestSpotActivities({ spotActivityType: "VirtualCheckIn", page, isBenefitPaid: true });
      return { ...pageOf({ rows: found }, page), isLast: !found.length };
    },
    retry: false,
  });
  const atPlaces = rows.filter(({ spotGroup, personalSpot, store }) => spotGroup ?? personalSpot ?? store);
  return { ...query, sections: toSections(atPlaces) };
};
