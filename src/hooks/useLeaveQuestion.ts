import { useHeldScreen } from "@/navigation/useHeldScreen";
import { dismissKeyboard } from "@/platform/keyboard";
import { tellAnywhere } from "@/stores";

type Question = {
  /** Whether something would be lost. */
  isChanged: boolean;
  title?: string;
  description?: string;
  /** Tells of each step: there is a question, and its answer. */
  onStep?: (step: "question" | "leave" | "stay") => void;
};

/** Whatever would take a form away asks first while something would be lost. */
export const useLeaveQuestion = ({
  isChanged,
  title = "다음에 글을 남길까요?",
  description = "지금까지 쓴 내용은 저장되지 않아요",
  onStep,
}: Question) =>
  useHeldScreen(isChanged, (leave) => {
    dismissKeyboard();
    tellAnywhere({
      type: "Error",
      title,
      description,
      actions: [
        {
          label: "나가기",
          onPress: () => {
            onStep?.("leave");
            leave();
          },
        },
        { label: "취소", onPress: () => onStep?.("stay") },
      ],
    });
    onStep?.("question");
  });
