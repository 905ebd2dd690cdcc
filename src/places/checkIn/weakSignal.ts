/** Why nobody can check in who seems to stand elsewhere by a position that is too vague to tell. */
export const weakSignal = {
  title: "위치 신호가 약해서 체크인할 수 없어요",
  description: "창가나 건물 밖에서 다시 시도해 주세요",
};
