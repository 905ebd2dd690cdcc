import { requestFetchSpotActivityWithoutErrorHandle, requestUpdateSpotActivity, type SpotActivityRow } from "@/api";
import { queryClient } from "@/query";

/** How a mission attempt stands now. A connection that breaks for a moment is no failure. */
export const fetchActivity = async (id: number): Promise<SpotActivityRow> => {
  const { row } = await queryClient.fetchQuery({
    queryKey: ["requestFetchSpotActivityWithoutErrorHandle", id],
    queryFn: () => requestFetchSpotActivityWithoutErrorHandle(id),
  });
  return row;
};

/** Marks it as failed; tried twice, since nothing else ends it before its time. */
export const giveUpActivity = (id: number) => requestUpdateSpotActivity(id).catch(() => requestUpdateSpotActivity(id));
