import { dismissKeyboard } from "@/platform/keyboard";
import { useEvent } from "@/platform/useEvent";
import { useScreenNavigation } from "@/navigation/navigationRef";
import { useAlertStore } from "@/stores";

import { useScreenBackPress } from "./useScreenBackPress";

type Question = {
  /** Whether something would be lost. */
  isChanged: boolean;
  title: string;
  description?: string;
  onAsk?: () => void;
};

/** The way back from a form, also by the back button: it asks first while something would be lost. */
export const useLeaveQuestion = ({ isChanged, title, description, onAsk }: Question) => {
  const navigation = useScreenNavigation();
  const leave = useEvent(() => {
    dismissKeyboard();
    if (!isChanged) return navigation.goBack();
    useAlertStore.getState().show({
      type: "Error",
      title,
      description,
      actions: [{ label: "나가기", onPress: () => navigation.goBack() }, { label: "취소" }],
    });
    onAsk?.();
  });
  useScreenBackPress(() => {
    leave();
    return true;
  });
  return leave;
};
