/*
 * Tests the alert, the dialog hook and the error boundary together, through what a user sees and
 * presses. Each test starts with a hidden alert and a screen that draws both the alert and the
 * LayerHost that shows it. Questions are opened with `ask`, ended in some way, and judged by their
 * answer. The last two tests draw a boundary whose children fail on purpose, and press its button
 * until they can be drawn.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

import { AppError } from "@/api/AppError";
import { useDialog, withSuspense } from "@/hooks";
import { testControls } from "@/platform/testControls.web";
import { queryClient, useSuspenseServerQuery } from "@/query";
import { useAlertStore } from "@/stores";

import { Alert } from "./Alert";
import { ErrorBoundary } from "./ErrorBoundary";
import { LayerHost } from "./Layer";

/**
 * Set whenever Screen renders, so that tests can call the hook's functions from outside a
 * component.
 */
let dialog: ReturnType<typeof useDialog>;
const Screen = () => {
  dialog = useDialog();
  return (
    <>
      <Alert />
      <LayerHost />
    </>
  );
};

beforeEach(async () => {
  useAlertStore.setState({ visible: false });
  await render(<Screen />);
});

const ask = async (options?: Parameters<typeof dialog.confirm>[2]) => {
  let question: ReturnType<typeof dialog.confirm>;
  // The braces keep the question's promise from being returned to act, which would wait for an
  // answer that nobody has given yet.
  await act(async () => {
    question = dialog.confirm("삭제할까요?", "되돌릴 수 없어요", options);
  });
  // Wrapped in an object, because an async function that returns a promise waits for it, and the
  // test would never get to press a button.
  return { answer: question! };
};

// True stands for the main button, false for each way in which the user declines, and null for an
// end without an answer.
test.each([
  ["the main button", () => fireEvent.press(screen.getByText("확인")), true],
  ["the second button", () => fireEvent.press(screen.getByText("취소")), false],
  ["a tap beside it", () => fireEvent.press(screen.getByLabelText("닫기")), false],
  ["the back button", () => act(async () => testControls.pressBack()), false],
  ["code that takes it down", () => act(async () => useAlertStore.getState().dismiss()), null],
])("a question ended by %s settles and leaves the screen", async (_, end, answer) => {
  const question = await ask();
  await end();
  expect(await question.answer).toBe(answer);
  expect(screen.queryByText("삭제할까요?")).toBeNull();
});

test("a question that must be answered stays until a button is pressed, and isn't asked twice", async () => {
  const question = await ask({ dismissable: false });
  // Asked while the first question is up, this one settles as null and leaves the first in place,
  // which still gets its true below.
  const again = await ask();
  // Dialog takes the back press even without `onClose`, so nothing closes; the area beside the box
  // has no label then either.
  await act(async () => testControls.pressBack());
  expect(screen.queryByLabelText("닫기")).toBeNull();
  await fireEvent.press(screen.getByText("확인"));
  expect([await question.answer, await again.answer]).toEqual([true, null]);
  expect(screen.queryByText("삭제할까요?")).toBeNull();
});

test("a button with a step of its own doesn't count as a dismissal; one without does", async () => {
  const onDismiss = jest.fn();
  const onPress = jest.fn();
  const request = { title: "알림", onDismiss, actions: [{ label: "이동", onPress }, { label: "닫을래요" }] };
  await act(async () => void useAlertStore.getState().show(request));
  await fireEvent.press(screen.getByText("이동"));
  expect([onPress.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 0]);
  await act(async () => void useAlertStore.getState().show(request));
  await fireEvent.press(screen.getByText("닫을래요"));
  // The counts run on from the first round: `onPress` stays at 1 and only `onDismiss` goes up.
  expect([onPress.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 1]);
});

test("a failure while drawing shows its code and message until another try succeeds", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  let isBroken = true;
  const Fragile = () => {
    // The code is set by hand so that the boundary puts it in brackets before the message.
    if (isBroken) throw Object.assign(AppError.of({ statusCode: 500, message: "잠시 멈췄어요" }), { errorCode: "E7" });
    return <Alert />;
  };
  // The boundary draws its Dialog directly and not through a Layer, so no LayerHost is needed
  // here.
  await render(
    <ErrorBoundary>
      <Fragile />
    </ErrorBoundary>,
  );
  expect(screen.getByText("[E7] 잠시 멈췄어요")).toBeTruthy();
  await fireEvent.press(screen.getByText("확인"));
  expect(screen.getByText("[E7] 잠시 멈췄어요")).toBeTruthy();
  // A plain variable, so changing it draws nothing; the next press does.
  isBroken = false;
  await fireEvent.press(screen.getByText("확인"));
  expect(screen.queryByText("[E7] 잠시 멈췄어요")).toBeNull();
  jest.restoreAllMocks();
});

test("another try asks the service anew, also when an answer had come that can't be drawn", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  // The first read fails, the second brings an object without a title, and later ones are good.
  // Two presses are therefore needed, and the second helps only if the answer already kept is read
  // anew.
  const read = jest
    .fn()
    .mockRejectedValueOnce(new Error("연결 끊김"))
    .mockResolvedValueOnce({})
    .mockResolvedValue({ title: " 다시 왔어요 " });
  const Page = withSuspense(() => {
    // Without `retry: false` the query could use up the second answer by itself before the
    // boundary shows the first failure.
    const { data } = useSuspenseServerQuery<{ title: string }>({ key: "page", queryFn: read, retry: false });
    return <Text>{data.title.trim()}</Text>;
  });
  await render(
    <QueryClientProvider client={queryClient}>
      <ErrorBoundary>
        <Page />
      </ErrorBoundary>
    </QueryClientProvider>,
  );
  await fireEvent.press(await screen.findByText("확인"));
  // The error for calling trim on a missing title names that method, which tells this failure from
  // the first.
  await screen.findByText(/trim/);
  await fireEvent.press(screen.getByText("확인"));
  expect(await screen.findByText("다시 왔어요")).toBeTruthy();
  jest.restoreAllMocks();
});
