/*
 * Checks how the switch, the button and the text field answer presses and when they call their
 * handlers. The components are rendered for real and found by their accessibility labels. The
 * button's refusal is read from the alert store.
 */
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";

import { AppError } from "@/api/AppError";
import { useAlertStore } from "@/stores";

import { Button } from "../primitives/Button";
import { InputView } from "./InputView";
import { ToggleSwitch } from "./ToggleSwitch";

test("a switch calls its latest handler, once while it is sending, and none while it is disabled", async () => {
  const calls: string[] = [];
  // Replaced by the resolver of each new promise, so the test decides when a sending ends.
  let finish = () => {};
  const view = (name: string, disabled = false) => (
    <ToggleSwitch
      isOn
      disabled={disabled}
      accessibilityLabel="알림"
      onToggle={() => {
        calls.push(name);
        return new Promise<void>((resolve) => (finish = resolve));
      }}
    />
  );
  const { rerenderAsync } = await render(view("first"));
  // Nothing has been pressed yet, so a handler kept from the first render would show up as
  // "first".
  await rerenderAsync(view("second"));
  const press = () => fireEvent.press(screen.getByLabelText("알림"));
  await press();
  // The first press is still pending, so this one must add nothing.
  await press();
  expect(calls).toEqual(["second"]);
  await act(async () => finish());
  await press();
  expect(calls).toEqual(["second", "second"]);
  // Ends the second sending first, so that the next press can only be held back by `disabled`.
  await act(async () => finish());
  await rerenderAsync(view("third", true));
  await press();
  expect(calls).toHaveLength(2);
});

test("a loading button still takes presses, a disabled one doesn't", async () => {
  const onPress = jest.fn();
  const { rerenderAsync } = await render(<Button label="저장" isLoading onPress={onPress} />);
  await fireEvent.press(screen.getByLabelText("저장"));
  await rerenderAsync(<Button label="저장" disabled onPress={onPress} />);
  await fireEvent.press(screen.getByLabelText("저장"));
  // The single call comes from the loading button; the press on the disabled one adds none.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a refusal that a button's handler leaves untold is told", async () => {
  // The handler only rejects and shows nothing itself, so an alert with this message must come
  // from the button.
  const refused = () => Promise.reject(AppError.of({ message: "이미 신고했어요" }));
  await render(<Button label="신고" onPress={refused} />);
  await fireEvent.press(screen.getByLabelText("신고"));
  expect(useAlertStore.getState()).toMatchObject({ visible: true, title: "이미 신고했어요" });
});

test("a field reports its first text at once, and the cleared text when it has rested", async () => {
  jest.useFakeTimers();
  const onDebounce = jest.fn();
  const onChangeText = jest.fn();
  await render(<InputView value="판교" onChangeText={onChangeText} onDebounce={onDebounce} />);
  // No time has been advanced yet, so the first text is reported without the delay.
  expect(onDebounce.mock.calls).toEqual([["판교"]]);
  await fireEvent.press(screen.getByLabelText("지우기"));
  expect(onChangeText).toHaveBeenCalledWith("");
  // One millisecond short of the 500 that the field waits, so the count is still that of the first
  // report.
  await act(async () => void jest.advanceTimersByTime(499));
  expect(onDebounce).toHaveBeenCalledTimes(1);
  await act(async () => void jest.advanceTimersByTime(1));
  // The `value` prop is still the old text, so the empty one comes from the field's own change.
  expect(onDebounce).toHaveBeenLastCalledWith("");
  // Gives real timers back to whatever runs after this test.
  jest.useRealTimers();
});
