import { useLayoutEffect } from "react";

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
  /** Tells of each step: the way back was taken, there is a question, and its answer. */
  onStep?: (step: "back" | "question" | "leave" | "stay") => void;
};

/** The way back from a form, also by the back button: it asks first while something would be lost. */
export const useLeaveQuestion = ({ isChanged, title, description, onStep }: Question) => {
  const navigation = useScreenNavigation();
  const leave = useEvent(() => {
    dismissKeyboard();
    onStep?.("back");
    if (!isChanged) return navigation.goBack();
    useAlertStore.getState().show({
      type: "Error",
      title,
      description,
      actions: [
        {
          label: "나가기",
          onPress: () => {
            onStep?.("leave");
            navigation.goBack();
          },
        },
        { label: "취소", onPress: () => onStep?.("stay") },
      ],
    });
    onStep?.("question");
  });
  useScreenBackPress(() => {
    leave();
    return true;
  });
  const { setOptions } = navigation;
  // An iPhone's swipe back would leave without the question.
  useLayoutEffect(() => setOptions({ gestureEnabled: !isChanged }), [setOptions, isChanged]);
  return leave;
};
