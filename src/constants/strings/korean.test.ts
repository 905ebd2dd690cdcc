import { strings, withParticle } from ".";

test.each([
  ["목록", "이/가", "목록이"],
  ["바퀴", "이/가", "바퀴가"],
  ["구글", "을/를", "구글을"],
  ["카카오", "으로/로", "카카오로"],
  ["구글", "으로/로", "구글로"],
  ["팜", "으로/로", "팜으로"],
  ["Apple", "으로/로", "Apple로"],
  ["3", "은/는", "3은"],
  ["이용약관 (필수 항목)", "이/가", "이용약관 (필수 항목)이"],
  ["", "이/가", "가"],
] as const)("%s with %s is %s", (word, particle, expected) => {
  expect(withParticle(word, particle)).toBe(expected);
});

test("texts with values read right at their edges", () => {
  expect(strings.TEMPLATE_CURRENT_POINT(1234567)).toBe("현재 포인트: 1,234,567P");
  expect(strings.TEMPLATE_CHECKIN_TIMER_TEXT("0", "30")).toBe("30초 뒤에 체크인 가능합니다");
  expect(strings.TEMPLATE_CHECKIN_TIMER_TEXT("2", "5")).toBe("2분 5초 뒤에 체크인 가능합니다");
  expect(strings.TEMPLATE_TOTAL_CHECK_IN(0)).toBe("총 -회 체크인 했어요");
  expect(strings.TEMPLATE_LEFT_COUNT(0)).toBe("수확 완료");
});
