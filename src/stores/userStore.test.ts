/*
 * Saves records one after another into the shared store and reads back which object it holds.
 */
import { useUserStore } from "./userStore";

test("a record that equals the last leaves the screens alone, but is told of", () => {
  const { saveUser } = useUserStore.getState();
  const row = { id: 1, name: "가" } as never;
  saveUser(row);
  saveUser({ id: 1, name: "가" } as never);
  expect(useUserStore.getState()).toMatchObject({ userReadings: 2 });
  // toBe compares identity: the second object is equal but not the same.
  expect(useUserStore.getState().user).toBe(row);
  saveUser({ id: 1, name: "나" } as never);
  expect(useUserStore.getState().user).toEqual({ id: 1, name: "나" });
});
