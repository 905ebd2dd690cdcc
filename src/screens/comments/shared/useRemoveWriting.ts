import { useDialog } from "@/hooks";
import { useSnackBarStore } from "@/stores";

/** Takes away what somebody has written. */
export const useRemoveWriting = () => {
  const { tellFailure } = useDialog();
  return async (request: () => Promise<unknown>): Promise<void> => {
    try {
      await request();
      useSnackBarStore.getState().show({ label: "삭제되었습니다", position: "top" });
    } catch (failure) {
      tellFailure(failure);
    }
  };
};
