import { errors, strings } from "@/constants";

type Validation = { type: "plain" | "verified" | "error"; message: string };

const NICKNAME_RULE =
  "닉네임은 한글 / 숫자 / 영어 2자 이상 8자 이내로 입력해 주세요\n특수문자와 띄어쓰기는 사용할 수 없어요";

const BANNED_NICKNAMES = [
  "운영자",
  "운영진",
  "오르베스타운영자",
  "오베운영자",
  "오베운영진",
  "오베운영",
  "오르베스타운영",
  "오르베스타",
  "오베",
  "orvesta",
  "Orvesta",
  "ORVESTA",
  "어드민",
  "admin",
  "Admin",
  "ADMIN",
];

// Each separator stands between two words, so a text can be read in one way only and never takes long.
const EMAIL = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/;
const NICKNAME = /^[가-힣a-zA-Z0-9]{2,8}$/;
const PHONE = /^01[016789]-?\d{3,4}-?\d{4}$/;
const BIRTHDAY = /^\d{6}$/;

const rules: Record<"email" | "nickname" | "phone" | "birthday", (value: string) => Validation | null> = {
  email: (value) => {
    if (!value) return { type: "plain", message: errors.EMAIL_EMPTY };
    if (EMAIL.test(value)) return { type: "verified", message: strings.VALIDATION_VERIFIED_EMAIL };
    return { type: "error", message: errors.EMAIL_INVALID_FORMAT };
  },
  nickname: (value) => {
    if (!value) return { type: "plain", message: NICKNAME_RULE };
    if (!NICKNAME.test(value)) return { type: "error", message: NICKNAME_RULE };
    if (BANNED_NICKNAMES.includes(value)) {
      return { type: "error", message: "금지단어가 포함되어 있습니다. 다른 닉네임을 입력해 주세요." };
    }
    return { type: "verified", message: strings.VALIDATION_VERIFIED_NICKNAME };
  },
  phone: (value) => (!value || PHONE.test(value) ? null : { type: "error", message: errors.PHONE_INVALID_FORMAT }),
  birthday: (value) => (!value || BIRTHDAY.test(value) ? null : { type: "error", message: "잘못된 생년월일입니다" }),
};

/** What stands under a field for the text typed into it. */
export const validator = (kind: keyof typeof rules, value = ""): Validation | null => rules[kind](value);

/** Writes the hyphens of a driver's licence number while it is typed. */
export const formateDriversLicenseString = (text: string): string => {
  // A text that ends in anything but a digit is being deleted: its hyphen goes with it.
  if (!/\d$/.test(text)) return text.replace(/-\s*$/, "");
  const digits = text.replace(/\D/g, "");
  if (digits.length <= 2) return text;
  const parts = [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 10), digits.slice(10, 12)];
  return parts.filter(Boolean).join("-");
};
