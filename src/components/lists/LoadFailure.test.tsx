/*
 * Checks that a 401 failure offers signing in, and that the retry waits for a user to appear.
 */
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";

import { AppError } from "@/api/AppError";
import { useBottomSheetModalStore, useUserStore } from "@/stores";

import { LoadFailure } from "./LoadFailure";

test("a guest can sign in where that is what is missing, and then sees what there is", async () => {
  const showSignInModal = jest.fn();
  useBottomSheetModalStore.setState({ showSignInModal });
  const retry = jest.fn();
  await render(<LoadFailure failure={AppError.of({ statusCode: 401, message: "" })} onRetry={retry} />);
  await fireEvent.press(screen.getByText("로그인하기"));
  expect(showSignInModal).toHaveBeenCalledTimes(1);
  // Opening the sign-in modal alone must not retry.
  expect(retry).not.toHaveBeenCalled();
  // Going from no user to one is what sets off the retry; no second press is needed.
  await act(() => useUserStore.setState({ user: { id: 1 } as never }));
  expect(retry).toHaveBeenCalledTimes(1);
});
