import type { Reward, RewardRow } from "@/models";

import { lastPage, type ListBody, orWhenMissing, type Page, pageOf } from "./page";
import type { MediaRow } from "./media";
import type { Deed } from "./client";
import { requestBody, requestList } from "./request";

/** One change of the balance. */
export type PointHistoryRow = {
  id: number;
  /** Below zero when points were spent. */
  value: number;
  /** The balance afterwards. */
  totalPoint: number;
  description: string;
  subDescription: string | undefined;
  createdAt: string;
  spotActivityId: number | undefined;
  pointTemplate: { pointTemplateMedia: MediaRow | undefined };
};

/** A user without any history gets an answer without `isLast`, so that no further page is asked for. */
export const requestPointHistories = ({
  isValuePositive,
  page = 1,
  pageSize = 10,
  spotActivityId,
}: {
  /** Earned points, or spent ones. */
  isValuePositive?: boolean;
  page?: number;
  pageSize?: number;
  spotActivityId?: number;
}): Promise<Page<PointHistoryRow> | { rows: [] }> => {
  const read = async () => {
    const queryParams = { isValuePositive, page, pageSize, spotActivityId };
    const body = await requestList<PointHistoryRow>("/customers/me/point-histories", queryParams);
    return pageOf(body, page, pageSize);
  };
  return orWhenMissing(read(), { rows: [] });
};

/** The whole history, in pages as long as the service likes: only an empty one is the last. */
export const requestPointHistoryPage = async (
  isValuePositive: boolean,
  page: number,
): Promise<Page<PointHistoryRow>> => {
  const read = async () => {
    const { rows } = await requestList<PointHistoryRow>("/customers/me/point-histories", { isValuePositive, page });
    return { rows, nextPage: page + 1, isLast: rows.length === 0 };
  };
  return orWhenMissing(read(), lastPage(page));
};

export type RewardFilters = {
  rewardType?: Reward.Type;
  rewardStatus?: Reward.Status;
  /** Leaves out what ends before this moment. */
  expiredAtFrom?: Date;
  idSortDirection?: "ASC" | "DESC";
  /** The activity that earned it. */
  spotActivityId?: number;
};

/** The chances and tickets that the user holds. */
export const requestFetchRewardList = (filters: RewardFilters): Promise<ListBody<RewardRow>> =>
  orWhenMissing(requestList<RewardRow>("/customers/me/rewards", filters), { rows: [], count: 0 });

/** The user's check-in stamps, oldest first. */
export const requestFetchCheckInRewards = (): Promise<ListBody<RewardRow>> =>
  orWhenMissing(requestList<RewardRow>("/customers/me/check-in-rewards"), {
    rows: [],
    count: 0,
  });

/** What a played chance won. */
export type PlayRow = { point: number; totalPoint: number; remainRewardCount: number };

export const requestReceiveReward = ({ rewardId }: { rewardId: number }, deed?: Deed): Promise<{ row: PlayRow }> =>
  requestBody({ method: "post", url: `/customers/me/rewards/${rewardId}/play`, requestBody: {}, deed });
