import { useEffect, useState } from "react";

import type { CustomerRow } from "@/api";
import { useDialog, useUserQuery } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { useBottomSheetModalStore, useUserStore } from "@/stores";

/**
 * The customer's record for a screen that is about it alone, read anew. Where there is none, the screen says so and closes.
 * Whose session runs out meanwhile is asked to sign in, and goes on here then.
 */
export const useOwnUser = (onSuccess?: (user: CustomerRow) => void): CustomerRow | undefined => {
  const { goBack } = useScreenNavigation();
  const { alert } = useDialog();
  const user = useUserStore((state) => state.user);
  const [wasMember] = useState(!!user);
  const leave = async (message: string) => {
    if (wasMember && !useUserStore.getState().user) return;
    await alert(message, undefined, { dismissable: false });
    goBack();
  };
  useUserQuery({ onSuccess, onError: ({ message }) => void leave(message) });

  const isAskedToSignIn = useBottomSheetModalStore((state) => state.signInModalVisible);
  const hasRefused = wasMember && !user && !isAskedToSignIn;
  useEffect(() => {
    if (hasRefused) goBack();
  }, [hasRefused, goBack]);
  return user;
};
