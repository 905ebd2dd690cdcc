import { requestModifyPersonalSpot } from "@/api";
import type { ChosenPhoto } from "@/components";
import { useDialog, useSending } from "@/hooks";
import type { PersonalSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { dismissKeyboard } from "@/platform/keyboard";
import { changePersonalSpot } from "@/query";
import { useAlertStore, useSnackBarStore } from "@/stores";

import { deletePersonalSpot } from "../shared/personalSpots";
import { uploadSpotPhoto } from "../shared/uploadSpotPhoto";

const tell = (label: string) => useSnackBarStore.getState().show({ label, position: "top" });

/** Saves what the editor holds, or deletes the spot, and leaves the editor. After a refused save it stays as it is. */
export const useChangeSpot = ({ id }: PersonalSpot) => {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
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
  const askToDelete = () =>
    useAlertStore.getState().show({
      type: "Error",
      dismissable: false,
      title: "내 스팟을 삭제할까요?",
      description: "내 스팟 삭제 시, 지금까지 해당 스팟에 작성한 글도 모두 삭제됩니다.",
      actions: [{ label: "삭제하기", onPress: () => void remove() }, { label: "취소" }],
    });

  return { isSending, save, askToDelete };
};
