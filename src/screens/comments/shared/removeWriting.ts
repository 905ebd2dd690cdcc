import { tellFailure, useSnackBarStore } from "@/stores";

type Removal = { request: () => Promise<unknown>; refresh: () => Promise<unknown> };

/** Takes away what somebody has written, and tells so once it has gone from the screen. */
export const removeWriting = async ({ request, refresh }: Removal): Promise<void> => {
  try {
    await request();
  } catch (failure) {
    tellFailure(failure);
    // It may be gone all the same, and only the answer lost.
    void refresh();
    return;
  }
  await refresh();
  useSnackBarStore.getState().show({ label: "삭제되었습니다", position: "top" });
};
