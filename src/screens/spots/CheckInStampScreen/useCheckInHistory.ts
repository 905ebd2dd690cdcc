import { pageOf, requestSpotActivities } from "@/api";
import { queryKeys, usePagedQuery } from "@/query";

/** The check-ins that paid something, up to the first page without any. */
export const useCheckInHistory = () => {
  const query = usePagedQuery({
    key: [queryKeys.checkInActivities, { isBenefitPaid: true }],
    queryFn: async (page) => {
      const found = await requestSpotActivities({ spotActivityType: "VirtualCheckIn", page, isBenefitPaid: true });
      return { ...pageOf(found, page), isLast: !found.rows.length };
    },
    retry: false,
  });
  const atPlaces = query.rows.filter(({ spotGroup, personalSpot, store }) => spotGroup ?? personalSpot ?? store);
  return { ...query, rows: atPlaces };
};
