import { QueryObserver } from "@tanstack/react-query";
import { renderHookAsync as renderHook, waitFor } from "@testing-library/react-native";

import { queryClient } from "@/query";

import { useEagerChange } from "./useEagerChange";

afterEach(() => queryClient.clear());

test("a read from before a change neither takes it back nor gets lost", async () => {
  let stored = "off";
  let answerLate = () => {};
  const read = jest.fn(async () => {
    const answer = stored;
    if (read.mock.calls.length === 2) await new Promise<void>((resolve) => (answerLate = resolve));
    return answer;
  });
  const screen = new QueryObserver(queryClient, { queryKey: ["star"], queryFn: read });
  const leave = screen.subscribe(() => {});
  await waitFor(() => expect(screen.getCurrentResult().data).toBe("off"));
  const { result } = await renderHook(useEagerChange);

  void screen.refetch();
  const put = (value: string) =>
    result.current({
      key: "star",
      show: () => queryClient.setQueryData(["star"], value),
      send: async () => void (stored = value),
    });
  put("on");
  put("off");
  put("on");
  answerLate();
  await waitFor(() => expect(read).toHaveBeenCalledTimes(3));
  await waitFor(() => expect(screen.getCurrentResult().isFetching).toBe(false));
  expect(screen.getCurrentResult().data).toBe("on");
  leave();
});
