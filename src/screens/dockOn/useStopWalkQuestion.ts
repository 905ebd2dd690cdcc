import { useStopQuestion } from "@/missions/useStopQuestion";

/** Asks whether a running dock-on is to end, and says what that costs. */
export const useStopWalkQuestion = (title: string) =>
  useStopQuestion(title, "종료하면 오늘 이 킥보드의 zuva 기회가 제한될 수 있어요.");
