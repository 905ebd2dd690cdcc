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

test.each([
  ["told at the same press when the connection is back soon", 3000, 1],
  ["else at the next, before another chance is played", 30_000, 2],
])("what was won while the connection was missing is %s", async (_, time, toldAtPress) => {
  const { result } = await renderHook(() => usePlayReward(Reward.Type.SINGLE));
  jest.useFakeTimers();
  let isOffline = true;
  const whenOnline = async <Answer>(answer: Answer) => {
    if (isOffline) throw new AxiosError("Network Error", NETWORK_LOSS_CODE);
    return answer;
  };
  jest.mocked(requestReceiveReward).mockImplementation(() => whenOnline({ row: undefined as never }));
  jest.mocked(requestFetchRewardList).mockImplementation(() => whenOnline({ rows: [{ id: 2 } as RewardRow] }));
  const history = { rows: [winOf(0)], nextPage: 2, isLast: true };
  jest.mocked(requestPointHistories).mockImplementation(() => whenOnline(history));

  const first = result.current(1).catch(() => undefined);
  await jest.advanceTimersByTimeAsync(time);
  isOffline = false;
  await jest.runAllTimersAsync();
  const told = [await first, ...(toldAtPress === 2 ? [await result.current(2)] : [])];
  expect(told[toldAtPress - 1]).toMatchObject({ point: 500, rewardId: 1, remainRewardCount: 1 });
  jest.useRealTimers();
});
