import { useFocusEffect } from "@react-navigation/native";
import { useRef, useState } from "react";

import { requestTodaysSpotActivities, type SpotActivityRow } from "@/api";
import { useEvent } from "@/hooks";
import { queryKeys, readAnew, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

/** A limit has a code of its own; without one the kickboard had paid before on that day. */
const isUnpaid = ({ reward, pointHistories, referenceCode }: SpotActivityRow) =>
  !reward && !pointHistories.length && !referenceCode;

/** Whether the user has come back to the map from parking a kickboard that pays nothing more today. */
export const useUnpaidParking = () => {
  const userId = useUserStore(({ user }) => user?.id);
  const [isTold, setIsTold] = useState(false);
  /** The parking that was known last; null for none. */
  const known = useRef<number | null>(undefined);
  const { refetch } = useServerQuery({
    key: [queryKeys.spotActivities, "lastParking", userId],
    queryFn: () => requestTodaysSpotActivities({ spotActivityTypes: ["DockOn"], isSuccess: true, pageSize: 1 }),
    enabled: userId !== undefined,
    onFetched: ({ rows: [parking] }) => {
      const isNews = known.current !== undefined && parking && parking.id !== known.current;
      known.current = parking?.id ?? null;
      if (isNews && isUnpaid(parking)) setIsTold(true);
    },
  });
  const look = useEvent(() => {
    if (userId !== undefined) readAnew(refetch);
  });
  useFocusEffect(look);
  return { isTold, dismiss: () => setIsTold(false) };
};
