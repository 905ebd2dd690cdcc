import { AppError } from "@/api/AppError";

import { useBottomSheetModalStore } from "./bottomSheetModalStore";
import { useUserStore } from "./userStore";

/** For what only members do: guests are asked to sign in. */
export const isMember = (): boolean => {
  if (useUserStore.getState().user) return true;
  useBottomSheetModalStore.getState().showSignInModal();
  return false;
};

/**
 * Whether somebody was refused for want of an account, who then is asked to sign in: a guest, or a member whose session has
 * run out.
 */
export const isGuestRefused = async (failure: unknown): Promise<boolean> => {
  const { statusCode, errorCode } = AppError.from(failure);
  // With a code of its own the refusal has another reason, as a sign-in on another phone.
  if (statusCode !== 401 || errorCode) return false;
  const { user, refetchUser } = useUserStore.getState();
  if (user) await refetchUser();
  return !isMember();
};

/** For questions that go on by themselves, whose failures nobody tells: when the session has run out, they ask in vain. */
export const noticeSessionEnd = (failure: unknown): void => {
  if (useUserStore.getState().user) void isGuestRefused(failure);
};
