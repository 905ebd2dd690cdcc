/** What the app says when an entry, an account or an action is refused. */
export const errors = {
  EMAIL_EMPTY: "이메일을 입력해주세요",
  EMAIL_INVALID_FORMAT: "잘못된 이메일 형식입니다",
  NICKNAME_EMPTY: "닉네임은 한글, 숫자, 영어 8자 이내로 입력해 주세요\n특수문자와 띄어쓰기는 사용할 수 없어요",
  NICKNAME_INVALID_FORMAT: "닉네임은 한글, 숫자, 영어 8자 이내로 입력해 주세요",
  NICKNAME_DUPLICATION: "사용중인 닉네임 입니다",
  USER_DUPLICATION: "이미 가입된 회원입니다",
  PHONE_INVALID_FORMAT: "잘못된 연락처 입니다",
  AUTHENTICATE_FAIL: "본인인증에 실패하였습니다",
  NOT_ACTIVATED_USER: "오르베스타 앱 이용이 정지되었습니다",
  CAPTURE_FAIL: "촬영을 실패하였습니다",
  ROULETTE_UNAVAILABLE: "룰렛 이벤트에 참여하실 수 없습니다",
} as const;
