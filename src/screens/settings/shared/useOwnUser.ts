import type { CustomerRow } from "@/api";
import { useDialog, useUserQuery } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { useUserStore } from "@/stores";

/** The customer's record for a screen that is about it alone, read anew. Where there is none, the screen says so and closes. */
export const useOwnUser = (onSuccess?: (user: CustomerRow) => void): CustomerRow | undefined => {
  const { goBack } = useScreenNavigation();
  const { alert } = useDialog();
  const leave = async (message: string) => {
    if (useUserStore.getState().user) return;
    await alert(message, undefined, { dismissable: false });
    goBack();
  };
  useUserQuery({ onSuccess, onError: ({ message }) => void leave(message) });
  return useUserStore((state) => state.user);
};
