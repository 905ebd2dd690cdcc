/** What belongs to the sign before it: half a pair, a joiner, a selector, a keycap, an accent, a vowel, a skin or a tag. */
const CONTINUES = /^(?:[\udc00-\udfff\u200d\ufe0e\ufe0f\u20e3\u0300-\u036f\u1160-\u11ff]|\ud83c[\udffb-\udfff]|\udb40)/;
/** A flag is two letters of its own kind. */
const FLAG_LETTERS = /(?:\ud83c[\udde6-\uddff])*$/;
const FLAG_LETTER = /^\ud83c[\udde6-\uddff]/;
const FLAG_LENGTH = 4;

const isInsideSign = (text: string, place: number): boolean => {
  const before = text.slice(0, place);
  const after = text.slice(place);
  if (CONTINUES.test(after) || before.endsWith("\u200d")) return true;
  return FLAG_LETTER.test(after) && (FLAG_LETTERS.exec(before)?.[0].length ?? 0) % FLAG_LENGTH > 0;
};

/** The text up to a limit, cut between signs as people see them: an emoji stays whole or goes. */
export const cutText = (text: string, limit: number): string => {
  if (text.length <= limit) return text;
  let end = limit;
  while (end > 0 && isInsideSign(text, end)) end -= 1;
  return text.slice(0, end);
};
