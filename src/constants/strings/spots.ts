/** Spots, stores, grape planting and the check-in history. */
export const spotsTexts = {
  PLEASE_CHECK_PUSH_NOTIFICATION_ABOUT_REGISTRATION_STATUS: "등록여부는 알림을 통해 전달드릴예정입니다",
  PRICE_RANGE: "가격대",
  BUSINESS_HOURS: "영업시간",
  HOMEPAGE: "홈페이지",
  INTRODUCTION: "소개글",
  PRESIDENT_ONE_WORD: "사장님 한 마디",
  PLANT_GRAPE: "포도 심기",
  ALREADY_PLANTED: "포도를 심었어요",
  PLANTED_GRAPES: "심은 포도수",
  GO_TO_PLANT_GRAPE: "포도 심으러 가기",
  NO_PLANTED_GRAPES: "심은 포도가 없어요",
  TOTAL_CHECK_IN: "전체 체크인",
  CHECK_IN_HISTORY_EMPTY: "팜에 직접 방문하여 체크인 해보세요\n다양한 혜택을 받을 수 있어요",
  FIND_NEAR_FARM: "주변 팜 확인하기",
  CHECK_IN_HISTORY_DESCRIPTION: "체크인 기록은 90일 동안 보관됩니다",
} as const;
