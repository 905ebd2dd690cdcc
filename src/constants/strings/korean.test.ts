/*
 * Pins the particle chosen after Hangul, digit and Latin endings, after a bracketed remark, and
 * after an empty word, which takes the vowel form.
 */
import { withParticle } from ".";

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
