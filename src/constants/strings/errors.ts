/** What the app says when an entry, an account or an action is refused. */
export const errors = {
  EMAIL_EMPTY: "이메일을 입력해주세요",
  EMAIL_INVALID_FORMAT: "잘못된 이메일 형식입니다",
  PHONE_INVALID_FORMAT: "잘못된 연락처 입니다",
  AUTHENTICATE_FAIL: "본인인증에 실패하였습니다",
  NOT_ACTIVATED_USER: "오르베스타 앱 이용이 정지되었습니다",
  CAPTURE_FAIL: "촬영을 실패하였습니다",
  ROULETTE_UNAVAILABLE: "룰렛 이벤트에 참여하실 수 없습니다",
} as const;
