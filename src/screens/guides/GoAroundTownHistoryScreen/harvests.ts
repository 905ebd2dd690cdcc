import { requestSpotActivities, type SpotActivityRow } from "@/api";
import { pageOf } from "@/api/page";

const PAGE_SIZE = 50;

/** At a farm; one whose farm has gone is not shown. */
export type Harvest = SpotActivityRow & { spotGroup: NonNullable<SpotActivityRow["spotGroup"]> };

const hasFarm = (activity: SpotActivityRow): activity is Harvest => !!activity.spotGroup;

/** The fruits that the user has harvested in one walk. */
export const harvestsQuery = (missionId?: number) => ({
  key: ["fruitHarvests", missionId],
  queryFn: async (page: number) => {
    const answer = await requestSpotActivities({
      spotActivityTypes: ["FruitHarvesting"],
      missionId,
      isSuccess: true,
      page,
      pageSize: PAGE_SIZE,
    });
    return { ...pageOf(answer, page, PAGE_SIZE), rows: answer.rows.filter(hasFarm) };
  },
  retry: false,
});
