import { fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { ScrollView, TextInput } from "react-native";

import { FormPage } from "@/platform/formPage";

test("what is being written stays in sight when the keyboard makes the form lower", async () => {
  const ref = createRef<ScrollView>();
  await render(
    <FormPage ref={ref} testID="form">
      <TextInput />
    </FormPage>,
  );
  const page = ref.current!;
  const scrollTo = jest.spyOn(page, "scrollTo").mockImplementation(() => {});
  const at = (top: number, height: number) =>
    ({ measureInWindow: (tell) => tell(0, top, 320, height) }) as NonNullable<
      ReturnType<ScrollView["getNativeScrollRef"]>
    >;
  const focused = jest.spyOn(TextInput.State, "currentlyFocusedInput");
  const openKeyboard = () => fireEvent(screen.getByTestId("form"), "layout");
  await fireEvent.scroll(screen.getByTestId("form"), { nativeEvent: { contentOffset: { y: 40 } } });
  jest.spyOn(page, "getNativeScrollRef").mockReturnValue(at(100, 200));

  focused.mockReturnValue(at(320, 50));
  await openKeyboard();
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 40 + 98, animated: false });

  // A field that is higher than the page shows from its beginning.
  focused.mockReturnValue(at(150, 400));
  await openKeyboard();
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 40 + 50, animated: false });

  scrollTo.mockClear();
  focused.mockReturnValue(at(120, 50));
  await openKeyboard();
  focused.mockReturnValue(null as never);
  await openKeyboard();
  expect(scrollTo).not.toHaveBeenCalled();
});
