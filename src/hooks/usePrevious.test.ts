import { renderHookAsync as renderHook } from "@testing-library/react-native";

import { usePrevious } from "./usePrevious";

test.each([
  [false, [null, 1, 1, 1, undefined, 2]],
  [true, [null, 1, 1, 1, 1, 2]],
])("gives what an earlier render left, without nothing (skipping what is absent: %s)", async (skipAbsent, expected) => {
  const { result, rerenderAsync } = await renderHook(
    ({ value }: { value: unknown }) => usePrevious<unknown>(value, skipAbsent),
    { initialProps: { value: 1 as unknown } },
  );
  const given = [result.current];
  for (const value of [null, [], undefined, 2, 3]) {
    await rerenderAsync({ value });
    given.push(result.current);
  }
  expect(given).toEqual(expected);
});
