/*
 * Checks how `useGoAroundTown` combines its four reads into one state, with the requests replaced
 * by mocks and the real query client around the hook. Each case sets the user and the answers
 * first, renders the hook, and waits until the reads have settled. The last test covers a mission
 * read that fails.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { renderHookAsync as renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";

import * as api from "@/api";
import { queryClient } from "@/query";
import { useUserStore } from "@/stores";

import { useGoAroundTown } from "./useGoAroundTown";

// Only the four requests that the hook sends are replaced; everything else in the module stays
// real.
jest.mock("@/api", () => ({
  ...jest.requireActual("@/api"),
  requestFetchMission: jest.fn(),
  requestFetchGoAroundMissionStat: jest.fn(),
  requestSpotActivities: jest.fn(),
  requestFetchGoAroundMissionStats: jest.fn(),
}));
const answers = api as jest.Mocked<typeof api>;
const walk = { id: 41, key: "goAroundTown" };

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// The client is shared by all cases. Without clearing it, a case could be served the missions
// cached by the one before, since their key is the same for everybody.
beforeEach(() => {
  queryClient.clear();
  answers.requestFetchGoAroundMissionStats.mockResolvedValue({ rows: [walk] });
  answers.requestFetchGoAroundMissionStat.mockResolvedValue({
    row: { ...walk, missionSpotGroup: [{ missionId: 41, spotGroupId: 7, missionKey: "strawBerry" }] },
  });
});
afterAll(() => queryClient.clear());

// In the guest's row the service would report a participation, yet it must not count: the hook
// doesn't ask for a guest. The statistics aren't read either, hence no fruit. One finished walk is
// mocked for all, so only the guest is at a first start.
test.each([
  ["no walk runs", { missions: [{ id: 1, key: "dockOn" }], joined: [{}], isGuest: false }, "NOT_ONGOING", undefined],
  ["one isn't joined", { missions: [walk], joined: [], isGuest: false }, "NOT_IN_PROGRESS", "딸기"],
  ["one is joined", { missions: [walk], joined: [{}], isGuest: false }, "IN_PROGRESS", "딸기"],
  ["a guest sees one", { missions: [walk], joined: [{}], isGuest: true }, "NOT_IN_PROGRESS", undefined],
])("how the user stands when %s", async (_, { missions, joined, isGuest }, state, fruit) => {
  useUserStore.setState({ user: isGuest ? undefined : ({ id: 3 } as never) });
  answers.requestFetchMission.mockResolvedValue({ rows: missions });
  answers.requestSpotActivities.mockResolvedValue({ rows: joined as never[] });
  const { result } = await renderHook(useGoAroundTown, { wrapper });
  await waitFor(() => {
    expect(result.current.isStateKnown).toBe(true);
    expect(result.current.getFruitsFromSpotGroupId(7)).toBe(fruit);
    expect(result.current.isFirstStart).toBe(isGuest);
  });
  expect(result.current.userState).toBe(state);
});

// The data stays undefined here, whereas a successful read without a walk gives null. Only the
// latter makes the state known.
test("a failed read is no missing walk", async () => {
  answers.requestFetchMission.mockRejectedValue(new Error("끊김"));
  const { result } = await renderHook(useGoAroundTown, { wrapper });
  await waitFor(() => expect(result.current.failure).toBeDefined());
  expect(result.current.isStateKnown).toBe(false);
});
