import { useAlertStore, useUserStore } from "@/stores";

import { tellOutcome } from "./outcomes";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("outcomes are told in turn, after an open alert, and to nobody else", async () => {
  const { show, dismiss } = useAlertStore.getState();
  const told: string[] = [];
  const tell = (name: string) => tellOutcome(() => void (show({ title: name }) && told.push(name)));

  tell("walk");
  tell("order");
  tell("draw");
  await jest.advanceTimersByTimeAsync(10_000);
  expect(told).toEqual(["walk"]);
  dismiss();
  await jest.advanceTimersByTimeAsync(1000);
  expect(told).toEqual(["walk", "order"]);

  useUserStore.setState(({ session }) => ({ session: session + 1 }));
  dismiss();
  tell("ride");
  await jest.advanceTimersByTimeAsync(1000);
  expect(told).toEqual(["walk", "order", "ride"]);
});
