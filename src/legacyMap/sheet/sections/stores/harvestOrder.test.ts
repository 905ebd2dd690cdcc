import dayjs from "dayjs";

import { inHarvestOrder } from "./harvestOrder";

const HERE = 7;

const planting = (storeId: number, requestSpotGroupId: number | null = HERE) => ({
  store: { id: storeId },
  requestSpotGroup: requestSpotGroupId && { id: requestSpotGroupId },
  isSuccess: null,
});
const harvested = (storeId: number, daysAgo: number) => ({
  ...planting(storeId),
  isSuccess: true,
  activityEndAt: dayjs().subtract(daysAgo, "day").toISOString(),
});

test.each([
  ["plantable, growing, harvested today", { proceeding: [planting(3)], completed: [harvested(5, 0)] }, [1, 9, 3, 5]],
  ["harvested yesterday counts as plantable", { proceeding: [], completed: [harvested(1, 1)] }, [1, 3, 5, 9]],
  ["growing again on the day of a harvest", { proceeding: [planting(1)], completed: [harvested(1, 0)] }, [3, 5, 9, 1]],
  ["planted for another spot", { proceeding: [planting(3, 8)], completed: [] }, [1, 5, 9]],
  ["planted for no spot", { proceeding: [planting(3, null)], completed: [] }, [1, 5, 9, 3]],
])("%s", (_, plantings, order) => {
  const stores = [9, 3, 5, 1].map((id) => ({ id }));
  expect(inHarvestOrder(stores as never, plantings as never, HERE).map(({ id }) => id)).toEqual(order);
});
