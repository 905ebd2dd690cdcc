/*
 * Returns a function that requests a deletion and, on success, replaces the held writing with
 * undefined and shows a snack bar. A failure is told in a dialog and gives false, with the held
 * data untouched.
 */
import { useDialog } from "@/hooks";
import { changeWriting, type Writing } from "@/query";
import { useSnackBarStore } from "@/stores";

/** Takes away what somebody has written; tells whether it has gone. */
export const useRemoveWriting = (kind: Writing, request: (id: number) => Promise<void>) => {
  const { tellFailure } = useDialog();
  return async ({ id }: { id: number }): Promise<boolean> => {
    try {
      await request(id);
    } catch (failure) {
      tellFailure(failure);
      return false;
    }
    changeWriting(kind, id, () => undefined);
    useSnackBarStore.getState().show({ label: "삭제되었습니다", position: "top" });
    return true;
  };
};
