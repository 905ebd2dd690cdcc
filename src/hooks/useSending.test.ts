import { renderHookAsync as renderHook } from "@testing-library/react-native";
import { AxiosError } from "axios";

import { AppError } from "@/api/AppError";
import { type Deed, NETWORK_LOSS_CODE } from "@/api/client";

import { useCreateOnce } from "./useSending";

const lost = new AxiosError("Network Error", NETWORK_LOSS_CODE);
const refusal = AppError.of({ statusCode: 400, message: "No" });

/** Each try either gives the new entry or fails; `found` is what each look then gives. */
const run = async (created: (number | Error)[], found: (number | undefined | Error)[]) => {
  const { result } = await renderHook(() => useCreateOnce<string, number>());
  const settle = async <Value>(answer: Value | Error) => {
    if (answer instanceof Error) throw answer;
    return answer;
  };
  const ids = new Set<string>();
  const create = jest.fn((deed: Deed) => {
    ids.add(deed("the same"));
    return settle(created.shift()!);
  });
  const find = jest.fn((_before: string) => settle(found.shift()));
  const outcomes: unknown[] = [];
  for (const before of ["first", "second"]) {
    outcomes.push(await result.current({ before, create, find }).catch(() => "failed"));
    if (outcomes.at(-1) !== "failed") break;
  }
  return {
    outcomes,
    sent: create.mock.calls.length,
    deeds: ids.size,
    looked: find.mock.calls.map(([before]) => before),
  };
};

test.each([
  ["is there all the same", [lost], [7], { outcomes: [7], sent: 1, deeds: 1, looked: ["first"] }],
  [
    "is found before the next try",
    [lost],
    [lost, 7],
    { outcomes: ["failed", 7], sent: 1, deeds: 1, looked: ["first", "first"] },
  ],
  ["isn't there", [lost, 8], [undefined], { outcomes: ["failed", 8], sent: 2, deeds: 1, looked: ["first", "first"] }],
  ["was refused", [refusal, 8], [undefined], { outcomes: ["failed", 8], sent: 2, deeds: 2, looked: ["first"] }],
  ["was refused as a copy of what is there", [refusal], [7], { outcomes: [7], sent: 1, deeds: 1, looked: ["first"] }],
])("what was sent %s", async (_, created, found, expected) => {
  expect(await run([...created], [...found])).toEqual(expected);
});
