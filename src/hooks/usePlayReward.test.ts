import { renderHook } from "@testing-library/react-native";
import { AxiosError } from "axios";

import {
  AppError,
  type PointHistoryRow,
  requestFetchRewardList,
  requestPointHistories,
  requestReceiveReward,
} from "@/api";
import { NETWORK_LOSS_CODE } from "@/api/client";
import { Reward, type RewardRow } from "@/models";
import { goldenChancesQuery, queryClient } from "@/query";
import { useUserStore } from "@/stores";

import { usePlayReward } from "./usePlayReward";

jest.mock("@/api/rewards", () => ({
  requestFetchRewardList: jest.fn(),
  requestPointHistories: jest.fn(),
  requestReceiveReward: jest.fn(),
}));

const MINUTE = 60_000;
const winOf = (age: number) =>
  ({ value: 500, totalPoint: 900, createdAt: new Date(Date.now() - age).toISOString() }) as PointHistoryRow;

test.each([
  ["was played, though the answer was lost, brings what was won", 0, { point: 500, totalPoint: 900 }, 1, 900],
  ["had been played elsewhere or had run out brings nothing", 5 * MINUTE, { message: "이미 끝난 기회예요." }, 2, 400],
])("a chance that %s, and counts accordingly", async (_, age, expected, chancesLeft, balance) => {
  useUserStore.setState({ user: { id: 1, totalPoint: 400 } as never });
  queryClient.setQueryData(goldenChancesQuery.key, { rows: [{ id: 1 }, { id: 2 }], count: 2 });
  const refusal = AppError.of({ statusCode: 400, message: "이미 끝난 기회예요." });
  jest.mocked(requestReceiveReward).mockRejectedValue(refusal);
  jest.mocked(requestFetchRewardList).mockResolvedValue({ rows: [] });
  jest.mocked(requestPointHistories).mockResolvedValue({ rows: [winOf(age)], nextPage: 2, isLast: true });

  const { result } = await renderHook(() => usePlayReward(Reward.Type.SINGLE));
  expect(await result.current(1).catch((failure: unknown) => failure)).toMatchObject(expected);
  expect(queryClient.getQueryData(goldenChancesQuery.key)).toMatchObject({ count: chancesLeft });
  expect(useUserStore.getState().user).toMatchObject({ totalPoint: balance });
});

test("what the last press has won is told before another chance is played", async () => {
  const lost = new AxiosError("Network Error", NETWORK_LOSS_CODE);
  jest.mocked(requestReceiveReward).mockReset().mockRejectedValueOnce(lost);
  jest
    .mocked(requestFetchRewardList)
    .mockRejectedValueOnce(lost)
    .mockResolvedValue({ rows: [{ id: 2 } as RewardRow] });
  jest.mocked(requestPointHistories).mockResolvedValue({ rows: [winOf(0)], nextPage: 2, isLast: true });
  const { result } = await renderHook(() => usePlayReward(Reward.Type.SINGLE));
  await expect(result.current(1)).rejects.toBe(lost);
  expect(await result.current(2)).toMatchObject({ point: 500, rewardId: 1, remainRewardCount: 1 });
  expect(requestReceiveReward).toHaveBeenCalledTimes(1);
});
