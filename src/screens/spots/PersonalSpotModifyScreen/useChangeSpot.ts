import { requestModifyPersonalSpot } from "@/api";
import type { ChosenPhoto } from "@/components";
import { useDialog, useSending } from "@/hooks";
import type { PersonalSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { dismissKeyboard } from "@/platform/keyboard";
import { changePersonalSpot } from "@/query";
import { useSnackBarStore } from "@/stores";

import { deletePersonalSpot } from "../shared/personalSpots";
import { uploadSpotPhoto } from "../shared/uploadSpotPhoto";

const tell = (label: string) => useSnackBarStore.getState().show({ label, position: "top" });

/** Saves what the editor holds, or deletes the spot, and leaves the editor. After a refused save it stays as it is. */
export const useChangeSpot = ({ id }: PersonalSpot) => {
  const navigation = useScreenNavigation();
  const { confirm, tellFailure } = useDialog();
  const { isSending, send } = useSending();

  const save = ({ name, photo }: { name: string; photo?: ChosenPhoto }) => {
    dismissKeyboard();
    void send(async () => {
      const media = await uploadSpotPhoto(photo, "personal-spots");
      await requestModifyPersonalSpot({ id, name, mediaId: media?.id ?? null });
      changePersonalSpot(id, { name: name.trim(), media });
      navigation.goBack();
      tell("수정되었습니다");
    });
  };

  const remove = () =>
    send(async () => {
      try {
        await deletePersonalSpot(id);
        tell("삭제되었습니다");
      } catch (failure) {
        tellFailure(failure);
      }
      navigation.popToTop();
    });
  const askToDelete = async () => {
    const isSure = await confirm(
      "내 스팟을 삭제할까요?",
      "내 스팟 삭제 시, 지금까지 해당 스팟에 작성한 글도 모두 삭제됩니다.",
      { altOK: "삭제하기", type: "Error", dismissable: false },
    );
    if (isSure) await remove();
  };

  return { isSending, save, askToDelete };
};
