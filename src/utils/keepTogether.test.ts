/*
 * Feeds each sentence with plain blanks and expects no-break ones just where an underscore stands;
 * the other blanks must stay.
 */
import { keepTogether } from "./keepTogether";

test.each([
  "슬롯의 상태를 알_수 있어요.",
  "황금 킥보드 zuva 후 최대_3,000P를 획득해 보세요!",
  "성공_시 반환돼요. 실패_시, 반환되지 않아요.",
  "zuva_플러스 참여에 필요할_때 1,000P_씩",
  "매일 한_조각씩 세_곳에서 오후_3시까지",
  "2026년_12월_21일 ~ 2027년_1월_5일",
  "다양한 시간 등록 수량 한국어",
])("keeps together what is read in one breath: %s", (text) =>
  expect(keepTogether(text.replaceAll("_", " "))).toBe(text.replaceAll("_", "\u00a0")),
);
