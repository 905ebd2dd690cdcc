import { AxiosError } from "axios";

import { AppError } from "@/api/AppError";
import { type Deed, NETWORK_LOSS_CODE, TIME_OUT_CODE } from "@/api/client";
import { sleep } from "@/utils";

import { newCreateOnce } from "./useCreateOnce";

const lost = () => new AxiosError("Network Error", NETWORK_LOSS_CODE);

type Press = {
  asks: string;
  /** What gets lost, also of a correction: the request, its answer, or the seconds that it takes; or it is refused. */
  fate?: "request" | "answer" | "refused" | number;
  /** Nobody can read what is there. */
  isBlind?: boolean;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A service that takes every call for a new one, where the same words stand since yesterday. */
const press = async (presses: Press[], canCorrect: boolean) => {
  const rows = [{ text: "one", createdAt: new Date(Date.now() - 86_400_000).toISOString() }];
  const write = (text: string) => rows.push({ text, createdAt: new Date().toISOString() }) - 1;
  const createOnce = newCreateOnce<number>();
  const steps: string[] = [];
  const deeds = new Set<string>();
  let canRead = true;
  for (const { asks, fate, isBlind } of presses) {
    canRead = !isBlind;
    const create = async (deed: Deed) => {
      steps.push("send");
      deeds.add(deed(asks));
      if (fate === "refused") throw AppError.of({ statusCode: 400, message: "No" });
      if (fate === "answer") write(asks);
      if (typeof fate === "number") {
        setTimeout(() => write(asks), fate * 1000);
        throw new AxiosError("timeout", TIME_OUT_CODE);
      }
      if (fate) throw lost();
      return write(asks);
    };
    const find = async (isNew: (row: { createdAt: string }) => boolean) => {
      steps.push("look");
      if (!canRead) throw lost();
      const index = rows.findIndex((row) => row.text === asks && isNew(row));
      return index < 0 ? undefined : index;
    };
    const correct = async (index: number) => {
      steps.push("correct");
      rows[index].text = asks;
      if (fate) throw lost();
      return index;
    };
    const told = await createOnce({ contents: asks, create, find, ...(canCorrect && { correct }) }).then(
      (index) => rows[index].text,
      () => "failed",
    );
    steps.push(told);
    await sleep(60_000);
  }
  return { steps: steps.join(" "), there: rows.slice(1).map(({ text }) => text), deeds: deeds.size };
};

const blind = { isBlind: true };
test.each<[string, Press[], string, string[], number]>([
  ["nothing, and nothing is read", [{ asks: "one", ...blind }], "send one", ["one"], 1],
  ["an answer", [{ asks: "one", fate: "answer" }], "send look one", ["one"], 1],
  [
    "an answer and the look after it",
    [{ asks: "one", fate: "answer", ...blind }, { asks: "one" }],
    "send look failed look one",
    ["one"],
    1,
  ],
  ["a request", [{ asks: "one", fate: "request" }, { asks: "one" }], "send look failed look send one", ["one"], 1],
  [
    "a request, and nobody can look: it is sent all the same, as the same deed",
    [
      { asks: "one", fate: "request", ...blind },
      { asks: "one", ...blind },
    ],
    "send look failed look send one",
    ["one"],
    1,
  ],
  ["a moment", [{ asks: "one", fate: 5 }], "send look look look one", ["one"], 1],
  ["patience", [{ asks: "one", fate: 30 }, { asks: "one" }], "send look look look look failed look one", ["one"], 1],
  [
    "an answer, and the user asks for something else",
    [{ asks: "one", fate: "answer", ...blind }, { asks: "two" }],
    "send look failed look correct two",
    ["two"],
    1,
  ],
  [
    "a request, and the user asks for something else",
    [{ asks: "one", fate: "request" }, { asks: "two" }],
    "send look failed look send two",
    ["two"],
    2,
  ],
  [
    "an answer, and the user asks for something else, first without a connection: nothing is sent that may stand twice",
    [
      { asks: "one", fate: "answer", ...blind },
      { asks: "two", ...blind },
      { asks: "three", ...blind },
      { asks: "two" },
    ],
    "send look failed look failed look failed look correct two",
    ["two"],
    1,
  ],
  [
    "an answer, and that to the correction, too",
    [{ asks: "one", fate: "answer", ...blind }, { asks: "two", fate: "answer" }, { asks: "two" }],
    "send look failed look correct failed look look two",
    ["two"],
    1,
  ],
  [
    "a request, and then nobody can look",
    [{ asks: "one", fate: "request" }, { asks: "two", fate: "answer", ...blind }, { asks: "three" }],
    "send look failed look failed look send three",
    ["three"],
    2,
  ],
  [
    "nothing, but it was refused: that leaves no doubt",
    [{ asks: "one", fate: "refused" }, { asks: "one" }],
    "send look failed send one",
    ["one"],
    2,
  ],
])("what gets lost: %s", async (_, presses, steps, there, deeds) => {
  const outcome = press(presses, true);
  await jest.runAllTimersAsync();
  expect(await outcome).toEqual({ steps, there, deeds });
});

test("what can't be corrected, such as a check-in, is no answer to anything else, and is found when it is asked for again", async () => {
  const presses: Press[] = [{ asks: "here", fate: "answer", isBlind: true }, { asks: "there" }, { asks: "here" }];
  const outcome = press(presses, false);
  await jest.runAllTimersAsync();
  expect(await outcome).toEqual({
    steps: "send look failed send there look here",
    there: ["here", "there"],
    deeds: 2,
  });
});
